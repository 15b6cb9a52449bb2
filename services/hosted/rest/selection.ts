import { propre } from '@/core/lecture';
import type { Catalogue, Table } from './catalogue';
import { colonne, nom, refuser, uneFois } from './requete';

type Tables = Catalogue['tables'];

/** The one foreign key by which a table's rows name those of `cible`. */
function cleVers(table: Table | undefined, cible: string) {
  const cles = table?.liens.filter((lien) => lien.table === cible) ?? [];
  return cles.length === 1 ? cles[0] : undefined;
}

/**
 * `[alias:]table(columns)`: the row that this one names, or null. `table(count)`: how many rows name this one.
 * Both are subqueries, and so see only what the caller may read.
 */
function incorporee(tables: Tables, table: Table, alias: string, demandee: string, colonnes: string) {
  const autre = propre(tables, demandee);
  const compte = colonnes === 'count';
  const cle = compte ? cleVers(autre, table.nom) : cleVers(table, demandee);
  if (!autre || !cle) return refuser(400, 'PGRST200', `No relationship between ${table.nom} and ${demandee}`);

  const [ici, labas] = compte ? [cle.reference, cle.colonne] : [cle.colonne, cle.reference];
  const liees = `from public.${nom(demandee)} a where a.${nom(labas)} = t.${nom(ici)}`;
  const valeur = compte
    ? `select json_build_array(json_build_object('count', count(*))) ${liees}`
    : `select to_json(l) from (select ${uneFois(colonnes.split(',')).map((lue) => `a.${colonne(autre, lue)}`)} ${liees}) l`;
  return `(${valeur}) as ${nom(alias)}`;
}

/** What a term reads, whatever it calls that and whichever columns it takes of another table. */
const lue = (terme: string) => terme.replace(/^\w+:/, '').replace(/\((?!count\)).*/s, '');

/** What a select list asks of the table `t`. */
export function selection(tables: Tables, table: Table, liste: string): string {
  if (liste === '*') return 't.*';
  const termes = liste.match(/(?:[^,(]|\([^)]*\)?)+/g) ?? [''];
  return uneFois(termes, lue)
    .map((terme) => {
      const [, alias, demandee, colonnes = ''] = /^(?:(\w+):)?(\w+)\((.*)\)$/.exec(terme) ?? [];
      return demandee
        ? incorporee(tables, table, alias ?? demandee, demandee, colonnes)
        : `t.${colonne(table, terme)}`;
    })
    .join(', ');
}
