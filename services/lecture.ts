import { IncomingMessage } from 'node:http';
import { attendreAvant, type Compte, entrer, TAILLE_COMMUNE } from './affluence';
import { type Demande, Refus, refus, type Services } from './echange';
import { porteur } from './hosted/auth/jetons';
import { creerEnCours } from './tours';

/** Only a form is larger: its files are handed on as they are. */
const TAILLE_JSON = 9e6;
/** The larger bodies that one account may be sending at once: each takes its size several times over. */
const GRANDS_MAX = 3;

/** Some thousand levels overflow a stack: the database's, which then never answers again, or our own. */
const PROFONDEUR_MAXIMALE = 64;
/** In bytes, what a value may take once it is read. */
const POIDS_VALEUR = 60;
/** An object or a list: `{"34":1}` becomes one of 35 places. */
const POIDS_OBJET = 350;
/** The name of a value: 86 numbers as names may become a list of 2,303 places. */
const POIDS_NOM = 160;
/** Of a whole request. The new grades, duties and specialities of an alliance's 600 members fit in. */
const POIDS_MAXIMAL = 2.2e6;
/** How many times its text an ordinary body weighs at most. */
const ORDINAIRE = 7;
/** In bytes, a form without files: ours have a few hundred. */
const TAILLE_PAGE = 16e3;
/** Of a form; ours have some ten. The parser's time grows with their square. */
const CHAMPS_MAX = 50;
/** Of an address. A table is asked for with a filter a column at most. */
const PARAMETRES_MAX = 100;
/** In signs. Only a table is asked for with hundreds of ids; once read, an address takes six times its text. */
const ADRESSE_MAXIMALE = 4000;
const [CROCHET, ACCOLADE, VIRGULE] = Buffer.from('[{,');
/** Only the signs of its standard: the parser reads some others differently, and might find another boundary. */
const FRONTIERE = /^multipart\/form-data;.*?boundary="?([\w'()+,./:=?-]+)/i;
/** Its standard allows 70 signs after the dashes: with thousands, the parser takes minutes. */
const FRONTIERE_MAXIMALE = 72;
/** From a field's boundary to its value, in bytes: the parser spends seconds on a name of many millions. */
const TETE_MAXIMALE = 4096;

const malformee = (raison: string) => new Refus(refus(400, raison));
const tropGrande = (raison: string) => new Refus(refus(413, raison));

/** How many pieces a body may come in, and in bytes how large they are on average beyond those. */
const MORCEAUX_LIBRES = 100;
const MORCEAU_MOYEN = 256;
/** In bytes, what a piece takes beside its content. */
const POIDS_MORCEAU = 500;

/** A request on its way, until its body has come whole and its answer has left. */
export type Passage = {
  /** The caller's, past a deployment's proxies. */
  adresse: string;
  /** Tells of the end. */
  depart: AbortSignal;
} & Pick<Compte, 'compter' | 'patienter' | 'completer' | 'chasser'>;

/** A request that ends with its connection when it comes byte by byte: each piece takes as long as a thousand bytes. */
export class Requete extends IncomingMessage {
  #morceaux = 0;
  #octets = 0;
  #attend = false;
  passage?: Passage;

  override push(morceau: Buffer | null) {
    this.#morceaux++;
    this.#octets += morceau?.length ?? 0;
    if (morceau) this.passage?.compter(POIDS_MORCEAU + morceau.length);
    else {
      // Headers may follow a body too: nobody reads them, and they weigh nothing
      this.rawTrailers = [];
      this.passage?.completer();
    }
    if (this.#morceaux > MORCEAUX_LIBRES + this.#octets / MORCEAU_MOYEN) {
      this.socket.destroy();
      this.passage?.chasser();
    } else super.push(morceau);
    // What follows waits until it is asked for
    return false;
  }

  // A few hundred fast senders would leave nobody else a turn, also where what they send is only dropped
  override _read(taille: number) {
    const lire = () => super._read(taille);
    if (this.#octets === 0 || !this.passage) lire();
    // Each piece of what has come at once asks for more
    else if (!this.#attend) this.#attendre(this.passage).then(lire, () => {});
  }

  async #attendre(passage: Passage) {
    this.#attend = true;
    await entrer(passage);
    await passage.patienter();
    this.#attend = false;
  }
}

/** A request that has arrived whole, and is still to be read. */
export type Recue = Pick<Demande, 'methode' | 'url' | 'entetes' | 'adresse' | 'utilisateur' | 'brut'> & {
  /** Who pays for what it takes: an account, or a guest's address. */
  qui: string;
};

/** Receives a request, and learns who makes it. `tailleDe` tells how large a body its route takes from an account. */
export async function recevoir(
  requete: IncomingMessage,
  { origine, identifier }: Services,
  tailleDe: (methode: string, chemin: string) => number | undefined,
  passage: Passage,
): Promise<Recue> {
  const { adresse } = passage;
  const { headers: entetes } = requete;
  // Node leaves the body out of the answer to a HEAD request by itself
  const methode = requete.method === 'HEAD' ? 'GET' : (requete.method ?? 'GET');
  const url = lireAdresse(origine, requete.url ?? '');
  const jeton = porteur(entetes.authorization);
  const utilisateur = jeton ? await attendreAvant(passage, () => identifier(jeton)) : null;
  const qui = utilisateur?.sub ?? adresse;
  const annoncee = Number(entetes['content-length'] ?? Infinity);
  const permise = utilisateur && annoncee > TAILLE_COMMUNE && tailleDe(methode, url.pathname);
  const brut = await (permise
    ? recevoirGrandCorps(
        requete,
        permise > TAILLE_JSON && !estEnParties(entetes) ? TAILLE_COMMUNE : permise,
        qui,
      )
    : recevoirCorps(requete, TAILLE_COMMUNE));
  const recue = { methode, url, entetes, adresse, utilisateur, qui, brut };
  // What comes with a GET means nothing, and would be kept for as long as a picture waits to be drawn
  return methode === 'GET' ? { ...recue, brut: Buffer.alloc(0) } : recue;
}

const estEnParties = (entetes: Demande['entetes']) => /^multipart\//i.test(entetes['content-type'] ?? '');

/**
 * In bytes, how much of its caller's share a request takes. What was read stays until the work for it ends, also once its caller
 * has been cut off, and small objects weigh fifty times their text.
 */
export function encombrement(brut: Buffer) {
  // A larger one has a place of its own
  if (brut.length > TAILLE_COMMUNE) return brut.length;
  let poids = 0;
  // By index, as this comes before the caller's turn: a tenth of the time
  for (let i = 0; i < brut.length; i++)
    if (brut[i] === CROCHET || brut[i] === ACCOLADE) poids += POIDS_OBJET;
    else if (brut[i] === VIRGULE) poids += POIDS_VALEUR + POIDS_NOM;
  // A whole number: sums of others would leave a queue with a trifle for ever
  return Math.max(brut.length, Math.ceil(Math.min(poids, POIDS_MAXIMAL) / ORDINAIRE));
}

/** Reads a request. No endpoint sees a text or a nesting that the database can't bear. */
export function lireDemande(
  { methode, url, entetes, adresse, utilisateur, brut }: Recue,
  compter: Passage['compter'] = () => {},
): Demande {
  const corps = estEnParties(entetes) ? undefined : lireJson(brut.toString(), compter);
  return { methode, url, params: {}, entetes, adresse, brut, corps, utilisateur };
}

/** The fields and files of a form, be it a page's or a multipart one. */
export async function lireFormulaire({ brut, entetes }: Demande): Promise<FormData> {
  const [, frontiere] = FRONTIERE.exec(entetes['content-type'] ?? '') ?? [];
  // In a page's own form each plus sign takes the parser 32 bytes
  if (!frontiere && brut.length > TAILLE_PAGE) throw tropGrande('The form is too large');
  const marque = frontiere ? `--${frontiere}` : '&';
  const debuts = marque.length > FRONTIERE_MAXIMALE ? [] : positions(brut, marque, CHAMPS_MAX);
  if (debuts.length === CHAMPS_MAX) throw tropGrande('The form holds too many fields');
  const lisible = debuts.every((debut) => {
    const tete = brut.subarray(debut + marque.length, debut + TETE_MAXIMALE);
    return tete.includes('\r\n\r\n') || tete.indexOf('--') === 0;
  });
  if (frontiere && !(lisible && debuts.length > 0)) throw malformee('The form is malformed');
  // Not the header as it came: the parser might find another boundary there than the one that was counted
  const type = frontiere
    ? `multipart/form-data; boundary="${frontiere}"`
    : 'application/x-www-form-urlencoded';
  const reponse = new Response(brut as Uint8Array<ArrayBuffer>, { headers: { 'content-type': type } });
  const lu: unknown = await reponse.formData().catch(() => null);
  if (!(lu instanceof FormData)) throw malformee('The form is malformed');
  let longueur = 0;
  lu.forEach((valeur, nom) => {
    const texte = typeof valeur === 'string' ? valeur : valeur.name;
    longueur += nom.length + texte.length;
    // Only files are large: merely to trim a text of 30 MB takes 36 ms
    if (longueur > TAILLE_COMMUNE) throw tropGrande('The texts of the form are too long');
    verifierTexte(nom);
    verifierTexte(texte);
  });
  return lu;
}

/** Where a text stands in a body, up to so many times. */
function positions(brut: Buffer, texte: string, limite: number) {
  const trouvees: number[] = [];
  for (let i = brut.indexOf(texte); i >= 0 && trouvees.length < limite; i = brut.indexOf(texte, i + 1))
    trouvees.push(i);
  return trouvees;
}

async function recevoirCorps(requete: IncomingMessage, limite: number) {
  const annoncee = Number(requete.headers['content-length'] ?? 0);
  const morceaux: Buffer[] = [];
  let octets = 0;
  if (annoncee <= limite)
    // Destroyed halfway, a request takes its connection along
    for await (const morceau of requete.iterator({ destroyOnReturn: false })) {
      octets += morceau.length;
      if (octets > limite) break;
      morceaux.push(morceau);
    }
  if (Math.max(annoncee, octets) <= limite) return Buffer.concat(morceaux);
  // What is still to come passes by, or its sender never sees the refusal
  requete.resume();
  throw tropGrande('The request is too large');
}

const grandsCorps = creerEnCours();

async function recevoirGrandCorps(requete: IncomingMessage, limite: number, compte: string) {
  if (grandsCorps.nombre(compte) >= GRANDS_MAX)
    throw new Refus(refus(429, 'Too many large requests at once'));
  return grandsCorps.pendant(compte, () => recevoirCorps(requete, limite));
}

function lireAdresse(origine: string, chemin: string) {
  // Each parameter takes a hundred times its text, and time at every look
  if (chemin.split('&', PARAMETRES_MAX + 1).length > PARAMETRES_MAX)
    throw malformee('The address holds too many parameters');
  if (chemin.length > ADRESSE_MAXIMALE && !chemin.startsWith('/rest/'))
    throw malformee('The address is too long');
  const url = chemin.startsWith('/') && !chemin.includes('%00') ? URL.parse(origine + chemin) : null;
  if (!url) throw malformee('The address is malformed');
  // The database may read a filter as JSON. Closing brackets don't count: they could stand in a text. Names are read along
  // with values, because until then each plus sign in one takes 32 bytes
  for (const mot of [...url.searchParams].flat())
    if (mot.split(/[[{]/).length - 1 > PROFONDEUR_MAXIMALE)
      throw malformee('The address is nested too deeply');
  return url;
}

/** A JSON text from outside; undefined when it isn't one. */
export function lireJson(texte: string, compter: Passage['compter'] = () => {}): unknown {
  compter(verifierForme(texte));
  let lu: unknown;
  try {
    lu = JSON.parse(texte);
  } catch {
    return undefined;
  }
  verifierTextes(lu);
  return lu;
}

// Before the parser, which spends seconds on millions of brackets while nobody else is answered. Gives their weight
function verifierForme(json: string) {
  let profondeur = 0;
  let poids = 0;
  let dansUnTexte = false;
  for (let i = 0; i < json.length; i++) {
    const signe = json[i];
    if (signe === '\\') i++;
    else if (signe === '"') dansUnTexte = !dansUnTexte;
    else if (dansUnTexte) continue;
    else if (signe === ',') poids += POIDS_VALEUR;
    else if (signe === ':') poids += POIDS_NOM;
    else if (signe === ']' || signe === '}') profondeur--;
    else if (signe === '[' || signe === '{') {
      poids += POIDS_OBJET;
      if (++profondeur > PROFONDEUR_MAXIMALE) throw malformee('The request is nested too deeply');
    }
  }
  if (poids > POIDS_MAXIMAL) throw tropGrande('The request holds too many values');
  return poids;
}

// JSON.parse can hand over each value too, but takes a hundred times as long then
function verifierTextes(valeur: unknown) {
  if (typeof valeur === 'string') verifierTexte(valeur);
  else if (Array.isArray(valeur)) valeur.forEach(verifierTextes);
  else if (valeur !== null && typeof valeur === 'object')
    for (const [cle, contenu] of Object.entries(valeur)) {
      verifierTexte(cle);
      verifierTextes(contenu);
    }
}

function verifierTexte(texte: string) {
  if (texte.includes('\0') || !texte.isWellFormed()) throw malformee('A text holds NUL or half a character');
}
