import { objet, texte } from '@/core/lecture';
import { FACTIONS } from '@/data/factions';

/** By territory number: its holder (null is nobody, as is no entry), and when that was recorded. */
export type EtatTerritoires = Readonly<Record<string, { f: string | null; at: string }>>;

export type ServeurJeu = {
  regne: number | null;
  aAmbassadeur: boolean;
  /** When its map was last changed or confirmed. */
  maj: string | null;
  carte: EtatTerritoires;
  /** The viewer is its ambassador. */
  peutModifier: boolean;
  /** The viewer has applied to become that. */
  candidatureEnAttente: boolean;
};

export const regneConnu = (valeur: unknown) =>
  typeof valeur === 'number' && FACTIONS[valeur] ? valeur : null;

/** An ISO time that can be read, or null. */
export const instant = (valeur: unknown) => (Number.isNaN(Date.parse(texte(valeur))) ? null : texte(valeur));

export function lireServeurJeu(valeur: unknown): ServeurJeu | null {
  if (!objet(valeur)) return null;
  const tenus = Object.entries(objet(valeur.carte) ? valeur.carte : {}).flatMap(([i, tenu]) =>
    objet(tenu) ? [[i, { f: texte(tenu.f) || null, at: texte(tenu.at) }]] : [],
  );
  return {
    regne: regneConnu(valeur.regne),
    aAmbassadeur: valeur.aAmbassadeur === true,
    maj: instant(valeur.maj),
    carte: Object.fromEntries(tenus),
    peutModifier: valeur.peutModifier === true,
    candidatureEnAttente: valeur.candidatureEnAttente === true,
  };
}

/** The record once these territories have gone to a faction, or to nobody. */
export const attribuer = (
  serveur: ServeurJeu,
  is: readonly number[],
  f: string | null,
  at: string,
): ServeurJeu => ({
  ...serveur,
  maj: at,
  carte: { ...serveur.carte, ...Object.fromEntries(is.map((i) => [i, { f, at }])) },
});
