import { decaler, jourDe, joursEntre } from '@/alliance/jours';
import { type BilanKpi, PERIODES, type Periode, taux } from '@/alliance/kpi/bilan';
import { parmi } from '@/core/lecture';
import { couper } from '@/core/texte';
import { LIMITE_DISCORD } from '@/plans/partage/texteDiscord';
import { refuser } from '../serveurs/droits';
import { chiffrer } from './chiffres';
import { estLa, fichesDe } from './fiches';
import { type Corps, exigerJour, exigerLien, type Gestion, salonParmi } from './gestion';
import { aujourdhui, releverPeriode } from './journees';

type Bornes = { debut: string; fin: string };

/** In days. Many more than a season has, and few enough to count in a moment. */
const PERIODE_MAXIMALE = 1000;

/** The last days of a period that is longer. */
function limiter({ debut, fin }: Bornes): Bornes {
  const premier = decaler(fin, 1 - PERIODE_MAXIMALE);
  return { debut: debut < premier ? premier : debut, fin };
}

/** A season whose start wasn't set begins with the first recorded day. */
async function debutDeSaison({ sql, alliance }: Gestion) {
  if (alliance.saison_debut) return alliance.saison_debut;
  const { rows } = await sql.query<{ jour: string | null }>(
    'select min(jour)::text as jour from site.pointages join site.membres on id = membre where alliance = $1',
    [alliance.id],
  );
  return rows[0]?.jour ?? aujourdhui();
}

export async function bornesDe(gestion: Gestion, periode: Periode): Promise<Bornes> {
  const fin = aujourdhui();
  switch (periode) {
    case 'jour': {
      const hier = decaler(jourDe(Date.now()), -1);
      return { debut: hier, fin: hier };
    }
    case 'semaine':
      return { debut: decaler(fin, -6), fin };
    case 'mois':
      return { debut: `${fin.slice(0, 8)}01`, fin };
    case 'saison': {
      const debut = await debutDeSaison(gestion);
      return debut <= fin ? limiter({ debut, fin }) : { debut, fin: debut };
    }
  }
}

/** Two dates, in either order, override the kind of period. */
async function bornesDemandees(gestion: Gestion, genre: unknown, debut: unknown, fin: unknown) {
  const periode = parmi(PERIODES, genre);
  if (!periode) throw refuser(400, 'periode');
  if (!debut && !fin) return bornesDe(gestion, periode);
  const [a, b] = [exigerJour(debut), exigerJour(fin)];
  return limiter(a <= b ? { debut: a, fin: b } : { debut: b, fin: a });
}

/** Whoever has left still counts in the periods that they took part in. */
export async function chiffresDe(gestion: Gestion, { debut, fin }: Bornes) {
  const { releves, ...periode } = await releverPeriode(gestion, debut, fin);
  const pointes = new Set(releves.map(({ membre }) => membre));
  const fiches = (await fichesDe(gestion)).filter((fiche) => estLa(fiche) || pointes.has(fiche.id));
  return { ...periode, ...chiffrer(fiches, releves) };
}

export async function bilanDe(gestion: Gestion, bornes: Bornes): Promise<BilanKpi> {
  const jours = joursEntre(bornes.debut, bornes.fin);
  const avant = await chiffresDe(gestion, {
    debut: decaler(bornes.debut, -jours),
    fin: decaler(bornes.debut, -1),
  });
  return { ...bornes, jours, precedent: avant.participation, ...(await chiffresDe(gestion, bornes)) };
}

export const lireKpi = async (gestion: Gestion, { kpi, debut, fin }: Corps) => ({
  kpi: await bilanDe(gestion, await bornesDemandees(gestion, kpi, debut, fin)),
});

/** A report as the bot posts it. Hundreds of members may stand in it four times over: a channel takes its beginning. */
export function texteDuBilan({ t, alliance }: Gestion, bilan: BilanKpi) {
  const { debut, fin, total } = bilan;
  const locale = alliance.langue;
  const noms = (titre: string, membres: { pseudo: string }[]) =>
    membres.length > 0 ? `${titre} · ${membres.map(({ pseudo }) => pseudo).join(', ')}` : [];
  const lignes = [
    `📊 **[${alliance.tag}] ${debut === fin ? debut : `${debut} → ${fin}`}**`,
    `⚔️ ${t('pt.k.participation')} · ${taux(bilan.participation, locale)}`,
    `🏠 ${t('pt.k.teleport')} · ${taux(bilan.teleport, locale)}`,
    `🙋 ${t('pt.k.presents')} · ${bilan.presents}/${total} · ${taux(bilan.participationPresents, locale)}`,
    `👥 ${t('pt.k.actifs')} · ${bilan.actifs}/${total}`,
    `🤝 ${t('pt.k.fiabilite')} · ${taux(bilan.fiabilite, locale)}`,
    noms(`🏆 ${t('pt.k.top')}`, bilan.top),
    noms(`💤 ${t('pt.k.relancer')}`, bilan.aRelancer),
    noms(`🚫 ${t('pt.k.absents', { n: bilan.absents.length })}`, bilan.absents),
    noms(`🙏 ${t('pt.k.excuses', { n: bilan.excuses.length })}`, bilan.excuses),
    noms(`⚠️ ${t('pt.k.nonTenus')}`, bilan.nonTenus),
  ];
  return couper(lignes.flat().join('\n'), LIMITE_DISCORD);
}

/** A report names who was missing: it goes to no channel that nobody chose for it. */
export async function partager(gestion: Gestion, corps: Corps) {
  const lien = exigerLien(gestion);
  const salon = corps.salon
    ? salonParmi(lien, corps.salon)
    : salonParmi(lien, lien.salon_kpi, lien.salon_gestion);
  if (!salon) throw refuser(409, 'salon');
  const bilan = await bilanDe(gestion, await bornesDemandees(gestion, corps.type, corps.debut, corps.fin));
  await lien.bot.poster(salon.id, { texte: texteDuBilan(gestion, bilan) });
}
