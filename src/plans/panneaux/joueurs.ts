import { type AllianceServeur, JOUEURS_MAX } from '../alliances';

/** One name that joins or leaves an alliance's list of players. */
export type Mouvement = { alliance: number; nom: string; entre: boolean };

export const figure = (joueurs: readonly string[], nom: string) =>
  joueurs.some((joueur) => joueur.toLowerCase() === nom.toLowerCase());

export function appliquer(joueurs: string[], { nom, entre }: Mouvement): string[] {
  if (!entre) return joueurs.filter((joueur) => joueur !== nom);
  return figure(joueurs, nom) ? joueurs : [...joueurs, nom];
}

type Moyens = {
  relire(): Promise<AllianceServeur[] | null>;
  /** Tells whether the services took the list, which was made from `avant`. */
  ecrire(alliance: number, joueurs: string[], avant: string[]): Promise<boolean>;
};

/**
 * The services take a whole list, which all of an alliance's plans share. So changes leave one at a time,
 * each made to the list as it has just been read. Gives what tells whether a change was stored.
 */
export function creerRegistre({ relire, ecrire }: Moyens) {
  let file = Promise.resolve(true);
  async function inscrire(mouvement: Mouvement) {
    const lue = (await relire())?.find(({ id }) => id === mouvement.alliance);
    if (!lue) return false;
    const joueurs = appliquer(lue.joueurs, mouvement);
    return joueurs.length <= JOUEURS_MAX && ecrire(lue.id, joueurs, lue.joueurs);
  }
  return (mouvement: Mouvement) => {
    file = file.then(() => inscrire(mouvement));
    return file;
  };
}
