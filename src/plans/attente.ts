import { type ContenuPlan, LIMITES, nouvelId, type PlanBataille } from './modele';
import { empreinte, nettoyerContenu } from './nettoyage';
import type { ReponsePlan } from './reponse';

/** Tells one state of a plan from all others, however often it is sent. */
export type Marques = {
  /** The stamp of the stored version that it was made from. */
  base: string | null;
  envoi: string;
  /** The marks of the states that it comes from, since `base`: each may be stored, now or later. */
  incertains: string[];
};

/** Changes that the services aren't known to hold, with all that their saving must remember. */
export type Attente = Marques & { contenu: ContenuPlan };

/**
 * Our version of a plan, put aside at `le` while the player looks at the one of the stamp `vue`; "" where that is one of ours
 * too.
 */
export type Ecartee = { contenu: ContenuPlan; vue: string; le: number };
export type VersionEcartee = Ecartee & { oublier(): void };

/** Where an account's changes outlive the app. */
export type Attentes = {
  /** What another visit has kept, and what takes that away. */
  reprendre(compte: string): (Attente & { oublier(): void }) | null;
  /** Null clears what this visit has kept. Tells whether the device took it. */
  garder(compte: string, attente: Attente | null): boolean;
  /** Keeps a version beside them, until what it gives is called. */
  ecarter(compte: string, ecartee: Ecartee): () => void;
  /** The latest last. */
  ecartees(compte: string): VersionEcartee[];
};

/** What is still to be saved of an open plan: its changes, and those that an earlier visit has left. */
export function creerAttente(attentes?: Attentes) {
  let compte = '';
  let base: string | null = null;
  /** Changes are counted, and so are those that the services are known to hold. */
  let [faits, confirmes] = [0, 0];
  /** The states that were sent or kept since `base`, oldest first. */
  let marques: { faits: number; id: string }[] = [];
  let laissee: ReturnType<Attentes['reprendre']> = null;
  let finie = false;

  const change = () => faits !== confirmes && !finie;

  function marquer(): Marques {
    if (marques.at(-1)?.faits !== faits) marques.push({ faits, id: nouvelId() });
    // The first ones are the likeliest to be stored: what was tried without a network came after them
    if (marques.length > LIMITES.envois) marques.splice(LIMITES.envois / 2, 1);
    const [envoi = '', ...incertains] = marques.map(({ id }) => id).reverse();
    return { base, envoi, incertains };
  }

  /** Keeps the changes on the device, or clears what it held. Tells whether it holds them now. */
  function garder(p: PlanBataille | null): boolean {
    if (!attentes || finie) return false;
    const attente = p && change() ? { contenu: nettoyerContenu(p), ...marquer() } : null;
    return attentes.garder(compte, attente) && attente !== null;
  }

  return {
    change,
    marquer,
    garder,
    /** Puts a version aside that gives way to another, also for a later visit. */
    ecarter(p: PlanBataille, vue: string): VersionEcartee {
      const ecartee = { contenu: nettoyerContenu(p), vue, le: Date.now() };
      return { ...ecartee, oublier: attentes?.ecarter(compte, ecartee) ?? (() => {}) };
    },
    /** Those that the device still holds. */
    ecartees: () => attentes?.ecartees(compte) ?? [],

    /** Whose changes these are: the first account for which the plan was read. */
    compte: () => compte,
    ouvrir(suivant: string) {
      compte ||= suivant;
    },

    /** Two states after as many changes are the same. */
    faits: () => faits,
    noter() {
      faits++;
    },

    /** The services hold the state after so many changes, under this stamp. */
    confirmer(emportes: number, tampon: string) {
      base = tampon;
      confirmes = emportes;
      marques = marques.filter((marque) => marque.faits > emportes);
    },

    /** Nobody has saved since the version that the changes were made to. */
    estSur: (tampon: string) => Date.parse(tampon) === Date.parse(base ?? ''),

    /** What an earlier visit has left, until the plan that it belongs to has been read. */
    laissee: () => laissee,

    /** Looks for that, and gives the mark by which the services know it. */
    reprendre() {
      if (!change() && !finie) laissee ??= attentes?.reprendre(compte) ?? null;
      return laissee?.envoi;
    },

    /** Lays it over the plan just read; its save then tells of any conflict. Gives what the page shows of it. */
    recouvrir({ plan, peutModifier, connecte, stocke }: ReponsePlan) {
      const reprise = laissee;
      laissee = null;
      if (stocke) reprise?.oublier();
      if (!reprise || stocke) return {};
      // It waits for the right to come back
      if (!peutModifier) return { sauve: connecte ? 'erreur' : '' } as const;
      const { contenu, envoi, incertains } = reprise;
      // One without marks is from before there were any: it names what was sent by its content
      base = !envoi && incertains.includes(empreinte(plan)) ? plan.updated : reprise.base;
      faits++;
      if (envoi) marques = [envoi, ...incertains].map((id) => ({ faits, id })).reverse();
      const p = { ...plan, ...contenu };
      if (garder(p)) reprise.oublier();
      return { p, sale: true };
    },

    /** The plan is gone, or the account is: nothing more is sent, and the device keeps what it holds. */
    finir() {
      finie = true;
      laissee = null;
    },
    finie: () => finie,
  };
}
