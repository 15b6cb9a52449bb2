import type { Sql } from '../base';
import type { Bot, ServeurChat } from './bot';

/** What a channel keeps, with their pictures: its last messages. */
const MESSAGES_GARDES = 50;
// Makes room for one more. Ids are numbers, though they are kept as texts: as such 1000000 would be older than 999999
const EFFACEMENT = `delete from chat.messages where id in (
  select id from chat.messages where salon = $1 order by id::bigint desc offset ${MESSAGES_GARDES - 1}
)`;

/** The bot of the page that plays the chat service: all it does is rows of the schema `chat`. */
export function botLocal(sql: Sql, origine: string): Bot {
  const idDe = async (requete: string, valeurs: unknown[]) =>
    (await sql.query<{ id: string }>(`${requete} returning id`, valeurs)).rows[0]?.id ?? '';

  return {
    installation: `${origine}/chat`,

    async serveur(id) {
      const tous = (table: string, colonnes: string) =>
        `(select coalesce(json_agg(t order by id::bigint), '[]')
          from (select id, nom${colonnes} from chat.${table} where serveur = $1) t) as ${table}`;
      const { rows } = await sql.query<ServeurChat>(
        `select id, nom, droits, pseudos, liste, ordre, case when boost then 2 else 0 end as boost,
           $2 || '/chat/' || id || '#bot' as reinviter,
           ${tous('salons', '')}, ${tous('roles', ', couleur')}, ${tous('usagers', ', surnom, roles, proprietaire')}
         from chat.serveurs where id = $1`,
        [id, origine],
      );
      return rows[0] ?? null;
    },

    async poster(salon, { texte, plan = null, images = [] }, ancien = null) {
      await sql.query('delete from chat.messages where id = $1', [ancien]);
      await sql.query(EFFACEMENT, [salon]);
      // Their bytes go as texts: the embedded database takes a minute to receive three large pictures otherwise
      const octets = images.map((_, i) => `decode($${i + 4}::text, 'base64')`);
      return idDe(
        `insert into chat.messages (salon, texte, plan, images) values ($1, $2, $3, array[${octets}]::bytea[])`,
        [salon, texte, plan, ...images.map((image) => Buffer.from(image).toString('base64'))],
      );
    },

    async clore(serveur, plan) {
      await sql.query(
        `update chat.messages set plan = null
         where plan = $2 and salon in (select id from chat.salons where serveur = $1)`,
        [serveur, plan],
      );
    },

    async ecrireEnPrive(messages) {
      const { rows } = await sql.query<{ usager: string }>(
        `insert into chat.messages (destinataire, texte)
         select usager, texte from json_to_recordset($1::text::json) as m (usager text, texte text)
         join chat.usagers on id = usager and not prives_fermes returning destinataire as usager`,
        [JSON.stringify(messages)],
      );
      return new Set(rows.map(({ usager }) => usager));
    },

    poserSalon: (serveur, { nom, categorie, lecteurs, auteurs }, id) =>
      idDe(
        `insert into chat.salons values (coalesce($1, nextval('chat.ids')::text), $2, $3, $4, $5, $6)
         on conflict (id) do update set nom = $3, categorie = $4, lecteurs = $5, auteurs = $6`,
        [id, serveur, nom, categorie, lecteurs, auteurs],
      ),

    creerRole: (serveur, nom) =>
      idDe('insert into chat.roles (serveur, nom) values ($1, $2)', [serveur, nom]),

    async habiller(habits) {
      await sql.query(
        `update chat.usagers u set roles = h.roles, surnom = h.surnom
         from json_to_recordset($1::text::json) as h (id text, roles text[], surnom text) where u.id = h.id`,
        [JSON.stringify(habits)],
      );
    },
  };
}
