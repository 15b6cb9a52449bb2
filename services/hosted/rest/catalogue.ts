import type { Base } from '../../base';

/** A foreign key of one column, to the column `reference` of another table of the schema. */
type Lien = { colonne: string; table: string; reference: string };

export type Table = { nom: string; colonnes: Record<string, string>; cle: string[]; liens: Lien[] };

/** What requests may name: the tables and procedures of the public schema, with the types of their parts. */
export type Catalogue = { tables: Record<string, Table>; procedures: Record<string, Record<string, string>> };

const LECTURE = `
select json_build_object(
  'tables', (
    select coalesce(json_object_agg(relname, json_build_object(
      'nom', relname,
      'colonnes', (
        select json_object_agg(attname, format_type(atttypid, atttypmod))
        from pg_attribute where attrelid = c.oid and attnum > 0 and not attisdropped
      ),
      'cle', (
        select coalesce(json_agg(attname), '[]')
        from pg_index join pg_attribute on attrelid = indrelid and attnum = any (indkey)
        where indrelid = c.oid and indisprimary
      ),
      'liens', (
        select coalesce(json_agg(json_build_object(
          'colonne', ici.attname, 'table', cible.relname, 'reference', labas.attname
        )), '[]')
        from pg_constraint
        join pg_class cible on cible.oid = confrelid and cible.relnamespace = c.relnamespace
        join pg_attribute ici on ici.attrelid = conrelid and array[ici.attnum] = conkey
        join pg_attribute labas on labas.attrelid = confrelid and array[labas.attnum] = confkey
        where conrelid = c.oid and contype = 'f'
      )
    )), '{}')
    from pg_class c where relnamespace = 'public'::regnamespace and relkind in ('r', 'v')
  ),
  'procedures', (
    select coalesce(json_object_agg(proname, (
      select json_object_agg(nom, format_type(type, null))
      from unnest(proargnames, string_to_array(proargtypes::text, ' ')::oid[]) as a (nom, type)
    )), '{}')
    from pg_proc where pronamespace = 'public'::regnamespace and prorettype = 'void'::regtype
  )
) as catalogue`;

const lus = new WeakMap<Base, Promise<Catalogue>>();

async function lire(base: Base) {
  try {
    const { rows } = await base.query<{ catalogue: Catalogue }>(LECTURE);
    return (rows[0] as { catalogue: Catalogue }).catalogue;
  } catch (erreur) {
    // The next request asks anew
    lus.delete(base);
    throw erreur;
  }
}

export function catalogueDe(base: Base) {
  const lu = lus.get(base) ?? lire(base);
  lus.set(base, lu);
  return lu;
}
