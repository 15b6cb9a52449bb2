import { signaler } from '@/core/store';
import { DRAGONS_MIN } from '@/data/limites';
import { ownedCount } from '@/roster/fosse';
import { empreinte, lireInstantane } from '../instantane';
import { MODELES, type Modele } from '../modele';
import { calculer, demander } from './calcul';
import * as E from './etat';
import { idDuParcours, lireParcours, type ReglagesMoteur } from './parcours';
import {
  ecrireCache,
  ecrirePris,
  lireCaches,
  lirePris,
  memeSig,
  type Present,
  type ResultatModele,
  signature,
} from './resultats';

/** What the player has set, besides what the composer itself holds. */
export type Reglages = Omit<ReglagesMoteur, 'nArmies'> & {
  /** The engine's version comes from the service. */
  sur: boolean;
  lang: string;
  /** The player wants an e-mail at the end of a journey. */
  mail: boolean;
};

type Prises = {
  /** The web service's answer, or null. */
  appel(chemin: string, corps?: unknown): Promise<unknown>;
  /** Lasts at least this long, and until the player looks at the screen. */
  pause(ms: number): Promise<void>;
  /** False once the store holds the records of another account. */
  estChezLui(): boolean;
  reglages(): Reglages;
  /** A model is ready, or the whole journey. */
  annoncer(travail: E.Travail): void;
  tirer(siEchec?: () => void): Promise<unknown>;
};

/** The composer of one player, until `fermer`: it holds the state, and runs the work that changes it. */
export function creerComposeur({ appel, pause, estChezLui, reglages, annoncer, tirer }: Prises) {
  let etat = E.reprendreNombre(E.debut(lireInstantane(), lireCaches(), lirePris()));
  /** Until the player picks a number of armies, it follows the results. */
  let nombreChoisi = false;
  const ecouteurs = new Set<() => void>();
  let ferme = false;
  /** The job that counts; those before it were superseded. */
  let tache = 0;
  /** Requests about the journey are numbered; answers to those before `echeance` no longer hold. */
  let demandes = 0;
  let echeance = 0;
  let depart: Promise<unknown> | null = null;
  let annulation: Promise<unknown> = Promise.resolve();

  function changer(suivant: E.EtatComposeur) {
    if (suivant === etat) return;
    etat = nombreChoisi ? suivant : E.reprendreNombre(suivant);
    for (const ecouteur of ecouteurs) ecouteur();
  }

  const reglagesMoteur = (): ReglagesMoteur => {
    const { moteur, capitales, niveau50 } = reglages();
    return { moteur, nArmies: etat.nArmies, capitales, niveau50 };
  };

  const present = (modele: Modele): Present => ({
    sig: signature(reglagesMoteur(), modele),
    compte: empreinte(etat.instantane),
    sur: reglages().sur,
  });

  const relire = () => changer(E.relire(etat, lireInstantane(etat.instantane), lireCaches()));

  /** Composes one model. A kept result of the same settings will do, unless a new one is asked for. */
  async function composer(modele: Modele, force: boolean) {
    const { sig, compte, sur } = present(modele);
    const garde = etat.caches[modele];
    if (!force && garde && memeSig(garde.sig, { sig, sur })) return changer(E.montrer(etat));

    tache++;
    const celleCi = tache;
    const estCourant = () => celleCi === tache && !ferme && estChezLui();
    changer(E.lancerTache(etat, modele));
    // another device may have started a journey since this one last asked; the job doesn't wait to learn it
    let apres = etat.serveur?.id;
    void appel(`/api/parcours?deja=${MODELES}`).then((reponse) => {
      apres = idDuParcours(reponse) ?? apres;
    });
    const issue = await calculer(demander(etat.instantane, modele, reglagesMoteur()), {
      envoyer: (corps) => appel('/api/compose', corps),
      pause,
      estCourant,
      avancer: (avance) => modele === etat.objective && changer(E.avancer(etat, avance)),
    });
    if (issue.fin === 'remplace') return;
    const resultat: ResultatModele | null =
      issue.fin === 'prete' ? { sig, compte, ...issue.resultat, apres } : null;
    const ecrit = resultat && ecrireCache(modele, resultat);
    changer(E.finirTache(etat, modele, resultat));
    if (resultat) annoncer(modele);
    if (ecrit) signaler();
  }

  function adopter(reponse: unknown, silencieux: boolean): boolean {
    const parcours = lireParcours(reponse);
    if (!parcours) return false;
    const adoption = E.adopter(etat, parcours, silencieux, present);
    const ecrits = adoption.nouveaux.filter(([modele, resultat]) => ecrireCache(modele, resultat));
    if (adoption.etat.pris !== etat.pris) ecrirePris(adoption.etat.pris);
    changer(adoption.etat);
    if (adoption.termine) annoncer('parcours');
    if (ecrits.length) signaler();
    return true;
  }

  const tient = (demande: number) => demande >= echeance && !ferme && estChezLui();

  async function lancerParcours() {
    if (etat.travail === 'parcours') return;
    changer(E.lancerParcours(etat));
    demandes++;
    echeance = demandes;
    const celleCi = demandes;
    // the account has one journey: cancelling the last one would end this one too
    await annulation;
    if (!tient(celleCi)) return;
    const { data, research, heirloom } = etat.instantane;
    const { lang, mail } = reglages();
    const moteur = reglagesMoteur();
    const { capitales, nArmies: k, niveau50 } = moteur;
    const compte = empreinte(etat.instantane);
    depart = appel('/api/parcours', {
      ...{ data, research, heirloom, capitales, k, niveau50, lang, mail },
      reglages: moteur,
      compte,
    });
    const reponse = await depart;
    depart = null;
    if (!tient(celleCi) || adopter(reponse, false)) return;
    changer(E.raterParcours(etat));
    // It may have started all the same
    if (reponse === null) await sonder(false);
  }

  /** Asks the service about the player's journey, which any of their devices may have started. */
  async function sonder(silencieux: boolean) {
    await annulation;
    // until the start is answered, the service may still tell about the journey before
    if (ferme || (etat.travail === 'parcours' && etat.serveur?.etat !== 'encours')) return;
    demandes++;
    const celleCi = demandes;
    const { serveur, pris } = etat;
    const deja = serveur?.id === pris.id ? MODELES.filter((m) => pris.modeles.includes(m)) : [];
    const reponse = await appel(`/api/parcours${deja.length ? `?deja=${deja}` : ''}`);
    const parcours = lireParcours(reponse);
    // a newer result may wait in the cloud, and would lose against what is taken now
    if (silencieux && parcours && E.aPrendre(etat, parcours).length && tient(celleCi)) {
      await tirer();
      relire();
    }
    if (!tient(celleCi)) return;
    echeance = celleCi;
    adopter(reponse, silencieux);
  }

  const lancer = (modele: Modele, force = false) =>
    modele === 'arbitre' ? lancerParcours() : composer(modele, force);

  function annuler() {
    if (etat.travail === 'parcours') {
      echeance = demandes + 1;
      const enDepart = depart;
      annulation = annulation.then(() => enDepart).then(() => appel('/api/parcours/annuler', {}));
    }
    tache++;
    changer(E.annuler(etat));
  }

  return {
    lire: () => etat,
    ecouter(ecouteur: () => void) {
      ecouteurs.add(ecouteur);
      return () => void ecouteurs.delete(ecouteur);
    },
    present,
    relire,
    montrer: () => changer(E.montrer(etat)),
    choisir(choix: Partial<Pick<E.EtatComposeur, 'objective' | 'nArmies'>>) {
      nombreChoisi ||= 'nArmies' in choix;
      changer(E.montrer({ ...etat, ...choix }));
    },
    lancer,
    toutComposer: lancerParcours,
    sonder,
    /** Runs what would put an end to running work only once the player has confirmed it. */
    garde(fn: () => void) {
      if (etat.travail) return changer({ ...etat, confirmation: { model: etat.travail, fn } });
      changer(E.ranger(etat));
      fn();
    },
    garderCalcul: () => changer({ ...etat, confirmation: null }),
    annulerEtContinuer() {
      const { confirmation } = etat;
      if (!confirmation) return;
      annuler();
      confirmation.fn();
    },
    /** Takes the records of the player's other devices, and composes the shown model from them. */
    async actualiser(siEchec: () => void) {
      changer({ ...etat, pulling: true });
      await tirer(siEchec);
      changer({ ...etat, pulling: false });
      if (ferme) return;
      relire();
      if (!etat.travail && ownedCount(etat.instantane.data) >= DRAGONS_MIN)
        await lancer(etat.objective, true);
    },
    fermer() {
      ferme = true;
    },
  };
}
