import { objet, objets, texte, textes } from '@/core/lecture';

/** A chat user without a sheet, and the one proposed for them: `sur` when the names are the same. */
export type ARelier = { user: string; nom: string; pseudo?: string; sur: boolean };

export type EtatLiaison = {
  ok: boolean;
  /** "acces": the bot may not read who is on the chat server. */
  raison?: string;
  aRelier: ARelier[];
  /** The sheets without a chat user. */
  manquants: string[];
  relies: { user: string; pseudo: string; nom: string }[];
};

export function lireLiaison(d: unknown): EtatLiaison | null {
  if (!objet(d)) return null;
  return {
    ok: d.ok === true,
    raison: texte(d.raison),
    aRelier: objets(d.aRelier, (u) => ({
      user: texte(u.user),
      nom: texte(u.nom),
      pseudo: texte(u.pseudo) || undefined,
      sur: u.sur === true,
    })),
    manquants: textes(d.manquants),
    relies: objets(d.relies, (u) => ({ user: texte(u.user), pseudo: texte(u.pseudo), nom: texte(u.nom) })),
  };
}

export const fichesOffertes = ({ pseudo }: ARelier, manquants: string[]) => [
  ...new Set(pseudo ? [pseudo, ...manquants] : manquants),
];

/** The sheet that "Link" would tie. A choice that somebody else has got since counts as none. */
export function ficheRetenue(entree: ARelier, manquants: string[], choix: string | undefined) {
  if (choix === undefined) return entree.pseudo ?? '';
  return fichesOffertes(entree, manquants).includes(choix) ? choix : '';
}
