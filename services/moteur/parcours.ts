import { randomUUID } from 'node:crypto';
import { MODELES, type Modele } from '@/composer/modele';
import type { Services } from '../echange';
import { signaler } from '../signaler';
import { annoncer } from './annonce';
import { abandonner, attendre, BAIL, deposer, montrer, type Tache } from './taches';

type Entree =
  | { etat: 'attente' | 'echec' | 'annule' }
  | { etat: 'prete'; resultat: unknown }
  | (Omit<ReturnType<typeof montrer>, 'id'> & { file?: boolean; debut?: number });

/** The three models composed one after the other for a player, as the app reads it. */
type Parcours = {
  id: string;
  etat: 'encours' | 'fini' | 'annule';
  mail: boolean;
  mailEnvoye: boolean;
  /** The app compares these two as texts: they come back as they were sent. */
  reglages: unknown;
  compte: string;
  modeles: Record<Modele, Entree>;
};

type Joueur = { id: string; email: string };

type Course = {
  /** Its lease. A write counts only while the row bears it: a cancellation, a new journey or another process ends it. */
  bail: string;
  parcours: Parcours;
  joueur: Joueur;
  lang: string;
  demande: Record<string, unknown>;
  /** The model that the engine has now. */
  modele?: Modele;
  tache?: Tache;
};

/** The journeys that this process runs, by lease. */
const courses = new Map<string, Course>();

const attentes = (): Parcours['modeles'] => ({
  brasier: { etat: 'attente' },
  cascade: { etat: 'attente' },
  arbitre: { etat: 'attente' },
});

const FIN_DU_BAIL = `now() + interval '${BAIL} seconds'`;

/** False when the journey is no longer this course's. */
async function garder({ base }: Services, { bail, joueur, parcours }: Course) {
  const { rows } = await base.query(
    `update site.parcours set parcours = $3, avancement = null, fin_du_bail = case when $4 then ${FIN_DU_BAIL} end
     where user_id = $1 and bail = $2 returning bail`,
    [joueur.id, bail, JSON.stringify(parcours), parcours.etat === 'encours'],
  );
  return rows.length > 0;
}

/** Starts a journey; one that the player had under way gives way to it. */
export async function partir(
  services: Services,
  joueur: Joueur,
  demande: Record<string, unknown>,
  { lang, ...choix }: Pick<Parcours, 'mail' | 'reglages' | 'compte'> & { lang: string },
) {
  await arreter(services, joueur.id);
  const parcours: Parcours = {
    id: randomUUID(),
    etat: 'encours',
    ...choix,
    mailEnvoye: false,
    modeles: attentes(),
  };
  const bail = randomUUID();
  await services.base.query(
    `insert into site.parcours (user_id, parcours, demande, lang, bail, fin_du_bail)
     values ($1, $2, $3, $4, $5, ${FIN_DU_BAIL})
     on conflict (user_id) do update
       set parcours = excluded.parcours, demande = excluded.demande, lang = excluded.lang,
         bail = excluded.bail, fin_du_bail = excluded.fin_du_bail, avancement = null`,
    [joueur.id, JSON.stringify(parcours), JSON.stringify(demande), lang, bail],
  );
  courir(services, { bail, parcours, joueur, lang, demande });
}

/** Goes on with the journeys that a stop has interrupted. The local services are alone: they wait for no lease. */
export async function reprendre(services: Services) {
  const { rows } = await services.base.query<Omit<Course, 'joueur'> & Joueur>(
    `update site.parcours p set bail = gen_random_uuid(), fin_du_bail = ${FIN_DU_BAIL}, avancement = null
     from auth.users u
     where u.id = p.user_id and p.fin_du_bail <= ${services.deploye ? 'now()' : "'infinity'"}
     returning u.id, coalesce(u.email, '') as email, p.bail, p.parcours, p.demande, p.lang`,
  );
  for (const { id, email, ...course } of rows) courir(services, { ...course, joueur: { id, email } });
}

function courir(services: Services, course: Course) {
  // A player has one: of several that start at once, each has replaced the former's lease
  for (const { bail, joueur } of [...courses.values()]) if (joueur.id === course.joueur.id) lacher(bail);
  courses.set(course.bail, course);
  derouler(services, course)
    .catch(signaler)
    .finally(() => courses.delete(course.bail));
}

function lacher(bail: string) {
  const tache = courses.get(bail)?.tache;
  courses.delete(bail);
  if (tache) abandonner(tache);
}

const commander = ({ bail, demande, joueur }: Course, objective: Modele) =>
  deposer(bail, { travail: 'composer', demande: { ...demande, objective } }, joueur.id);

/** Runs a journey, and mails its player if they wish. */
async function derouler(services: Services, course: Course) {
  const { bail, parcours, joueur, lang } = course;
  for (const modele of MODELES) {
    if (parcours.modeles[modele].etat !== 'attente') continue;
    if (!courses.has(bail)) return;
    const tache = commander(course, modele);
    if (!tache) throw new Error('A journey has one job at a time');
    Object.assign(course, { modele, tache });
    const { id: _, ...fin } = await attendre(tache);
    abandonner(tache);
    if (!courses.has(bail)) return;
    parcours.modeles[modele] = fin;
    if (!(await garder(services, course))) return;
  }
  // The end is written first: only one process can do that, and only that one mails
  parcours.etat = 'fini';
  parcours.mailEnvoye = parcours.mail;
  if (!(await garder(services, course)) || !parcours.mail) return;
  parcours.mailEnvoye = await annoncer(services, joueur, lang, '/reco/classique');
  if (!parcours.mailEnvoye) await garder(services, course);
}

/** Cancels the player's journey, if one is under way. Another process that runs it finds its lease gone. */
export async function arreter({ base }: Services, joueur: string) {
  const bail = await base.transaction(async (sql) => {
    const { rows } = await sql.query<Pick<Course, 'bail' | 'parcours'>>(
      'select bail, parcours from site.parcours where user_id = $1 and fin_du_bail is not null for update',
      [joueur],
    );
    if (!rows[0]) return null;
    const { bail, parcours } = rows[0];
    parcours.etat = 'annule';
    for (const modele of MODELES)
      if (parcours.modeles[modele].etat === 'attente') parcours.modeles[modele] = { etat: 'annule' };
    await sql.query(
      'update site.parcours set parcours = $2, bail = null, fin_du_bail = null, avancement = null where user_id = $1',
      [joueur, JSON.stringify(parcours)],
    );
    return bail;
  });
  if (bail) lacher(bail);
}

type Avancement = { modele: Modele; entree: Entree };

function avancementDe({ modele, tache }: Course): Avancement | null {
  if (!modele || !tache) return null;
  const { id: _, ...vue } = montrer(tache);
  return { modele, entree: vue.etat === 'attente' ? { ...vue, file: true } : { ...vue, debut: tache.debut } };
}

/** The player's last journey as it stands. */
export async function lireParcours({ base }: Services, joueur: string): Promise<Parcours | null> {
  const { rows } = await base.query<Pick<Course, 'bail' | 'parcours'> & { avancement: Avancement | null }>(
    'select bail, parcours, avancement from site.parcours where user_id = $1',
    [joueur],
  );
  if (!rows[0]) return null;
  const { bail, parcours } = rows[0];
  const course = courses.get(bail);
  const avancement = course ? avancementDe(course) : rows[0].avancement;
  if (!avancement || parcours.modeles[avancement.modele].etat !== 'attente') return parcours;
  return { ...parcours, modeles: { ...parcours.modeles, [avancement.modele]: avancement.entree } };
}

/** A deployment's round: renews this process's leases, drops the journeys that it has lost, takes up the orphans. */
export async function tenirParcours(services: Services) {
  for (const course of [...courses.values()]) {
    const { rows } = await services.base.query(
      `update site.parcours set fin_du_bail = ${FIN_DU_BAIL}, avancement = $3
       where user_id = $1 and bail = $2 and fin_du_bail is not null returning bail`,
      [course.joueur.id, course.bail, JSON.stringify(avancementDe(course))],
    );
    if (rows.length === 0) lacher(course.bail);
  }
  await reprendre(services);
}

/** Before a deployment's process stops: another one, or its own next start, goes on at once. */
export async function rendreParcours({ base }: Services) {
  const baux = [...courses.keys()];
  for (const bail of baux) lacher(bail);
  await base.query(
    'update site.parcours set bail = null, fin_du_bail = now() where bail = any($1) and fin_du_bail is not null',
    [baux],
  );
}
