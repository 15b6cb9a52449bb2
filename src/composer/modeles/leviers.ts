import { liste, nombre, objet, parmi } from '@/core/lecture';
import { findDragon } from '@/data/dragons';
import type { Cle } from '@/i18n/catalogues';
import type { Traduction } from '@/i18n/intl';
import type { DonneesJoueur } from '../instantane';
import type { Modele } from '../modele';
import { nomDe } from './raisons';

const GENRES = ['habitude', 'niveau', 'etoile', 'amelioration', 'relique'] as const;

/** One step up of something that the player can raise, and what it would bring. */
export type LevierAmelioration = {
  kind: (typeof GENRES)[number];
  /** A dragon, a research node or an heirloom node. */
  cle: string;
  /** The habit's number. */
  slot: number;
  /** Its level before and after. */
  de: number;
  a: number;
  /** Measured in fights: 0.125 is 12.5 %. */
  gain: number;
};

function lireLevier(valeur: unknown): LevierAmelioration | null {
  if (!objet(valeur) || typeof valeur.cle !== 'string') return null;
  const { cle, kind, slot, de, a, gain } = valeur;
  return {
    kind: parmi(GENRES, kind) ?? 'relique',
    cle,
    slot: nombre(slot) || 1,
    de: nombre(de),
    a: nombre(a),
    gain: nombre(gain),
  };
}

export type DemandeLeviers = DonneesJoueur & { picks: unknown[]; objective: Modele; capitales: string[] };

const ESSAIS = 4;
const REPOS = 15_000;

/** Asks the engine what to upgrade first; null when it can't tell. */
export async function demanderLeviers(
  { picks, data, research, heirloom, objective, capitales }: DemandeLeviers,
  envoyer: (corps: unknown) => Promise<unknown>,
  pause: (ms: number) => Promise<void>,
  estCourant: () => boolean,
): Promise<LevierAmelioration[] | null> {
  const corps = { leviers: true, picks, data, research, heirloom, objective, capitales };
  for (let essai = 0; essai < ESSAIS && estCourant(); essai++) {
    const reponse = await envoyer(corps);
    if (objet(reponse) && !reponse.indisponible)
      return Array.isArray(reponse.gains) ? liste(reponse.gains, lireLevier) : null;
    await pause(REPOS);
  }
  return null;
}

/** How the heirlooms that raise dragons number breeds, stats and rarities. */
const RACES = ['sentinelle', 'chasseur', 'guerrier', 'champion'];
const STATS = ['force', 'inst', 'intel', 'init'];
const RARETES = ['rare', 'epic', 'legendary'];

/** What to raise, and where to do it. */
export function libelle(
  { kind, cle, slot, de, a }: LevierAmelioration,
  { t, tc }: Pick<Traduction, 't' | 'tc'>,
) {
  const dragon = nomDe({ id: cle, nameFr: findDragon(cle)?.nameFr ?? cle }, { tc });
  const dire = (quoi: Cle, ou: Cle, valeurs: Record<string, string | number> = {}) => ({
    quoi: t(quoi, { de, a, ...valeurs }),
    ou: t(ou, { dragon }),
  });
  const nom = (famille: 'race' | 'stat' | 'rarity' | 'troop', valeur = '') =>
    t(`prio.${famille}.${valeur}` as Cle);

  if (kind === 'habitude') return dire('prio.l.habit', 'prio.w.habit', { dragon, slot });
  if (kind === 'niveau') return dire('prio.l.level', 'prio.w.level', { dragon });
  if (kind === 'etoile') return dire('prio.l.star', 'prio.w.star', { dragon });

  if (kind === 'amelioration') {
    const coups = /^(tac|soin)_(dmg|def)(\d)_(\w+)$/.exec(cle);
    if (coups) {
      const [, branche, sens, palier = '', qui] = coups;
      const quoi = nom(branche === 'tac' ? 'troop' : 'race', qui);
      const ou = branche === 'tac' ? 'prio.w.tac' : 'prio.w.soin';
      return dire(sens === 'dmg' ? 'prio.l.tacDmg' : 'prio.l.tacDef', ou, { quoi, palier });
    }
    const [, stat, palier = ''] = /^soin_(force|intel|inst|init)(\d)$/.exec(cle) ?? [];
    if (stat) return dire('prio.l.stat', 'prio.w.soin', { stat: nom('stat', stat), palier });
    const [, n] = /^soin_army(\d)$/.exec(cle) ?? [];
    return n ? dire('prio.l.army', 'prio.w.soin', { n }) : dire('prio.l.monster', 'prio.w.tac');
  }

  const [, grappe, noeud] = cle.split('.');
  const g = Number(grappe);
  const n = Number(noeud);
  const relique = (quoi: Cle, valeurs: Record<string, string | number>) =>
    dire(quoi, 'prio.w.relic', valeurs);
  if (noeud === 'a') return relique('prio.l.amp', { grappe: g + 1 });
  switch (g) {
    case 2:
    case 5:
      return relique('prio.l.relicDmg', { race: nom('race', RACES[n]), palier: g === 2 ? 1 : 2 });
    case 3:
    case 6:
      return relique('prio.l.relicDef', { race: nom('race', RACES[n]), palier: g === 3 ? 1 : 2 });
    case 4:
      return relique('prio.l.relicStat', {
        race: nom('race', RACES[Math.floor(n / 4)]),
        stat: nom('stat', STATS[n % 4]),
      });
    case 7:
      return relique('prio.l.relicAllStat', { stat: nom('stat', STATS[n]) });
    case 8:
      return relique('prio.l.relicRarity', { rarete: nom('rarity', RARETES[n]) });
    default:
      return relique('prio.l.relicTile', { race: nom('race', RACES[Math.floor(n / 2)]) });
  }
}
