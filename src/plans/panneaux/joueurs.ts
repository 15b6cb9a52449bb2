import { type AllianceServeur, JOUEURS_MAX } from '@/servers/alliances';

/** Names that join or leave an alliance's list of players. */
export type Mouvement = { alliance: number; noms: string[]; entre: boolean };

export const figure = (joueurs: readonly string[], nom: string) =>
  joueurs.some((joueur) => joueur.toLowerCase() === nom.toLowerCase());

export function appliquer(joueurs: string[], { noms, entre }: Mouvement): string[] {
  if (!entre) return joueurs.filter((joueur) => !noms.includes(joueur));
  const tous = [...joueurs];
  for (const nom of noms) if (!figure(tous, nom)) tous.push(nom);
  return tous;
}

/** What became of a change: `perdu` without an answer, when it may have been stored, and `souvent` after too many. */
export type Issue = 'pris' | 'refuse' | 'perdu' | 'souvent';

type Moyens = {
  /** Null when the list can't be read. */
  relire(): Promise<AllianceServeur[] | null>;
  /** Sends the list, which was made from `avant`. */
  ecrire(alliance: number, joueurs: string[], avant: string[]): Promise<Issue>;
};

/**
 * The services take a whole list, which all of an alliance's plans share. So changes leave one at a time,
 * each made to the list as it has just been read.
 */
export function creerRegistre({ relire, ecrire }: Moyens) {
  let file = Promise.resolve<Issue>('pris');
  async function inscrire(mouvement: Mouvement): Promise<Issue> {
    const lues = await relire();
    if (!lues) return 'perdu';
    const lue = lues.find(({ id }) => id === mouvement.alliance);
    if (!lue) return 'refuse';
    const joueurs = appliquer(lue.joueurs, mouvement);
    return joueurs.length <= JOUEURS_MAX ? ecrire(lue.id, joueurs, lue.joueurs) : 'refuse';
  }
  return (mouvement: Mouvement) => {
    file = file.then(() => inscrire(mouvement));
    return file;
  };
}
