import { json, Refus } from '../../echange';
import type { Table } from './catalogue';

/** Refuses a request in the form that the client library reads. */
export const refuser = (statut: number, code: string, message: string): never => {
  throw new Refus(json({ code, message, details: null, hint: null }, statut));
};

/** A statement under construction: texts from outside only ever become its parameters. */
export type Enonce = { parametres: string[]; parametre: (valeur: string) => string };

export function creerEnonce(): Enonce {
  const parametres: string[] = [];
  return { parametres, parametre: (valeur) => `$${parametres.push(valeur)}::text` };
}

export const nom = (identifiant: string) => `"${identifiant.replaceAll('"', '""')}"`;

/** A column that the table has, quoted. */
export function colonne(table: Table, demandee: string) {
  if (!Object.hasOwn(table.colonnes, demandee)) refuser(400, '42703', `column ${demandee} does not exist`);
  return nom(demandee);
}

/** As the app and the database write them. */
const MOMENT = /^\d+-\d+-\d+([T ][\d:.]+)?(Z|[+-][\d:]+)?$/;

const estMoment = ({ colonnes }: Table, cle: string) => /^(date|time)/.test(colonnes[cle] ?? '');

/** Refuses a moment that names its time zone: the database keeps 23 kB of each that it has ever read. */
export function verifierMoment(table: Table, cle: string, valeur: unknown) {
  if (valeur !== null && estMoment(table, cle) && !(typeof valeur === 'string' && MOMENT.test(valeur)))
    refuser(400, '22007', `${cle} must be a moment in the form of ISO 8601`);
}

/**
 * One whose values are all read, to order them or to look for several. Texts would take seconds, with what a forum gathers
 * in a day; where they are to equal a single one, their lengths tell first.
 */
function colonneCourte(table: Table, demandee: string) {
  if (table.colonnes[demandee] === 'text')
    refuser(400, 'PGRST100', `The texts of ${demandee} can't be asked for in this way`);
  return colonne(table, demandee);
}

/** Some rows hold megabytes: read sixty times for one request, they would keep everybody waiting. */
export function uneFois(noms: string[], lire = (nom: string) => nom) {
  if (new Set(noms.map(lire)).size < noms.length)
    refuser(400, 'PGRST100', 'The request names something twice');
  return noms;
}

const OPERATEURS = new Map([
  ['eq', '='],
  ['neq', '<>'],
  ['gt', '>'],
  ['gte', '>='],
  ['lt', '<'],
  ['lte', '<='],
]);
const CONSTANTES = new Set(['null', 'true', 'false']);

// The members of "(1,2,"a, b")"
const membres = (liste: string) =>
  [...liste.slice(1, -1).matchAll(/"((?:[^"\\]|\\.)*)"|[^,]+/g)].map(
    ([brut, cite]) => cite?.replace(/\\(.)/g, '$1') ?? brut,
  );

const RESERVES = new Set(['select', 'order', 'limit', 'offset', 'on_conflict', 'columns']);

/** The condition that a request's filters make, or the empty text. */
export function condition(table: Table, criteres: URLSearchParams, enonce: Enonce) {
  const filtres = [...criteres].filter(([cle]) => !RESERVES.has(cle));
  // A range needs two of a column, each with its own operator
  uneFois(filtres.map(([cle, critere]) => `${cle}.${critere.split('.', 1)}`));
  const conditions = filtres.map(([cle, critere]) => {
    const type = table.colonnes[cle];
    const [, non = '', operateur = '', valeur = ''] = /^(not\.)?(\w+)\.(.*)$/s.exec(critere) ?? [];
    const gauche = `t.${(/^([gl]t|in)/.test(operateur) ? colonneCourte : colonne)(table, cle)}`;
    const valeurTypee = (texte: string) => {
      verifierMoment(table, cle, texte);
      return `${enonce.parametre(texte)}::${type}`;
    };
    const signe = OPERATEURS.get(operateur);
    let test = '';
    if (signe) test = `${gauche} ${signe} ${valeurTypee(valeur)}`;
    else if (operateur === 'is' && CONSTANTES.has(valeur)) test = `${gauche} is ${valeur}`;
    // The database would read each moment of the list anew for each row
    else if (operateur === 'in' && !estMoment(table, cle))
      test = `${gauche} = any (array[${membres(valeur).map(valeurTypee)}]::${type}[])`;
    else refuser(400, 'PGRST100', `The filter "${critere}" is not supported`);
    return non ? `not (${test})` : test;
  });
  return conditions.length > 0 ? `where ${conditions.join(' and ')}` : '';
}

/** The order and the part of the rows that a request asks for. */
export function suite(table: Table, criteres: URLSearchParams, enonce: Enonce) {
  const termes = (criteres.get('order') ?? '').split(',').filter(Boolean);
  const ordre = uneFois(termes, (terme) => `${terme.split('.', 1)}`).map((terme) => {
    const [cle = '', ...sens] = terme.split('.');
    const rang = sens.includes('desc') ? 'desc' : 'asc';
    const vides = sens.includes('nullsfirst')
      ? 'nulls first'
      : sens.includes('nullslast')
        ? 'nulls last'
        : '';
    return `t.${colonneCourte(table, cle)} ${rang} ${vides}`;
  });
  const partie = (['limit', 'offset'] as const).map((mot) => {
    const valeur = criteres.get(mot);
    return valeur ? `${mot} ${enonce.parametre(valeur)}::bigint` : '';
  });
  return `${ordre.length > 0 ? `order by ${ordre.join(', ')}` : ''} ${partie.join(' ')}`;
}
