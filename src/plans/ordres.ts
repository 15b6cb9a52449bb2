import { hexRgb } from '@/core/couleur';
import type { Traduction } from '@/i18n/intl';
import { deuxPoints, enPhrase, lister, parentheses } from '@/i18n/typographie';
import type { AllianceServeur } from '@/servers/alliances';
import {
  ACTION_COULEUR,
  ACTION_EMOJI,
  type EquipePlan,
  enLigne,
  estFrontiere,
  type OrdrePlan,
  type PointPlan,
} from './modele';

export type Traduire = Traduction['t'];
type Langue = Pick<Traduction, 't' | 'locale'>;
type Alliances = readonly AllianceServeur[];
type Equipes = readonly EquipePlan[];

const GRIS = '#888888';

export function libelleAction({ act, n }: OrdrePlan, t: Traduire): string {
  const action = t(`plans.act.${act}`);
  return act === 'tuiles' && n ? `${action} · ${t('plans.tuiles.n', { n })}` : action;
}

/** The action, with the kind where the action alone wouldn't tell it: "Attack (route)". */
export function libelleOrdre(ordre: OrdrePlan, { t, locale }: Langue): string {
  const precise = ordre.k === 'parcours' || (ordre.k === 'zone' && !estFrontiere(ordre));
  const action = libelleAction(ordre, t);
  return precise ? parentheses(action, enPhrase(t(`plans.k.${ordre.k}`), locale), locale) : action;
}

export const allianceDe = (id: number | undefined, alliances: Alliances) =>
  alliances.find((a) => a.id === id);

/** Those that exist, in the order's own order. */
export const equipesDe = ({ eq = [] }: OrdrePlan, equipes: Equipes) =>
  eq.flatMap((id) => equipes.find((equipe) => equipe.id === id) ?? []);

export const couleurEquipe = (equipe: EquipePlan, alliances: Alliances) =>
  equipe.c || allianceDe(equipe.al, alliances)?.color || GRIS;

export const couleurOrdre = (ordre: OrdrePlan, alliances: Alliances, equipes: Equipes = []): string =>
  ordre.c ||
  equipesDe(ordre, equipes).find((equipe) => equipe.c)?.c ||
  allianceDe(ordre.al[0], alliances)?.color ||
  ACTION_COULEUR[ordre.act];

/** The order's teams, and those of its alliances that go as a whole. */
export function porteursDe(ordre: OrdrePlan, equipes: Equipes) {
  const siennes = equipesDe(ordre, equipes);
  return { siennes, entieres: ordre.al.filter((id) => !siennes.some((equipe) => equipe.al === id)) };
}

/** One colour for each who carries the order out; none for a single one, whom its own colour shows. */
export function pointsOrdre(ordre: OrdrePlan, alliances: Alliances, equipes: Equipes): string[] {
  const { siennes, entieres } = porteursDe(ordre, equipes);
  const couleurs = [
    ...siennes.map((equipe) => couleurEquipe(equipe, alliances)),
    ...entieres.map((id) => allianceDe(id, alliances)?.color ?? GRIS),
  ];
  return couleurs.length > 1 ? couleurs : [];
}

type GroupeOrdres = { q: EquipePlan | null; els: OrdrePlan[] };

/** Null when no order has a team. One with several stands under each; those with none come last. */
export function classerParEquipe(ordres: readonly OrdrePlan[], equipes: Equipes): GroupeOrdres[] | null {
  const sans = ordres.filter((ordre) => equipesDe(ordre, equipes).length === 0);
  if (sans.length === ordres.length) return null;
  const groupes = equipes.map((q) => ({ q, els: ordres.filter((ordre) => ordre.eq?.includes(q.id)) }));
  return [...groupes, { q: null, els: sans }].filter(({ els }) => els.length > 0);
}

const RONDS = [
  ['🔴', 229, 57, 53],
  ['🟠', 251, 140, 0],
  ['🟡', 253, 216, 53],
  ['🟢', 76, 175, 80],
  ['🔵', 3, 155, 229],
  ['🟣', 142, 36, 170],
  ['🟤', 109, 76, 65],
  ['⚫', 33, 33, 33],
  ['⚪', 245, 245, 245],
] as const;

/** The nearest coloured circle. */
export function emojiCouleur(couleur: string): string {
  const [rouge, vert, bleu] = hexRgb(couleur);
  const ecart = ([, r, v, b]: (typeof RONDS)[number]) => (r - rouge) ** 2 + (v - vert) ** 2 + (b - bleu) ** 2;
  return RONDS.reduce((proche, rond) => (ecart(rond) < ecart(proche) ? rond : proche))[0];
}

/** The leader first. */
export const membresEquipe = ({ membres = [], chef }: EquipePlan): string[] =>
  chef && membres.includes(chef) ? [chef, ...membres.filter((nom) => nom !== chef)] : membres;

export const joueursEquipe = (equipe: EquipePlan): string =>
  membresEquipe(equipe)
    .map((nom) => (nom === equipe.chef ? `👑 ${nom}` : nom))
    .join(', ') || equipe.joueurs.trim();

/** An order on one line, as the chat shows it: its time stands between double asterisks. */
export function ligneElement(
  ordre: OrdrePlan,
  numero: number,
  { t, locale }: Langue,
  nommer: (point: PointPlan) => string,
  equipes: Equipes = [],
): string {
  const lieux = ordre.pts.map((point) => nommer(point));
  const ou = enLigne(ordre.k) ? lieux.join(' → ') : lister(lieux, locale);
  const note = ordre.note.trim();
  if (estFrontiere(ordre))
    return [`${numero}. ${ACTION_EMOJI.paix} ${deuxPoints(t('plans.k.frontiere'), ou, locale)}`, note]
      .filter(Boolean)
      .join(' · ');
  const quoi = deuxPoints(libelleOrdre(ordre, { t, locale }), ou, locale);
  const qui = equipesDe(ordre, equipes).map(({ c, nom }) => `${c ? `${emojiCouleur(c)} ` : ''}${nom || '?'}`);
  return [
    `${numero}. ${ordre.d ? '🔍 ' : ''}${ACTION_EMOJI[ordre.act]} ${quoi}`,
    qui.length > 0 && `👥 ${lister(qui, locale)}`,
    ordre.h && `**${ordre.h} UTC**`,
    note,
  ]
    .filter(Boolean)
    .join(' · ');
}
