import type { ReponseApi } from '@/core/api';
import { liste, nombre, objet, texte } from '@/core/lecture';
import type { AllianceServeur } from './alliances';
import { creerEtat } from './etat';
import type { ContenuPlan, PlanBataille } from './modele';
import { empreinte, nettoyerContenu, ordresChanges } from './nettoyage';
import { lireReponsePlan, type ReponsePlan } from './reponse';

export type CorpsPlan = ContenuPlan & {
  alliances: number[];
  base: string | null;
  force: boolean;
  /** The stamp of the version that a forced save overwrites. */
  ecrase?: string;
};

/** Changes that the services aren't known to hold, with all that their saving must remember. */
export type Attente = { contenu: ContenuPlan; base: string | null; incertains: string[] };

/** Where they outlive the app. Null clears it. */
export type Reserve = { reprendre(): Attente | null; garder(attente: Attente | null): void };

/** The calls never fail: one without an answer has the status 0. */
type Moyens = {
  lire(signal: AbortSignal): Promise<ReponseApi>;
  ecrire(corps: CorpsPlan, signal: AbortSignal): Promise<ReponseApi>;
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
const PATIENCE = 20_000;
const MARQUE = 20_000;

const AUCUN: ReadonlySet<string> = new Set();
const SANS_REPONSE: ReponseApi = { ok: false, statut: 0, d: null };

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
  /** The stamp of the stored version that ours was made from. */
  let base: string | null = null;
  /** Changes are counted, and so are those that the services are known to hold. */
  let faits = 0;
  let confirmes = 0;
  /** What was sent since `base` without an answer: it may be stored, now or later. */
  const incertains = new Set<string>();
  /** Rises with whatever makes a read under way too old to replace the plan. */
  let epoque = 0;
  let charges = 0;
  let envoi: Promise<void> | null = null;
  /** What the save under way carries. */
  let enRoute: ContenuPlan | null = null;
  let [visible, trace, supprime, enReserve] = [false, false, false, false];

  const minuteurs = new Map<string, () => void>();
  function armer(nom: 'envoi' | 'tour' | 'marque', ms: number | false, action: () => void) {
    minuteurs.get(nom)?.();
    if (ms === false) minuteurs.delete(nom);
    else minuteurs.set(nom, differer(action, ms));
  }

  /** A request that hangs would hold back every later save. */
  function borner(appeler: (signal: AbortSignal) => Promise<ReponseApi>) {
    const abandon = new AbortController();
    return new Promise<ReponseApi>((fini) => {
      const annuler = differer(() => {
        fini(SANS_REPONSE);
        abandon.abort();
      }, PATIENCE);
      appeler(abandon.signal).then(fini).finally(annuler);
    });
  }

  async function relire() {
    const { ok, statut, d } = await borner(lire);
    return { statut, rep: ok ? lireReponsePlan(d) : null };
  }

  const nonEnvoye = () => faits !== confirmes && !supprime;
  const envoyable = () => nonEnvoye() && !!etat.lire().rep?.peutModifier && !etat.lire().conflit;

  /** Clears only what it has put aside itself: the plan may be open twice. */
  function mettreDeCote() {
    const { p } = etat.lire();
    const attente = p &&
      nonEnvoye() && {
        contenu: nettoyerContenu(p),
        base,
        incertains: [...incertains, ...(enRoute ? [empreinte(enRoute)] : [])],
      };
    if (attente || enReserve) reserve?.garder(attente || null);
    enReserve = !!attente;
  }

  /** Lays what an earlier visit left unsaved over the plan just read; its save then tells of any conflict. */
  function reprendre(plan: PlanBataille) {
    const attente = reserve?.reprendre();
    if (!attente) return;
    enReserve = true;
    if (empreinte(attente.contenu) === empreinte(plan)) return mettreDeCote();
    base = attente.base;
    for (const incertain of attente.incertains) incertains.add(incertain);
    faits++;
    etat.poser({ p: { ...plan, ...attente.contenu }, sale: true });
  }

  /** Starts the wait for the next turn anew: a save to try again, else a look at what others did. */
  function reglerTour() {
    const utile = !supprime && (envoyable() || visible);
    armer('tour', utile && TOUR, () => {
      reglerTour();
      if (nonEnvoye()) enregistrer();
      else sonder();
    });
  }

  function adopter({ plan, alliancesServeur }: ReponsePlan, champs: Partial<EtatDocument>) {
    base = plan.updated;
    confirmes = faits;
    incertains.clear();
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

  /** Takes over the stamp of a save of ours that was stored without our knowing. Null when it can't be told. */
  async function reconnaitre(): Promise<boolean | null> {
    const { statut, rep } = await relire();
    if (!rep) return statut === 404 ? false : null;
    if (memeInstant(rep.plan.updated, base) || !incertains.has(empreinte(rep.plan))) return false;
    base = rep.plan.updated;
    incertains.clear();
    return true;
  }

  async function tenterEnvoi(force: boolean, presse: boolean): Promise<Partial<EtatDocument>> {
    if (incertains.size > 0 && !force && !presse && (await reconnaitre()) === null)
      return { sauve: 'erreur' };
    const ecrase = force ? await relire() : null;
    if (ecrase && !ecrase.rep && ecrase.statut !== 404) return { sauve: 'erreur' };
    const { p } = etat.lire();
    if (!p || supprime) return { sauve: '' };
    const emportes = faits;
    const contenu = nettoyerContenu(p);
    etat.poser({ sale: false });
    const corps = { ...contenu, alliances: p.alliances, base, force, ecrase: ecrase?.rep?.plan.updated };
    enRoute = contenu;
    const { ok, statut, d } = await borner((signal) => ecrire(corps, signal));
    enRoute = null;
    const reponse = objet(d) ? d : {};

    // A network's sign-in page answers 200 too: only a stamp says that the plan is stored
    if (ok && texte(reponse.updated)) {
      base = texte(reponse.updated);
      confirmes = emportes;
      incertains.clear();
      if (Array.isArray(reponse.alliances) && `${reponse.alliances}` !== `${p.alliances}`)
        etat.poser({ p: { ...(etat.lire().p ?? p), alliances: liste(reponse.alliances, nombre) } });
      return { sauve: 'ok', conflit: null };
    }
    if (reponse.raison === 'plan') {
      supprime = true;
      return { sauve: '', introuvable: true };
    }
    const { rep } = etat.lire();
    if (rep && reponse.raison === 'droits') return { sauve: 'erreur', rep: { ...rep, peutModifier: false } };
    if (statut !== 409) {
      if (statut < 400 || statut >= 500) incertains.add(empreinte(contenu));
      return { sauve: 'erreur' };
    }
    // The other editor may be an earlier save of ours that has arrived only now
    const notre = incertains.size > 0 && (await reconnaitre());
    if (notre) return tenterEnvoi(force, presse);
    return notre === null ? { sauve: 'erreur' } : { sauve: '', conflit: { par: texte(reponse.par) || '—' } };
  }

  /** `presse` sends without reading first: a page that is being left may not live to see two answers. */
  function enregistrer({ force = false, presse = false } = {}): Promise<void> {
    if (envoi || !(force ? nonEnvoye() : envoyable())) return envoi ?? Promise.resolve();
    armer('envoi', false, enregistrer);
    epoque++;
    const avant = faits;
    envoi = tenterEnvoi(force, presse).then((issue) => {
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
    etat.poser({ enCharge: true });
    const { statut, rep } = await relire();
    if (charge !== charges) return;
    const issue = { enCharge: false, introuvable: statut === 404, verrou: statut === 403, erreur: !rep };
    if (!rep) return etat.poser(issue);

    const { p, conflit, sauve } = etat.lire();
    const { parQui, updated } = rep.plan;
    const renonce = abandonner && conflit && faits === faitsAlors;
    if (!p || (!envoi && (renonce || (!nonEnvoye() && epoque === demandee)))) {
      adopter(rep, {
        ...issue,
        rep,
        maj: parQui ? { par: parQui, at: updated } : null,
        sauve: renonce ? '' : sauve,
      });
      if (rep.peutModifier) reprendre(rep.plan);
    } else etat.poser({ ...issue, rep, alliances: rep.alliancesServeur });
    reglerTour();
    if (envoyable()) armer('envoi', APRES_UN_CHANGEMENT, enregistrer);
  }

  return {
    lire: etat.lire,
    ecouter: etat.ecouter,
    charger,
    nonEnvoye,
    enregistrer: (force = false) => enregistrer({ force }),

    /** Sends what is waiting. Tells whether the services then hold the plan as it is shown. */
    async aJour(): Promise<boolean> {
      await envoi;
      await enregistrer();
      return !nonEnvoye();
    },

    modifier(p: PlanBataille) {
      faits++;
      epoque++;
      etat.poser({ p, sale: true });
      armer('envoi', APRES_UN_CHANGEMENT, enregistrer);
      reglerTour();
    },

    setAlliances: (changer: (alliances: AllianceServeur[]) => AllianceServeur[]) =>
      etat.poser({ alliances: changer(etat.lire().alliances) }),

    /** Reads the server's alliances and the attendance again, and leaves the plan alone. Null when that fails. */
    async relireAlliances(): Promise<AllianceServeur[] | null> {
      const charge = charges;
      const { rep } = await relire();
      const tenue = etat.lire().rep;
      // Asked while the token couldn't be renewed, the services answer as to a guest: without the players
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

    /** Both leaving and coming back send what isn't saved. */
    montrer(devant: boolean) {
      if (visible === devant) return;
      visible = devant;
      reglerTour();
      enregistrer({ presse: !devant });
      mettreDeCote();
    },

    /** The plan is gone: nothing else is sent. */
    oublier() {
      supprime = true;
      mettreDeCote();
      reglerTour();
    },
  };
}

export type DocumentPlan = ReturnType<typeof creerDocument>;
