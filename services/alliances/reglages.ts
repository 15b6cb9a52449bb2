import type { EtatBotAlliance } from '@/alliance/bot/etatBot';
import type { ParametresBot } from '@/alliance/bot/parametres';
import { estLocale } from '@/i18n/locale';
import { poserColonnes } from '../colonnes';
import { refuser } from '../serveurs/droits';
import { peutPrendre } from './equipe';
import { effectifDe, type Fiche } from './fiches';
import { type Corps, exigerJour, exigerLien, type Gestion, noterLien, salonParmi } from './gestion';

export const lireReglages = ({ lien, alliance }: Gestion): ParametresBot => ({
  salons: lien?.chat.salons ?? [],
  gestion: lien?.salon_gestion ?? null,
  kpi: lien?.salon_kpi ?? null,
  langue: alliance.langue,
  saisonDebut: alliance.saison_debut,
});

function exigerSalon(gestion: Gestion, id: unknown) {
  const salon = salonParmi(exigerLien(gestion), id);
  if (!salon && id !== null) throw refuser(400, 'salon');
  return salon?.id ?? null;
}

export function regler(gestion: Gestion, corps: Corps) {
  const poser = (colonnes: Corps) =>
    poserColonnes(gestion.sql, 'alliances', 'id', gestion.alliance.id, colonnes);
  if ('gestion' in corps) return noterLien(gestion, { salon_gestion: exigerSalon(gestion, corps.gestion) });
  if ('kpi' in corps) return noterLien(gestion, { salon_kpi: exigerSalon(gestion, corps.kpi) });
  if ('saison' in corps)
    return poser({ saison_debut: corps.saison === null ? null : exigerJour(corps.saison) });
  if (estLocale(corps.langue)) return poser({ langue: corps.langue });
  throw refuser(400, 'reglage');
}

export async function lireEtatBot(gestion: Gestion): Promise<EtatBotAlliance> {
  const { sql, alliance, lien, role, aUnChef } = gestion;
  const fiches = await effectifDe(gestion);
  const compter = (compte: (fiche: Fiche) => unknown) => fiches.filter(compte).length;
  const { rows } = await sql.query<{ plans: number; dernier: string | null }>(
    `select (select count(distinct plan)::int from site.publications where alliance = $1) as plans,
       (select max(jour)::text from site.journees where alliance = $1 and valide_at is not null) as dernier`,
    [alliance.id],
  );
  return {
    role,
    aUnChef,
    peutPrendre: peutPrendre(gestion),
    botDispo: gestion.bot !== null,
    serveur: lien && {
      nom: lien.chat.nom,
      droits: lien.chat.droits,
      boost: lien.chat.boost,
      salons: salonParmi(lien, ...Object.values(lien.salons)) !== undefined,
      guide: salonParmi(lien, lien.salons.guide) !== undefined,
      dernierPointage: rows[0]?.dernier ?? '',
    },
    etat: {
      relie: lien !== null,
      salonGestion: lien?.salon_gestion ?? '',
      membres: fiches.length,
      rolesDonnes: compter(({ grade, charges, specialites }) => grade ?? charges[0] ?? specialites[0]),
      rangBot: lien?.chat.ordre ?? true,
      pointeurs: compter(({ pointeur }) => pointeur),
      relies: compter(({ usager }) => usager),
      plansPublies: rows[0]?.plans ?? 0,
    },
  };
}
