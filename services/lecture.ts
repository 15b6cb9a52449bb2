import type { IncomingMessage } from 'node:http';
import { type Demande, Refus, refus, type Services } from './echange';
import { porteur } from './hosted/auth/jetons';
import { adresseDe } from './provenance';

const TAILLE_MAXIMALE = 16 * 1024 * 1024;
/** A form may carry a plan's three pictures. */
const TAILLE_AVEC_FICHIERS = 32 * 1024 * 1024;

/** Some thousand levels overflow a stack: the database's, which then never answers again, or our own. */
const PROFONDEUR_MAXIMALE = 64;
const VALEURS_MAXIMALES = 200_000;

const malformee = (raison: string) => new Refus(refus(400, raison));

/** Reads a request whole, and who makes it. No endpoint sees a text or a nesting that the database can't bear. */
export async function lireDemande(
  requete: IncomingMessage,
  { origine, identifier }: Services,
  relais = 0,
): Promise<Demande> {
  const fichiers = /^multipart\//i.test(requete.headers['content-type'] ?? '');
  const brut = await lireCorps(requete, fichiers ? TAILLE_AVEC_FICHIERS : TAILLE_MAXIMALE);
  return {
    // Node leaves the body out of the answer to a HEAD request by itself
    methode: requete.method === 'HEAD' ? 'GET' : (requete.method ?? 'GET'),
    url: lireAdresse(origine, requete.url ?? ''),
    params: {},
    entetes: requete.headers,
    adresse: adresseDe(requete, relais),
    brut,
    corps: fichiers ? undefined : lireJson(brut.toString()),
    utilisateur: await identifier(porteur(requete.headers.authorization)),
  };
}

/** The fields and files of a form, be it a page's or a multipart one. */
export async function lireFormulaire({ brut, entetes }: Demande): Promise<FormData> {
  const headers = { 'content-type': entetes['content-type'] ?? '' };
  const lu: unknown = await new Response(new Uint8Array(brut), { headers }).formData().catch(() => null);
  if (!(lu instanceof FormData)) throw malformee('The form is malformed');
  lu.forEach((valeur, nom) => {
    verifierTexte(nom);
    verifierTexte(typeof valeur === 'string' ? valeur : valeur.name);
  });
  return lu;
}

async function lireCorps(requete: IncomingMessage, limite: number) {
  const morceaux: Buffer[] = [];
  let taille = 0;
  // A body that is too large is read to its end all the same, or its sender never sees the refusal
  for await (const morceau of requete) {
    taille += morceau.length;
    if (taille <= limite) morceaux.push(morceau);
  }
  if (taille > limite) throw new Refus(refus(413, 'The request is too large'));
  return Buffer.concat(morceaux);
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
  try {
    return JSON.parse(texte, (cle, valeur) => {
      verifierTexte(cle);
      if (typeof valeur === 'string') verifierTexte(valeur);
      return valeur;
    });
  } catch (erreur) {
    if (erreur instanceof Refus) throw erreur;
    return undefined;
  }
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
  if (valeurs > VALEURS_MAXIMALES) throw new Refus(refus(413, 'The request holds too many values'));
}

function verifierTexte(texte: string) {
  if (texte.includes('\0') || !texte.isWellFormed()) throw malformee('A text holds NUL or half a character');
}
