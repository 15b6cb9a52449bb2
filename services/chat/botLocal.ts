import type { Sql } from '../base';
import type { Bot, ServeurChat } from './bot';

/** What a channel or a user keeps: their last messages. Pictures, being large, stay under the last ones of all channels. */
const MESSAGES_GARDES = 50;
const IMAGES_GARDEES = 30;

/**
 * The messages that have to go when so many are kept with the one that comes. Ids are numbers, though they are kept as
 * texts: as such 1000000 would be older than 999999.
 */
const anciens = (lesquels: string, gardes: number) =>
  `(select id from chat.messages where ${lesquels} order by id::bigint desc offset ${gardes - 1})`;
const EFFACEMENT = `delete from chat.messages where id in ${anciens('salon = $1 or destinataire = $1', MESSAGES_GARDES)}`;
const ALLEGEMENT = `update chat.messages set images = '{}' where id in ${anciens('nombre_images > 0', IMAGES_GARDEES)}`;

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
      await sql.query(ALLEGEMENT);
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

    async ecrireEnPrive(usager, texte) {
      await sql.query(EFFACEMENT, [usager]);
      const id = await idDe(
        `insert into chat.messages (destinataire, texte)
         select id, $2 from chat.usagers where id = $1 and not prives_fermes`,
        [usager, texte],
      );
      return id !== '';
    },

    poserSalon: (serveur, { nom, categorie, lecteurs, auteurs }, id) =>
      idDe(
        `insert into chat.salons values (coalesce($1, nextval('chat.ids')::text), $2, $3, $4, $5, $6)
         on conflict (id) do update set nom = $3, categorie = $4, lecteurs = $5, auteurs = $6`,
        [id, serveur, nom, categorie, lecteurs, auteurs],
      ),

    creerRole: (serveur, nom) =>
      idDe('insert into chat.roles (serveur, nom) values ($1, $2)', [serveur, nom]),

    async habiller(usager, { roles, surnom }) {
      await sql.query('update chat.usagers set roles = $2, surnom = $3 where id = $1', [
        usager,
        roles,
        surnom,
      ]);
    },
  };
}
