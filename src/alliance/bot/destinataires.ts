import { champs, nombre, objet, objets, texte, textes } from '@/core/lecture';
import { norm } from '../membres';

export const MODELES = ['relance', 'rappel', 'avertissement', 'bravo', 'libre'] as const;
export type Modele = (typeof MODELES)[number];

export const LISTES = ['relancer', 'nonTenus', 'pasTele', 'tous'] as const;
export type Liste = (typeof LISTES)[number];

export const MESSAGE_MAX = 1200;

export type DestinatairesPrives = {
  discord: boolean;
  listes: Record<Liste, string[]>;
  membres: { id: number; pseudo: string; relie: boolean }[];
};

export function lireDestinataires(d: unknown): DestinatairesPrives | null {
  if (!objet(d)) return null;
  const listes = champs(d.listes);
  return {
    discord: d.discord === true,
    listes: {
      relancer: textes(listes.relancer),
      nonTenus: textes(listes.nonTenus),
      pasTele: textes(listes.pasTele),
      tous: textes(listes.tous),
    },
    membres: objets(d.membres, (m) => ({
      id: nombre(m.id),
      pseudo: texte(m.pseudo),
      relie: m.relie === true,
    })),
  };
}

/** The list shown until the sender chooses one. */
export const listeProposee = ({ listes }: DestinatairesPrives): Liste =>
  listes.relancer.length > 0 ? 'relancer' : listes.nonTenus.length > 0 ? 'nonTenus' : 'tous';

export const destinatairesDe = (reponse: DestinatairesPrives, liste: Liste | 'choix', choisis: number[]) =>
  liste === 'choix'
    ? reponse.membres.filter(({ id }) => choisis.includes(id)).map(({ pseudo }) => pseudo)
    : reponse.listes[liste];

/** How many of these names the bot can write to. */
export function joignables({ membres }: DestinatairesPrives, noms: string[]) {
  const relies = new Set(membres.filter(({ relie }) => relie).map(({ pseudo }) => norm(pseudo)));
  return noms.filter((nom) => relies.has(norm(nom))).length;
}
