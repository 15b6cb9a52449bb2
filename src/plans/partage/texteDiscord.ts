import type { Locale } from '@/i18n/locale';
import { deuxPoints } from '@/i18n/typographie';
import type { AllianceServeur } from '@/servers/alliances';
import { heureUTC } from '../heureUTC';
import { equipesNommees } from '../listes';
import { type EquipePlan, type OrdrePlan, type PlanBataille, type PointPlan, phaseDe } from '../modele';
import { classerParEquipe, couleurEquipe, emojiCouleur, ligneElement, type Traduire } from '../ordres';

/** The longest message that the chat takes, in UTF-16 units. */
export const LIMITE_DISCORD = 2000;

/** What a plan's texts are written from. The controller is one. */
export type Redaction = {
  p: PlanBataille;
  alliances: readonly AllianceServeur[];
  t: Traduire;
  locale: Locale;
  nomC: (point: PointPlan) => string;
};

export const titreDe = ({ p, t }: Redaction) => p.title.trim() || t('plans.sansTitre');

/** The server and the battle's time. */
export const sousTitre = ({ p, t, locale }: Redaction) =>
  [t('serveurs.n', { n: p.serveur }), heureUTC(p.at, locale)].filter(Boolean).join(' · ');

/** The orders of one phase, in one block for each alliance and a last one for the orders of all. */
function blocsDe({ p, alliances, t, locale, nomC }: Redaction, ordres: OrdrePlan[]): string[][] {
  const ligne = (ordre: OrdrePlan) =>
    ligneElement(ordre, p.els.indexOf(ordre) + 1, { t, locale }, nomC, p.equipes);
  const entete = (q: EquipePlan | null) =>
    q
      ? `▸ ${emojiCouleur(couleurEquipe(q, alliances))} **${q.nom || '?'}**${q.chef ? ` · 👑 ${q.chef}` : ''}`
      : `▸ ${t('plans.equipes.toute')}`;

  const blocs = alliances.flatMap(({ id, tag, name }) => {
    const siens = ordres.filter(({ al }) => al.includes(id));
    if (siens.length === 0) return [];
    const equipes = p.equipes.filter(({ al }) => al === id);
    const lignes = classerParEquipe(siens, equipes)?.flatMap(({ q, els }) => [entete(q), ...els.map(ligne)]);
    return [[`**[${tag}]**${name ? ` ${name}` : ''}`, ...(lignes ?? siens.map(ligne))]];
  });
  const communs = ordres.filter(({ al }) => al.length === 0);
  return communs.length > 0 ? [...blocs, [`**${t('plans.tous')}**`, ...communs.map(ligne)]] : blocs;
}

/** The whole plan as one chat message, however long. */
export function texteDiscord(redaction: Redaction, lien: string): string {
  const { p, t, locale } = redaction;
  const tete = [`**🗺️ ${titreDe(redaction)}** · ${t('serveurs.n', { n: p.serveur })}`];
  if (p.at) tete.push(`🕐 **${heureUTC(p.at, locale)}** · <t:${Math.floor(Date.parse(p.at) / 1000)}:R>`);

  const equipes = equipesNommees(redaction).map(
    ({ tag, nom, joueurs, color }) =>
      `${emojiCouleur(color)} [${tag}] **${nom}**${joueurs && deuxPoints('', joueurs, locale)}`,
  );
  const phases = [...new Set(p.els.map(phaseDe))].sort((a, b) => a - b);
  const ordres = phases.flatMap((n) => {
    const blocs = blocsDe(
      redaction,
      p.els.filter((ordre) => phaseDe(ordre) === n),
    );
    return phases.length > 1 ? [[`__**${t('plans.phase', { n })}**__`, ...blocs.flat()]] : blocs;
  });

  return [
    tete,
    [p.body.trim()],
    equipes.length > 0 ? [`**👥 ${t('plans.equipes.titre')}**`, ...equipes] : [],
    ...ordres,
    [`🔗 ${lien}`],
  ]
    .map((lignes) => lignes.join('\n'))
    .filter(Boolean)
    .join('\n\n');
}
