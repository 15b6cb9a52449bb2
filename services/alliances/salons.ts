import {
  type AccesSalons,
  CLES_SALON,
  type ConfigSalons,
  GROUPES,
  lireAcces,
  nomDeSalon,
  parSalon,
  type ResultatSalons,
  roleManquant,
  salonsMarques,
} from '@/alliance/bot/salons';
import { champs } from '@/core/lecture';
import type { Habit } from '../chat/bot';
import { json, Refus } from '../echange';
import { refuser } from '../serveurs/droits';
import { pointe, rolesDAcces, salonVoulu } from './acces';
import { effectifDe, type Fiche } from './fiches';
import { type Corps, exigerLien, type Gestion, type Lien, noterLien, salonParmi } from './gestion';
import { apresDemande } from './rivaux';

const ACCES_PROPOSES = {
  guide: { voir: 'alliance', ecrit: 'staff' },
  plans: { voir: 'alliance', ecrit: 'staff' },
  pointage: { voir: 'staff', ecrit: 'voient' },
  bilans: { voir: 'staff', ecrit: 'staff' },
} as const;

const proposition = ({ alliance, t }: Gestion): AccesSalons => ({
  categorie: alliance.tag,
  salons: parSalon((cle) => ({
    creer: true,
    nom: nomDeSalon(t(`sal.${cle}.titre`)),
    ...ACCES_PROPOSES[cle],
  })),
  alliance: [],
  staff: [],
  attribuer: true,
});

export async function lireSalons(gestion: Gestion): Promise<ConfigSalons | { relie: false }> {
  const { lien } = gestion;
  if (!lien) return { relie: false };
  const { droits, reinviter, id: guild, roles } = lien.chat;
  const fiches = await effectifDe(gestion);
  const reliees = fiches.filter(({ usager }) => usager);
  const ailleurs = {
    guide: null,
    plans: lien.salon_plans,
    pointage: lien.salon_gestion,
    bilans: lien.salon_kpi,
  };
  return {
    relie: true,
    acces: lien.acces ?? proposition(gestion),
    droits,
    reinviter,
    guild,
    roles,
    tag: gestion.alliance.tag,
    existants: parSalon((cle) => {
      const salon = salonParmi(lien, lien.salons[cle], ailleurs[cle]);
      return salon && { dansGroupe: salon.id === lien.salons[cle], nom: salon.nom };
    }),
    relies: {
      membres: fiches.length,
      tous: reliees.length,
      staff: reliees.filter(({ rang }) => rang !== 'member').length,
      pointeurs: reliees.filter(pointe).length,
    },
  };
}

async function attribuer(lien: Lien, fiches: Fiche[]) {
  const attribues = { donnes: 0, deja: 0, absents: 0 };
  const habits: Habit[] = [];
  for (const fiche of fiches.filter(({ usager }) => usager)) {
    const usager = lien.chat.usagers.find(({ id }) => id === fiche.usager);
    const roles = [...new Set([...(usager?.roles ?? []), ...rolesDAcces(lien, fiche)])];
    if (!usager) attribues.absents++;
    else if (roles.length === usager.roles.length) attribues.deja++;
    else {
      attribues.donnes += roles.length - usager.roles.length;
      habits.push({ id: usager.id, roles, surnom: usager.surnom });
    }
  }
  await lien.bot.habiller(habits);
  return attribues;
}

async function posterGuide(gestion: Gestion, lien: Lien, salon: string) {
  const texte = gestion.t('bot.guide.commandes', { tag: gestion.alliance.tag });
  await noterLien(gestion, { guide: await lien.bot.poster(salon, { texte }, lien.guide) });
}

export function reposterGuide(gestion: Gestion) {
  const lien = exigerLien(gestion);
  const salon = salonParmi(lien, lien.salons.guide);
  if (!salon) throw refuser(409, 'salon');
  return posterGuide(gestion, lien, salon.id);
}

const echec = (statut: number, raison: string) => new Refus(json({ ok: false, raison }, statut));

/** What the chat allows a server. */
const ROLES_MAX = 250;
const SALONS_MAX = 500;

/** The set-up that a request asks for, with the roles that it wants made. */
async function accesDemande(
  gestion: Gestion,
  { bot, chat, roles, acces: tenu }: Lien,
  corps: Corps,
): Promise<AccesSalons> {
  const acces = apresDemande(tenu ?? proposition(gestion), corps, lireAcces);
  const demandes = champs(corps.creerRoles);
  const creerRoles = { alliance: demandes.alliance === true, staff: demandes.staff === true };
  acces.categorie = acces.categorie.trim() || gestion.alliance.tag;
  for (const cle of CLES_SALON) acces.salons[cle].nom = nomDeSalon(acces.salons[cle].nom) || cle;
  acces.salons.bilans.voir = 'staff';
  for (const groupe of GROUPES)
    acces[groupe] = chat.roles.map(({ id }) => id).filter((id) => acces[groupe].includes(id));
  if (salonsMarques(acces).length === 0) throw echec(400, 'salons');
  if (roleManquant({ ...acces, creerRoles })) throw echec(400, 'roles');
  for (const groupe of GROUPES.filter((g) => creerRoles[g])) {
    const nom = gestion.t(`sal.nouveauRole.${groupe}`, { tag: gestion.alliance.tag });
    let id = chat.roles.find((role) => role.nom === nom)?.id;
    if (!id) {
      if (chat.roles.length >= ROLES_MAX) throw echec(409, 'plein');
      id = await bot.creerRole(chat.id, nom);
      roles[groupe] = id;
    }
    acces[groupe] = [...new Set([...acces[groupe], id])];
  }
  return acces;
}

/** Makes or updates the bot's own channels, and sends its messages there from now on. */
export async function monterSalons(gestion: Gestion, corps: Corps): Promise<ResultatSalons & { ok: true }> {
  const lien = exigerLien(gestion);
  if (!lien.chat.droits) throw echec(409, 'droits');
  const acces = await accesDemande(gestion, lien, corps);
  const fiches = await effectifDe(gestion);
  const faits: ResultatSalons['salons'] = [];
  const neufs: Lien['salons'] = {};
  for (const cle of salonsMarques(acces)) {
    const voulu = salonVoulu(gestion, acces, cle, fiches);
    const ancien = salonParmi(lien, lien.salons[cle])?.id;
    if (!ancien && lien.chat.salons.length >= SALONS_MAX) throw echec(409, 'plein');
    const id = await lien.bot.poserSalon(lien.chat.id, voulu, ancien);
    if (!ancien) neufs[cle] = id;
    faits.push({ id, nom: voulu.nom, cree: !ancien });
    if (cle === 'guide') await posterGuide(gestion, lien, id);
  }
  // Only a new channel takes over: one that the leader has chosen since stays chosen
  await noterLien(gestion, {
    acces,
    roles: lien.roles,
    salons: { ...lien.salons, ...neufs },
    salon_plans: neufs.plans ?? lien.salon_plans,
    salon_gestion: neufs.pointage ?? lien.salon_gestion,
    salon_kpi: neufs.bilans ?? lien.salon_kpi,
  });
  const attribues = acces.attribuer ? await attribuer({ ...lien, acces }, fiches) : undefined;
  return { ok: true, salons: faits, attribues };
}
