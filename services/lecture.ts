import type { IncomingMessage } from 'node:http';
import { type Demande, Refus, refus, type Services } from './echange';
import { porteur } from './hosted/auth/jetons';
import { adresseDe } from './provenance';

/** What anybody may send, wherever to. A player's whole record takes about a tenth of it. */
const TAILLE_COMMUNE = 128 * 1024;
/** The larger bodies that one account may be sending at once: each takes its size several times over. */
const GRANDS_MAX = 3;

/** Some thousand levels overflow a stack: the database's, which then never answers again, or our own. */
const PROFONDEUR_MAXIMALE = 64;
const VALEURS_MAXIMALES = 200_000;
/** Of a form; ours have some ten. The parser's time grows with their square. */
const CHAMPS_MAX = 50;
const FRONTIERE = /^multipart\/form-data;.*?boundary="?([^";\s]+)/i;

const malformee = (raison: string) => new Refus(refus(400, raison));
const tropGrande = (raison: string) => new Refus(refus(413, raison));

/**
 * Reads a request whole, and who makes it. No endpoint sees a text or a nesting that the database can't bear.
 * `tailleDe` tells how large a body its route takes from an account, where that is more than the common size.
 */
export async function lireDemande(
  requete: IncomingMessage,
  { origine, identifier }: Services,
  tailleDe: (methode: string, chemin: string) => number | undefined,
  relais = 0,
): Promise<Demande> {
  const { headers: entetes } = requete;
  // Node leaves the body out of the answer to a HEAD request by itself
  const methode = requete.method === 'HEAD' ? 'GET' : (requete.method ?? 'GET');
  const url = lireAdresse(origine, requete.url ?? '');
  const utilisateur = await identifier(porteur(entetes.authorization));
  const annoncee = Number(entetes['content-length'] ?? Infinity);
  const permise = utilisateur && annoncee > TAILLE_COMMUNE && tailleDe(methode, url.pathname);
  const brut = await (permise
    ? lireGrandCorps(requete, permise, utilisateur.sub)
    : lireCorps(requete, TAILLE_COMMUNE));
  return {
    methode,
    url,
    params: {},
    entetes,
    adresse: adresseDe(requete, relais),
    brut,
    corps: /^multipart\//i.test(entetes['content-type'] ?? '') ? undefined : lireJson(brut.toString()),
    utilisateur,
  };
}

/** The fields and files of a form, be it a page's or a multipart one. */
export async function lireFormulaire({ brut, entetes }: Demande): Promise<FormData> {
  const [, frontiere] = FRONTIERE.exec(entetes['content-type'] ?? '') ?? [];
  if (compter(brut, frontiere ? `--${frontiere}` : '&', CHAMPS_MAX) === CHAMPS_MAX)
    throw tropGrande('The form holds too many fields');
  // Not the header as it came: the parser might find another boundary there than the one that was counted
  const type = frontiere
    ? `multipart/form-data; boundary="${frontiere}"`
    : 'application/x-www-form-urlencoded';
  const reponse = new Response(brut as Uint8Array<ArrayBuffer>, { headers: { 'content-type': type } });
  const lu: unknown = await reponse.formData().catch(() => null);
  if (!(lu instanceof FormData)) throw malformee('The form is malformed');
  lu.forEach((valeur, nom) => {
    verifierTexte(nom);
    verifierTexte(typeof valeur === 'string' ? valeur : valeur.name);
  });
  return lu;
}

/** How many times a text stands in a body, up to a limit. */
function compter(brut: Buffer, texte: string, limite: number) {
  let fois = 0;
  for (let i = brut.indexOf(texte); i >= 0 && fois < limite; i = brut.indexOf(texte, i + 1)) fois++;
  return fois;
}

async function lireCorps(requete: IncomingMessage, limite: number) {
  const morceaux: Buffer[] = [];
  const annoncee = Number(requete.headers['content-length'] ?? 0);
  let taille = 0;
  if (annoncee <= limite)
    // Destroyed halfway, a request takes its connection along
    for await (const morceau of requete.iterator({ destroyOnReturn: false })) {
      taille += morceau.length;
      if (taille > limite) break;
      morceaux.push(morceau);
    }
  if (Math.max(annoncee, taille) <= limite) return Buffer.concat(morceaux);
  // What is still to come passes by, or its sender never sees the refusal
  requete.resume();
  throw tropGrande('The request is too large');
}

/** Whose large bodies are under way: an account stands here once for each. */
const expediteurs: string[] = [];

async function lireGrandCorps(requete: IncomingMessage, limite: number, compte: string) {
  if (expediteurs.filter((autre) => autre === compte).length >= GRANDS_MAX)
    throw new Refus(refus(429, 'Too many large requests at once'));
  expediteurs.push(compte);
  try {
    return await lireCorps(requete, limite);
  } finally {
    expediteurs.splice(expediteurs.indexOf(compte), 1);
  }
}

function lireAdresse(origine: string, chemin: string) {
  const url = chemin.startsWith('/') && !chemin.includes('%00') ? URL.parse(origine + chemin) : null;
  if (!url) throw malformee('The address is malformed');
  // The database may read a filter as JSON. Closing brackets don't count: they could stand in a text
  for (const valeur of url.searchParams.values())
    if (valeur.split(/[[{]/).length - 1 > PROFONDEUR_MAXIMALE)
      throw malformee('The address is nested too deeply');
  return url;
}

/** A JSON text from outside; undefined when it isn't one. */
export function lireJson(texte: string): unknown {
  verifierForme(texte);
  let lu: unknown;
  try {
    lu = JSON.parse(texte);
  } catch {
    return undefined;
  }
  verifierTextes(lu);
  return lu;
}

// Before the parser, which spends seconds on millions of brackets while nobody else is answered
function verifierForme(json: string) {
  let profondeur = 0;
  let valeurs = 0;
  let dansUnTexte = false;
  for (let i = 0; i < json.length; i++) {
    const signe = json[i];
    if (signe === '\\') i++;
    else if (signe === '"') dansUnTexte = !dansUnTexte;
    else if (dansUnTexte) continue;
    else if (signe === ',') valeurs++;
    else if (signe === ']' || signe === '}') profondeur--;
    else if (signe === '[' || signe === '{') {
      valeurs++;
      if (++profondeur > PROFONDEUR_MAXIMALE) throw malformee('The request is nested too deeply');
    }
  }
  if (valeurs > VALEURS_MAXIMALES) throw tropGrande('The request holds too many values');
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
