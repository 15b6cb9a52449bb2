import { condenser, designe } from './condense';
import type { Objet } from './lecture';
import { type Fusion, fusionner as fusionnerVersions } from './perte';
import {
  accorder,
  aUneBase,
  type Cle,
  cliche,
  copier,
  DATE,
  estBase,
  estEnvoye,
  lireBase,
  lireEnvoyes,
  lireRecord,
  loger,
  MAGASIN,
  NOTE,
  noterCedees,
  noterEnvoyes,
  PAR_ENTREES,
  perdrait,
  rebaser,
  reprendre,
  SYNC_KEYS,
  type Textes,
} from './registre';
import { comparerRemises, K_SAISON, type Remise, SANS_REMISE } from './saison';

/** What a season's reset changes, and the record of it, which holds the copies. */
const DE_SAISON: readonly Cle[] = ['df_player_v1', 'df_heirloom_v1', 'df_research_v1', K_SAISON];

const ESSAIS = 5;

/** The account's row of the hosted service. Every call ends, and fails when the service did not do it. */
export type Nuage = {
  lire(): Promise<{ data: unknown; updated_at: string } | null>;
  dater(): Promise<string | null>;
  /** Replaces the row read at `lu` (null: there was none). False when another device changed it since. */
  remplacer(textes: Textes, date: string, lu: string | null): Promise<boolean>;
};

function textesDuNuage(data: unknown): Textes {
  const textes: Textes = {};
  if (!data || typeof data !== 'object') return textes;
  for (const cle of SYNC_KEYS) {
    const valeur = Object.hasOwn(data, cle) ? (data as Record<string, unknown>)[cle] : null;
    if (valeur != null) textes[cle] = typeof valeur === 'string' ? valeur : JSON.stringify(valeur);
  }
  return textes;
}

/**
 * Keeps the device in step with one user's row, until `terminer`. Operations run one after the other, also
 * across windows. At the start and after each return to the app, what the cloud got meanwhile is merged first.
 */
export function synchro(id: string, nuage: Nuage, magasin = MAGASIN, maintenant = Date.now) {
  /** How often the player has come to the app, its start included, and up to which time the cloud was merged. */
  let retours = 1;
  let rattrapes = 0;
  let terminee = false;
  /** How many unsaved texts have given way to the cloud's. */
  let cedes = 0;
  /** When the cloud last answered. */
  let repondu = 0;
  let file: Promise<unknown> = Promise.resolve();

  reprendre(id, magasin);

  const local = (cle: Cle) => magasin.lire(cle) ?? undefined;

  const proprietaire = () => lireRecord<Objet>(magasin, NOTE)?.id;
  // a full store may have refused the note
  const siens = [id, proprietaire()];

  async function demander<T>(reponse: Promise<T>): Promise<T> {
    const recu = await reponse;
    // another window can have ended the session without this one knowing yet
    if (terminee || !siens.includes(proprietaire())) throw new Error('the session has ended');
    repondu = maintenant();
    return recu;
  }

  function enFile<T>(operation: () => Promise<T>): Promise<T> {
    const suite = file.then(() =>
      magasin.seul(async () => {
        if (terminee) throw new Error('the session has ended');
        return operation();
      }),
    );
    file = suite.catch(() => {});
    return suite;
  }

  /** Whether the device's text tells nothing new against one that another device has saved since. */
  const depasse = (cle: Cle) => estBase(magasin, cle, local(cle)) || estEnvoye(magasin, cle, local(cle));

  /** What either side has decided of a season's reset since the last common state. */
  function lireRemise(texte: string | undefined): Remise {
    const ici = local(K_SAISON);
    const avant = texte !== ici && estEnvoye(magasin, K_SAISON, texte) ? texte : lireBase(magasin)[K_SAISON];
    // a device that has never read the account decides nothing for it
    return aUneBase(magasin) ? comparerRemises(avant, ici, texte) : SANS_REMISE;
  }

  /** The text with the changes of both sides; null where one must take the other's place. */
  function meler(cle: Cle, texte: string, garder: boolean, remise: Remise): Fusion | null {
    const ici = local(cle);
    if (ici === undefined || !aUneBase(magasin) || !PAR_ENTREES.includes(cle)) return null;
    const avants = [lireBase(magasin)[cle] || '{}', ...(lireEnvoyes(magasin)[cle] ?? [])];
    // what is condensed is still known by the text that it stands for
    const entiers = avants.map((avant) => [ici, texte].find((entier) => designe(avant, entier)) ?? avant);
    const [communs, mien, sien] = remise.suivre(cle, [entiers, ici, texte]);
    const fusion = fusionnerVersions(communs, mien, sien, garder);
    // the reset itself can take unsaved changes away
    const perdu = mien !== ici && fusion !== null && perdrait(magasin, cle, fusion.texte);
    return fusion && { ...fusion, cede: fusion.cede || perdu, perdu: fusion.perdu || perdu };
  }

  /**
   * Settles each of the cloud's texts with the device's. What both have changed is the cloud's after a return and
   * the device's at a save; a pull leaves the records with changes that were never sent. But whoever follows a
   * season's reset wins, at once. Tells if any was taken.
   */
  function prendre(nuages: Textes, pour: 'retour' | 'sauvegarde' | 'tirer'): boolean {
    const remise = lireRemise(nuages[K_SAISON]);

    function regler(cle: Cle, texte: string, nouveau: boolean): Fusion | null {
      const ici = local(cle);
      const entier = () => ({
        texte,
        cede: !estBase(magasin, cle, ici),
        perdu: perdrait(magasin, cle, texte),
      });
      const { gagnant, recue } = DE_SAISON.includes(cle) ? remise : SANS_REMISE;
      if (!rattrapes && (!ici || ici === '{}')) return entier();
      if (!nouveau && !recue) return null;
      if (pour === 'tirer' && (texte === '' || !(recue || depasse(cle)))) return null;
      const garder = gagnant ? gagnant === 'ici' : pour !== 'retour';
      const prend = gagnant ? !garder : recue || pour === 'retour' || depasse(cle);
      return meler(cle, texte, garder, remise) ?? (prend ? entier() : null);
    }

    let pris = false;
    try {
      for (const cle of SYNC_KEYS) {
        const texte = nuages[cle];
        if (texte === undefined) continue;
        const ici = local(cle);
        const connu = estBase(magasin, cle, texte);
        const partage = !connu && (texte === ici || estEnvoye(magasin, cle, texte));
        if (partage) rebaser(magasin, cle, texte);
        const fusion = texte === ici ? null : regler(cle, texte, !connu && !partage);
        if (!fusion) continue;
        copier(magasin, cle, fusion.texte, texte);
        if (fusion.texte !== ici) pris = true;
        if (fusion.cede) cedes++;
        if (fusion.perdu) noterCedees(id, magasin, [cle]);
      }
    } finally {
      if (pris) magasin.signaler();
    }
    return pris;
  }

  /** Sends the device's texts in place of the row read at `lu`. Null when that row is no longer there. */
  async function envoyer(nuages: Textes, lu: string | null): Promise<Textes | null> {
    const textes = cliche(magasin);
    const inedites = SYNC_KEYS.filter((cle) => textes[cle] !== nuages[cle]);
    // the device's text has won these conflicts, however often the upload must be tried
    for (const cle of inedites) {
      const texte = nuages[cle];
      if (texte !== undefined && !estBase(magasin, cle, texte)) rebaser(magasin, cle, texte);
    }
    const avant = lireEnvoyes(magasin);
    const envoyes = { ...avant };
    for (const cle of inedites) {
      const texte = textes[cle];
      if (texte === undefined) continue;
      const trace = PAR_ENTREES.includes(cle) ? texte : condenser(texte);
      envoyes[cle] = [...new Set([...(avant[cle] ?? []), trace])];
    }
    // without room even for this, the texts are still safer in the cloud
    noterEnvoyes(magasin, envoyes);
    // a row that changes always changes its date
    const ms = maintenant();
    const date = new Date(lu !== null && Date.parse(lu) === ms ? ms + 1 : ms).toISOString();
    if (!(await demander(nuage.remplacer(textes, date, lu)))) {
      noterEnvoyes(magasin, avant);
      return null;
    }
    accorder(magasin, textes, date);
    return textes;
  }

  /** Reads the row, settles it with the device and uploads, again when another device was faster. */
  async function accommoder(regler: (nuages: Textes, lu: string | null) => boolean): Promise<Textes> {
    for (let essai = 0; essai < ESSAIS; essai++) {
      const ligne = await demander(nuage.lire());
      const lu = ligne?.updated_at ?? null;
      const nuages = textesDuNuage(ligne?.data);
      if (regler(nuages, lu)) return cliche(magasin);
      const envoye = await envoyer(nuages, lu);
      if (envoye) return envoye;
    }
    throw new Error('the cloud copy changes too often');
  }

  /** Merges what the cloud got while the device was away. Tells whether there was anything. */
  async function fusionner(): Promise<boolean> {
    const retour = retours;
    let pris = false;
    if (rattrapes === retour) return pris;
    await accommoder((nuages, lu) => {
      pris = prendre(nuages, 'retour') || pris;
      // only an upload bars the way to one that may still be under way
      const envoyes = lireEnvoyes(magasin);
      const egal = SYNC_KEYS.every((cle) => local(cle) === nuages[cle] && !envoyes[cle]);
      if (egal) accorder(magasin, cliche(magasin), lu ?? new Date(maintenant()).toISOString());
      return egal;
    });
    rattrapes = retour;
    return pris;
  }

  /** Takes what is new in the cloud, but for the records with changes that were never sent. */
  async function tirer() {
    const ligne = await demander(nuage.lire());
    const nuages = textesDuNuage(ligne?.data);
    const pris = prendre(nuages, 'tirer');
    const reste = SYNC_KEYS.some(
      (cle) => nuages[cle] && nuages[cle] !== local(cle) && !estBase(magasin, cle, nuages[cle]),
    );
    if (ligne && !reste) loger(magasin, DATE, ligne.updated_at);
    return { pris, nuages };
  }

  return {
    id,
    /** Whether the first merge has succeeded. */
    fusionne: () => rattrapes > 0,
    repondu: () => repondu,
    fusionner: () => enFile(fusionner),

    /**
     * Uploads the device's texts and gives them. Takes the cloud's where this device has nothing new; `cede`
     * tells that an unsaved text gave way.
     */
    enregistrer: () =>
      enFile(async () => {
        const avant = cedes;
        await fusionner();
        const textes = await accommoder((nuages) => {
          // the player may have been away since it began
          prendre(nuages, rattrapes === retours ? 'sauvegarde' : 'retour');
          return false;
        });
        return { textes, cede: cedes > avant };
      }),

    /** Takes the cloud's texts, but for those that the device has not saved. Tells whether there were any. */
    tirer: () =>
      enFile(async () => {
        await fusionner();
        const { nuages } = await tirer();
        return SYNC_KEYS.some((cle) => nuages[cle] && local(cle) === nuages[cle]);
      }),

    /** Takes what another device saved since. Tells whether there was anything. */
    verifier: () =>
      enFile(async () => {
        if (!rattrapes) await fusionner();
        const retour = retours;
        const date = await demander(nuage.dater());
        // an earlier date is another device's too, whose clock runs behind
        const nouveau = date && Date.parse(date) !== Date.parse(magasin.lire(DATE) ?? '');
        if (nouveau) return rattrapes === retours ? (await tirer()).pris : fusionner();
        rattrapes = retour;
        return false;
      }),

    /** The player is back, which counts as a start: what the device shows may be long out of date. */
    revenir() {
      retours++;
    },

    /** Stops, in the middle of whatever runs: from now on the store may hold somebody else's records. */
    terminer() {
      terminee = true;
    },
  };
}

export type Synchro = ReturnType<typeof synchro>;
