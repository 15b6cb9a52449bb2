import { dirige } from '@/alliance/alliance';
import {
  lireMembreRoles,
  lireReglagesRoles,
  type RolesAlliance,
  reporterRoles,
} from '@/alliance/roles/rolesAlliance';
import { chute, EMOJI_ROLE, gradePropose } from '@/alliance/roles/vocabulaire';
import { objet, objets } from '@/core/lecture';
import type { Habit, Usager } from '../chat/bot';
import { poserColonnes } from '../colonnes';
import { refuser } from '../serveurs/droits';
import { rolesDAcces, tenirSalons } from './acces';
import { bornesDe, chiffresDe } from './bilans';
import { pourcent } from './chiffres';
import { effectifDe, estLa, type Fiche, fichesDe } from './fiches';
import { type Corps, exigerLien, type Gestion, identifiant, type Lien, noterLien } from './gestion';
import { aujourdhui } from './journees';
import { apresDemande } from './rivaux';

const BOOST_DES_ICONES = 2;

/** Older than any season. */
const SANS_DEBUT = '1000-01-01';

/**
 * The season that a fall of today belongs to, by its start as it is set by now: the next one's is often set late. One
 * that is set ahead counts already, or two leaders would take two grades before it begins.
 */
function saisonDuJour({ alliance: { saison_debut } }: Gestion) {
  const jour = aujourdhui();
  const aVenir = saison_debut !== null && saison_debut > jour;
  return aVenir ? jour : (saison_debut ?? SANS_DEBUT);
}

const ROLE_DU_RANG = { leader: 'chef', coleader: 'gouverneur', council: 'conseiller' } as const;

export async function lireRoles(gestion: Gestion): Promise<RolesAlliance> {
  const chat = gestion.lien?.chat;
  return {
    membres: (await effectifDe(gestion)).map(lireMembreRoles),
    reglages: { kpiCharges: gestion.alliance.kpi_charges, pseudoEmoji: gestion.alliance.pseudo_emoji },
    peutModifier: dirige(gestion.role),
    discord: {
      relie: chat !== undefined,
      icones: (chat?.boost ?? 0) >= BOOST_DES_ICONES,
      droits: chat?.droits ?? false,
      pseudos: chat?.pseudos ?? false,
      ordre: chat?.ordre ?? false,
      reinviter: chat?.reinviter ?? '',
    },
  };
}

export async function enregistrerRoles(gestion: Gestion, { maj, reglages }: Corps) {
  const { sql, alliance } = gestion;
  const demandes = new Map(objets(maj, (m) => [identifiant(m.id), m] as const));
  // A sheet deleted meanwhile doesn't cost the others their roles
  const fiches = (await fichesDe(gestion)).flatMap((fiche) => {
    const demande = demandes.get(fiche.id);
    if (!demande) return [];
    const apres = apresDemande(lireMembreRoles(fiche), demande, lireMembreRoles, reporterRoles);
    const { grade = null, charges, specialites } = apres;
    const sens = chute(fiche.grade, grade);
    // One that was taken back doesn't count
    const baisse = sens > 0 ? saisonDuJour(gestion) : null;
    return { id: fiche.id, grade, charges, specialites, sens, baisse };
  });
  await sql.query(
    `update site.membres m set grade = n.grade, charges = n.charges, specialites = n.specialites,
       baisse = case n.sens when 0 then m.baisse else n.baisse end
     from json_to_recordset($1::text::json)
       as n (id int, grade text, charges text[], specialites text[], sens int, baisse date)
     where m.id = n.id`,
    [JSON.stringify(fiches)],
  );
  if (objet(reglages)) {
    const tenus = { kpiCharges: alliance.kpi_charges, pseudoEmoji: alliance.pseudo_emoji };
    const { kpiCharges, pseudoEmoji } = apresDemande(tenus, reglages, lireReglagesRoles);
    const colonnes = { kpi_charges: kpiCharges, pseudo_emoji: pseudoEmoji };
    await poserColonnes(sql, 'alliances', 'id', alliance.id, colonnes);
    Object.assign(alliance, colonnes);
  }
  await faireSuivre(gestion);
}

export async function proposerGrades(gestion: Gestion) {
  const { membres, joursPointes } = await chiffresDe(gestion, await bornesDe(gestion, 'saison'));
  const actuels = new Map((await effectifDe(gestion)).map(({ id, grade }) => [id, grade ?? undefined]));
  const { rows: tombes } = await gestion.sql.query<{ id: number }>(
    'select id from site.membres where alliance = $1 and baisse >= $2',
    [gestion.alliance.id, saisonDuJour(gestion)],
  );
  const propositions = membres
    .filter(({ id }) => actuels.has(id))
    .map(({ id, jours, participation, tenu, ditPresent }) => ({
      id,
      propose: gradePropose(
        { jours, participation, fiabilite: pourcent(tenu, ditPresent) },
        joursPointes,
        actuels.get(id),
        tombes.some((tombe) => tombe.id === id),
      ),
      actuel: actuels.get(id),
      participation: participation ?? undefined,
      jours,
    }));
  return { propositions, joursPointes };
}

/** A member's roles, the one that their nickname shows first. */
const clesDe = (fiche: Fiche) =>
  estLa(fiche)
    ? [
        ...(fiche.rang === 'member' ? [] : [ROLE_DU_RANG[fiche.rang]]),
        fiche.grade ?? ('membre' as const),
        ...fiche.charges,
        ...fiche.specialites,
      ]
    : [];

/**
 * The roles that the bot leaves alone: those that it didn't make, and those of its channels where they are
 * given by hand. So whoever leaves or is demoted loses the leadership's channels.
 */
function rolesGardes({ roles, acces }: Lien, usager: Usager, fiche: Fiche | undefined) {
  const { alliance, staff, ...insignes } = roles;
  const siens: (string | undefined)[] = Object.values(insignes);
  // One whose sheet was just deleted is known by what they still wear
  if (acces?.attribuer && (fiche || usager.roles.some((role) => siens.includes(role))))
    siens.push(alliance, staff);
  return usager.roles.filter((role) => !siens.includes(role));
}

const surnomDuBot = ({ surnom }: Usager, { pseudo }: Fiche) =>
  Object.values(EMOJI_ROLE).some((signe) => surnom === `${signe} ${pseudo}`);

/** Gives every linked member their roles and nickname, and takes back those that are no longer due. */
async function habillerTous(gestion: Gestion, lien: Lien) {
  const { bot, chat, roles } = lien;
  const fiches = await fichesDe(gestion);
  const bilan = { misAJour: 0, membres: 0, pseudosRefuses: 0 };
  const habits: Habit[] = [];
  for (const usager of chat.usagers) {
    const fiche = fiches.find((f) => f.usager === usager.id);
    const cles = fiche ? clesDe(fiche) : [];
    for (const cle of cles) {
      const nom = `${EMOJI_ROLE[cle]} ${gestion.t(`role.${cle}`)}`;
      // A chat server that is linked anew has them already
      roles[cle] ??= chat.roles.find((role) => role.nom === nom)?.id ?? (await bot.creerRole(chat.id, nom));
    }
    const voulus = new Set([
      ...rolesGardes(lien, usager, fiche),
      ...cles.flatMap((cle) => roles[cle] ?? []),
      ...(fiche ? rolesDAcces(lien, fiche) : []),
    ]);
    let { surnom } = usager;
    if (fiche && chat.pseudos && surnomDuBot(usager, fiche)) surnom = null;
    const [insigne] = cles;
    if (fiche && insigne) {
      bilan.membres++;
      if (gestion.alliance.pseudo_emoji && chat.pseudos && !usager.proprietaire)
        surnom = `${EMOJI_ROLE[insigne]} ${fiche.pseudo}`;
      else if (gestion.alliance.pseudo_emoji) bilan.pseudosRefuses++;
    }
    const pareils = voulus.size === usager.roles.length && usager.roles.every((role) => voulus.has(role));
    if (pareils && surnom === usager.surnom) continue;
    habits.push({ id: usager.id, roles: [...voulus], surnom });
    if (fiche) bilan.misAJour++;
  }
  await bot.habiller(habits);
  await noterLien(gestion, { roles });
  await tenirSalons(gestion, lien, fiches);
  return { ...bilan, pasRelies: fiches.filter(estLa).length - bilan.membres, ordre: chat.ordre };
}

/** After a change of the sheets: the chat server follows, where it can. */
export async function faireSuivre(gestion: Gestion) {
  if (gestion.lien?.chat.droits) await habillerTous(gestion, gestion.lien);
}

export function synchroniser(gestion: Gestion) {
  const lien = exigerLien(gestion);
  if (!lien.chat.droits) throw refuser(409, 'droits');
  return habillerTous(gestion, lien);
}
