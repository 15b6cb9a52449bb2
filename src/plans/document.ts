import type { ReponseApi } from '@/core/api';
import { champs, liste, nombre, texte } from '@/core/lecture';
import type { AllianceServeur } from '@/servers/alliances';
import { creerEtat } from './etat';
import { type ContenuPlan, LIMITES, nouvelId, type PlanBataille } from './modele';
import { empreinte, nettoyerContenu, ordresChanges } from './nettoyage';
import { lireReponsePlan, type ReponsePlan } from './reponse';

/** Tells one state of a plan from all others, however often it is sent. */
type Marques = {
  envoi: string;
  /** The marks of the states that it comes from, since `base`: each may be stored, now or later. */
  incertains: string[];
};

export type CorpsPlan = ContenuPlan &
  Marques & {
    alliances: number[];
    base: string | null;
    force: boolean;
    /** The stamp of the version that a forced save overwrites. */
    ecrase?: string;
  };

/** Changes that the services aren't known to hold, with all that their saving must remember. */
export type Attente = Marques & { contenu: ContenuPlan; base: string | null };

/** Where an account's changes outlive the app. */
export type Reserve = {
  /** What another visit has put aside, and what takes that away. */
  reprendre(compte: string): (Attente & { oublier(): void }) | null;
  /** Null clears what this visit has put aside. Tells whether the device took it. */
  garder(compte: string, attente: Attente | null): boolean;
};

/** The calls act for this account alone. They always end: one without an answer has the status 0. */
type Moyens = {
  /** Asks also whether the save of this mark was stored. */
  lire(compte: string, envoi?: string): Promise<ReponseApi>;
  ecrire(compte: string, corps: CorpsPlan): Promise<ReponseApi>;
  /** Gives what calls it off. */
  differer(action: () => void, ms: number): () => void;
  reserve?: Reserve;
};

export type EtatDocument = {
  rep: ReponsePlan | null;
  /** With the changes that aren't saved yet. */
  p: PlanBataille | null;
  alliances: AllianceServeur[];
  introuvable: boolean;
  verrou: boolean;
  erreur: boolean;
  enCharge: boolean;
  /** There are changes that no save has taken along yet. */
  sale: boolean;
  sauve: '' | 'envoi' | 'ok' | 'erreur';
  conflit: { par: string } | null;
  /** The last edit that a read told of. */
  maj: { par: string; at: string } | null;
  /** The orders that others have just changed. */
  recents: ReadonlySet<string>;
};

const APRES_UN_CHANGEMENT = 1000;
const TOUR = 30_000;
const MARQUE = 20_000;

const AUCUN: ReadonlySet<string> = new Set();

const memeInstant = (a: string, b: string | null) => Date.parse(a) === Date.parse(b ?? '');

/**
 * One open plan and its saving. Nothing that the services haven't confirmed is ever replaced by what they
 * answer, unless the player asks for the other version.
 */
export function creerDocument({ lire, ecrire, differer, reserve }: Moyens) {
  const etat = creerEtat<EtatDocument>({
    rep: null,
    p: null,
    alliances: [],
    introuvable: false,
    verrou: false,
    erreur: false,
    enCharge: false,
    sale: false,
    sauve: '',
    conflit: null,
    maj: null,
    recents: AUCUN,
  });
  /** Whose changes these are: the first account for which the plan was read. */
  let compte = '';
  /** The stamp of the stored version that ours was made from. */
  let base: string | null = null;
  /** Changes are counted, and so are those that the services are known to hold. */
  let faits = 0;
  let confirmes = 0;
  /** The states that were sent or put aside since `base`, oldest first. */
  let marques: { faits: number; id: string }[] = [];
  /** What an earlier visit left unsaved, until the plan that it belongs to has been read. */
  let attente: ReturnType<Reserve['reprendre']> = null;
  /** Rises with whatever makes a read under way too old to replace the plan. */
  let epoque = 0;
  let charges = 0;
  let envoi: Promise<void> | null = null;
  let [visible, trace, enReserve] = [false, false, false];
  /** Nothing else is sent: the plan is gone, or the account is, whose changes then stay on the device. */
  let fini: '' | 'supprime' | 'cede' = '';

  const minuteurs = new Map<string, () => void>();
  function armer(nom: 'envoi' | 'tour' | 'marque', ms: number | false, action: () => void) {
    minuteurs.get(nom)?.();
    if (ms === false) minuteurs.delete(nom);
    else minuteurs.set(nom, differer(action, ms));
  }

  async function relire(envoi?: string) {
    const { ok, statut, d } = await lire(compte, envoi);
    return { statut, rep: ok ? lireReponsePlan(d) : null, supprime: champs(d).raison === 'plan' };
  }

  const change = () => faits !== confirmes && !fini;
  const nonEnvoye = () => change() || (attente !== null && !fini);
  const envoyable = () => change() && !!etat.lire().rep?.peutModifier && !etat.lire().conflit;

  function marquer(): Marques {
    if (marques.at(-1)?.faits !== faits) marques.push({ faits, id: nouvelId() });
    // The first ones are the likeliest to be stored: what was tried without a network came after them
    if (marques.length > LIMITES.envois) marques.splice(LIMITES.envois / 2, 1);
    const [envoi = '', ...incertains] = marques.map(({ id }) => id).reverse();
    return { envoi, incertains };
  }

  /** Clears only what it has put aside itself: the plan may be open twice. Tells whether it is on the device now. */
  function mettreDeCote(): boolean {
    const { p } = etat.lire();
    const aGarder = p && change() ? { contenu: nettoyerContenu(p), base, ...marquer() } : null;
    if (fini !== 'cede' && (aGarder || enReserve))
      enReserve = (reserve?.garder(compte, aGarder) ?? false) && aGarder !== null;
    return enReserve;
  }

  /** Lays what an earlier visit left unsaved over the plan just read; its save then tells of any conflict. */
  function recouvrir({ plan, peutModifier, connecte, stocke }: ReponsePlan) {
    const laisse = attente;
    attente = null;
    if (!laisse) return;
    if (stocke) return laisse.oublier();
    // It waits for the right to come back
    if (!peutModifier) return etat.poser({ sauve: connecte ? 'erreur' : '' });
    const { contenu, envoi, incertains } = laisse;
    // A copy without marks is from before there were any: it names what was sent by its content
    base = !envoi && incertains.includes(empreinte(plan)) ? plan.updated : laisse.base;
    faits++;
    if (envoi) marques = [envoi, ...incertains].map((id) => ({ faits, id })).reverse();
    etat.poser({ p: { ...plan, ...contenu }, sale: true });
    if (mettreDeCote()) laisse.oublier();
  }

  /** Starts the wait for the next turn anew: a save to try again, else a look at what others did. */
  function reglerTour() {
    const utile = !fini && (envoyable() || visible || attente !== null);
    armer('tour', utile && TOUR, () => {
      reglerTour();
      tourner();
    });
  }

  function tourner() {
    if (change()) enregistrer();
    else if (attente) charger();
    else sonder();
  }

  function adopter({ plan, alliancesServeur }: ReponsePlan, champs: Partial<EtatDocument>) {
    base = plan.updated;
    confirmes = faits;
    marques = [];
    epoque++;
    mettreDeCote();
    etat.poser({ p: plan, alliances: alliancesServeur, sale: false, conflit: null, ...champs });
  }

  async function sonder() {
    if (envoi || trace || etat.lire().conflit || !etat.lire().rep) return;
    const demandee = epoque;
    const { rep } = await relire();
    const { p } = etat.lire();
    if (!rep || !p || epoque !== demandee || memeInstant(rep.plan.updated, base)) return;
    const recents = new Set(ordresChanges(p.els, rep.plan.els).map(({ id }) => id));
    adopter(rep, {
      maj: { par: rep.plan.parQui ?? rep.plan.auteur, at: rep.plan.updated },
      ...(recents.size > 0 && { recents }),
    });
    if (recents.size > 0) armer('marque', MARQUE, () => etat.poser({ recents: AUCUN }));
  }

  async function tenterEnvoi(force: boolean): Promise<Partial<EtatDocument>> {
    const ecrase = force ? await relire() : null;
    if (ecrase && !ecrase.rep && !ecrase.supprime) return { sauve: 'erreur' };
    const { p } = etat.lire();
    if (!p || fini) return { sauve: '' };
    const emportes = faits;
    etat.poser({ sale: false });
    const { ok, statut, d } = await ecrire(compte, {
      ...nettoyerContenu(p),
      alliances: p.alliances,
      base,
      force,
      ecrase: ecrase?.rep?.plan.updated,
      ...marquer(),
    });
    const reponse = champs(d);

    // A network's sign-in page answers 200 too: only a stamp says that the plan is stored
    if (ok && texte(reponse.updated)) {
      base = texte(reponse.updated);
      confirmes = emportes;
      marques = marques.filter((marque) => marque.faits > emportes);
      if (Array.isArray(reponse.alliances) && `${reponse.alliances}` !== `${p.alliances}`)
        etat.poser({ p: { ...(etat.lire().p ?? p), alliances: liste(reponse.alliances, nombre) } });
      return { sauve: 'ok', conflit: null };
    }
    if (reponse.raison === 'plan') {
      fini = 'supprime';
      return { sauve: '', introuvable: true };
    }
    const { rep } = etat.lire();
    if (rep && reponse.raison === 'droits') return { sauve: 'erreur', rep: { ...rep, peutModifier: false } };
    return statut === 409 ? { sauve: '', conflit: { par: texte(reponse.par) || '—' } } : { sauve: 'erreur' };
  }

  function enregistrer(force = false): Promise<void> {
    if (envoi || !(force ? change() : envoyable())) return envoi ?? Promise.resolve();
    armer('envoi', false, enregistrer);
    epoque++;
    const avant = faits;
    envoi = tenterEnvoi(force).then((issue) => {
      envoi = null;
      epoque++;
      mettreDeCote();
      // Once a save has failed, "Saving…" is true only of what was changed since
      etat.poser({ ...issue, sale: etat.lire().sale && faits !== avant });
      reglerTour();
      if (!etat.lire().sale) return;
      if (visible) armer('envoi', APRES_UN_CHANGEMENT, enregistrer);
      else enregistrer();
    });
    etat.poser({ sauve: 'envoi' });
    return envoi;
  }

  /** `abandonner` gives up our version of a plan in conflict. Otherwise what isn't saved stays. */
  async function charger(abandonner = false) {
    const [charge, faitsAlors] = [++charges, faits];
    const demandee = ++epoque;
    if (!change()) attente ??= reserve?.reprendre(compte) ?? null;
    etat.poser({ enCharge: true });
    const { statut, rep, supprime } = await relire(attente?.envoi);
    if (charge !== charges) return;
    const issue = { enCharge: false, introuvable: statut === 404, verrou: statut === 403, erreur: !rep };
    if (!rep) {
      if (supprime) oublier();
      reglerTour();
      return etat.poser(issue);
    }

    const { p, conflit, sauve } = etat.lire();
    const { parQui, updated } = rep.plan;
    const renonce = abandonner && conflit && faits === faitsAlors;
    if (!p || (!envoi && (renonce || (!change() && epoque === demandee)))) {
      adopter(rep, {
        ...issue,
        rep,
        maj: parQui ? { par: parQui, at: updated } : null,
        sauve: renonce ? '' : sauve,
      });
      recouvrir(rep);
    } else etat.poser({ ...issue, rep, alliances: rep.alliancesServeur });
    reglerTour();
    if (envoyable()) armer('envoi', APRES_UN_CHANGEMENT, enregistrer);
  }

  /** The plan is gone: nothing else is sent. */
  function oublier() {
    attente?.oublier();
    fini = 'supprime';
    mettreDeCote();
    reglerTour();
  }

  return {
    lire: etat.lire,
    ecouter: etat.ecouter,
    charger,
    nonEnvoye,
    enregistrer,
    oublier,

    /** Reads the plan for whoever is signed in; "" is a guest. */
    ouvrir(suivant: string) {
      compte ||= suivant;
      return charger();
    },

    /** Whose changes it holds; "" while nobody has signed in. */
    compte: () => compte,

    /** Its account has gone. */
    ceder() {
      mettreDeCote();
      fini = 'cede';
      reglerTour();
    },

    titre: () => (etat.lire().p ?? attente?.contenu)?.title.trim() ?? '',

    /** Sends what is waiting. Tells whether the services then hold the plan as it is shown. */
    async aJour(): Promise<boolean> {
      await envoi;
      await enregistrer();
      return faits === confirmes && attente === null;
    },

    modifier(p: PlanBataille) {
      faits++;
      epoque++;
      etat.poser({ p, sale: true });
      armer('envoi', APRES_UN_CHANGEMENT, enregistrer);
      reglerTour();
      // No save will do it until the player has chosen
      if (etat.lire().conflit) mettreDeCote();
    },

    setAlliances: (changer: (alliances: AllianceServeur[]) => AllianceServeur[]) =>
      etat.poser({ alliances: changer(etat.lire().alliances) }),

    /** Reads the server's alliances and the attendance again, and leaves the plan alone. Null when that fails. */
    async relireAlliances(): Promise<AllianceServeur[] | null> {
      const charge = charges;
      const { rep } = await relire();
      const tenue = etat.lire().rep;
      // Asked once the session has ended, the services answer as to a guest: without the players
      if (!rep || !tenue || charge !== charges || rep.connecte !== tenue.connecte) return null;
      etat.poser({ alliances: rep.alliancesServeur, rep: { ...tenue, presences: rep.presences } });
      return rep.alliancesServeur;
    },

    /** No other editor's version comes in under a drawing. */
    tracer(enCours: boolean) {
      if (trace === enCours) return;
      trace = enCours;
      epoque++;
      reglerTour();
    },

    /** Both leaving and coming back send what isn't saved. Others may have gone on while the page was away. */
    montrer(devant: boolean) {
      if (visible === devant) return;
      visible = devant;
      reglerTour();
      if (devant) tourner();
      else enregistrer();
      mettreDeCote();
    },
  };
}

export type DocumentPlan = ReturnType<typeof creerDocument>;
