import type { Role } from '@/alliance/alliance';
import type { AccesSalons, CleSalon, Groupe } from '@/alliance/bot/salons';
import { estJour } from '@/alliance/jours';
import type { Charge, CleRole } from '@/alliance/roles/vocabulaire';
import { CATALOGUES, type Cle, FRANCAIS } from '@/i18n/catalogues';
import type { Locale } from '@/i18n/locale';
import { resolve, type Valeurs } from '@/i18n/messages';
import type { Sql } from '../base';
import { type Bot, botDe, type ServeurChat } from '../chat/bot';
import { poserColonnes } from '../colonnes';
import type { Services } from '../echange';
import { refuser } from '../serveurs/droits';

type Alliance = {
  id: number;
  serveur: number;
  tag: string;
  name: string | null;
  color: string;
  langue: Locale;
  saison_debut: string | null;
  kpi_charges: Charge[];
  pseudo_emoji: boolean;
};

type LigneBot = {
  serveur: string;
  salon_plans: string;
  salon_gestion: string | null;
  salon_kpi: string | null;
  acces: AccesSalons | null;
  salons: Partial<Record<CleSalon, string>>;
  /** The roles that the bot has made, those of its channels included. */
  roles: Partial<Record<CleRole | Groupe, string>>;
  guide: string | null;
};

/** An alliance's link to its chat server, with that server as it is now. */
export type Lien = LigneBot & { bot: Bot; chat: ServeurChat };

/** One alliance and whoever asks about it, within a transaction. */
export type Gestion = {
  sql: Sql;
  origine: string;
  alliance: Alliance;
  compte: string | undefined;
  pseudo: string;
  /** What they may do now: whoever stands in for a leader acts above their own place. */
  role: Role | null;
  /** They lead, and stand in for nobody. */
  titulaire: boolean;
  accepte: boolean;
  /** They are accepted, but their account names another server. */
  absent: boolean;
  aUnChef: boolean;
  bot: Bot | null;
  lien: Lien | null;
  /** In the language that the bot speaks to this alliance. */
  t(cle: Cle, valeurs?: Valeurs): string;
};

type Viseur = Pick<Gestion, 'pseudo' | 'role' | 'titulaire' | 'accepte' | 'absent' | 'aUnChef'>;

export type Corps = Record<string, unknown>;

/** A row's id from outside; 0, which no row has, for anything else. */
export const identifiant = (valeur: unknown) =>
  /^[1-9]\d{0,8}$/.test(typeof valeur === 'object' ? '' : String(valeur)) ? Number(valeur) : 0;

export async function ouvrirGestion(
  sql: Sql,
  services: Services,
  id: unknown,
  compte?: string,
): Promise<Gestion> {
  const { rows } = await sql.query<Alliance & Viseur>(
    `select id, a.serveur, tag, name, color, langue, saison_debut::text, kpi_charges, pseudo_emoji,
       coalesce(site.pseudo($2), '') as pseudo,
       role, coalesce(role = titre and role = 'leader', false) as titulaire,
       coalesce(present, false) as accepte, coalesce(not present, false) as absent,
       exists (select from site.dirigeants where alliance = $1) as "aUnChef"
     from site.alliances a
     left join site.places m on m.alliance = id and m.user_id = $2 and ok
     left join site.dirigeants d on d.alliance = id and d.user_id = $2
     where id = $1`,
    [identifiant(id), compte],
  );
  if (!rows[0]) throw refuser(404, 'alliance');
  const { pseudo, role, titulaire, accepte, absent, aUnChef, ...alliance } = rows[0];
  const bot = botDe(sql, services);
  const [ligne] = (await sql.query<LigneBot>('select * from site.bots where alliance = $1', [alliance.id]))
    .rows;
  const chat = ligne && (await bot?.serveur(ligne.serveur));
  const { m } = await CATALOGUES.charger(alliance.langue);
  return {
    sql,
    origine: services.origine,
    alliance,
    compte,
    pseudo,
    role,
    titulaire,
    accepte,
    absent,
    aUnChef,
    bot,
    lien: bot && ligne && chat ? { ...ligne, bot, chat } : null,
    t: (cle, valeurs = {}) => resolve(m[cle] ?? FRANCAIS.m[cle] ?? cle, valeurs, alliance.langue),
  };
}

export function exigerLien({ lien }: Gestion): Lien {
  if (!lien) throw refuser(409, 'bot');
  return lien;
}

export function exigerJour(valeur: unknown): string {
  if (!estJour(valeur)) throw refuser(400, 'jour');
  return valeur;
}

/** The first of these channels that the chat server has. */
export const salonParmi = ({ chat }: Lien, ...voulus: unknown[]) =>
  voulus.map((voulu) => chat.salons.find(({ id }) => id === voulu)).find(Boolean);

export const noterLien = ({ sql, alliance }: Gestion, colonnes: Partial<LigneBot>) =>
  poserColonnes(sql, 'bots', 'alliance', alliance.id, colonnes);
