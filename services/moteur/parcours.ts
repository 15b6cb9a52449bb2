import { randomUUID } from 'node:crypto';
import type { Services } from '../echange';
import { annoncer } from './annonce';
import { MODELES, type Modele } from './composition/modeles';
import { abandonner, attendre, deposer, montrer, type Tache } from './taches';

type Entree =
  | { etat: 'attente' | 'echec' | 'annule' }
  | { etat: 'prete'; resultat: unknown }
  | (Omit<ReturnType<typeof montrer>, 'id'> & { file?: boolean; debut?: number });

/** The three models composed one after the other for a player, as the app reads it. */
export type Parcours = {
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
  parcours: Parcours;
  joueur: Joueur;
  lang: string;
  demande: Record<string, unknown>;
  /** The model that the engine has now. */
  modele?: Modele;
  tache?: Tache;
};

/** The journeys under way, by player. Ended ones are read from the database. */
const courses = new Map<string, Course>();

const attentes = (): Parcours['modeles'] => ({
  brasier: { etat: 'attente' },
  cascade: { etat: 'attente' },
  arbitre: { etat: 'attente' },
});

const garder = ({ base }: Services, { joueur, parcours }: Course) =>
  base.query('update site.parcours set parcours = $2 where user_id = $1', [
    joueur.id,
    JSON.stringify(parcours),
  ]);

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
  await services.base.query(
    `insert into site.parcours (user_id, parcours, demande, lang) values ($1, $2, $3, $4)
     on conflict (user_id) do update
       set parcours = excluded.parcours, demande = excluded.demande, lang = excluded.lang`,
    [joueur.id, JSON.stringify(parcours), JSON.stringify(demande), lang],
  );
  courir(services, { parcours, joueur, lang, demande });
}

/** Goes on with the journeys that the last stop of the services interrupted. */
export async function reprendre(services: Services) {
  const { rows } = await services.base.query<Omit<Course, 'joueur'> & Joueur>(
    `select u.id, u.email, p.parcours, p.demande, p.lang from site.parcours p join auth.users u on u.id = p.user_id
     where p.parcours ->> 'etat' = 'encours'`,
  );
  for (const { id, email, ...course } of rows) courir(services, { ...course, joueur: { id, email } });
}

function courir(services: Services, course: Course) {
  courses.set(course.joueur.id, course);
  derouler(services, course)
    .catch(console.error)
    .finally(() => {
      if (courses.get(course.joueur.id) === course) courses.delete(course.joueur.id);
    });
}

async function derouler(services: Services, course: Course) {
  const { parcours, demande, joueur } = course;
  for (const modele of MODELES) {
    if (parcours.modeles[modele].etat !== 'attente') continue;
    const ordre = { travail: 'composer', demande: { ...demande, objective: modele } } as const;
    const tache = deposer(parcours.id, ordre, joueur.id);
    if (!tache) throw new Error('A journey has one job at a time');
    Object.assign(course, { modele, tache });
    const { id: _, ...fin } = await attendre(tache);
    abandonner(tache);
    if (parcours.etat !== 'encours') return;
    parcours.modeles[modele] = fin;
    await garder(services, course);
  }
  parcours.etat = 'fini';
  if (parcours.mail) await annoncer(services, joueur.email, course.lang, '/reco/classique');
  parcours.mailEnvoye = parcours.mail;
  await garder(services, course);
}

/** Cancels the player's journey, if one is under way. */
export async function arreter(services: Services, joueur: string) {
  const course = courses.get(joueur);
  if (!course) return;
  courses.delete(joueur);
  const { parcours, tache } = course;
  parcours.etat = 'annule';
  for (const modele of MODELES)
    if (parcours.modeles[modele].etat === 'attente') parcours.modeles[modele] = { etat: 'annule' };
  if (tache) abandonner(tache);
  await garder(services, course);
}

/** The player's last journey as it stands. */
export async function lireParcours({ base }: Services, joueur: string): Promise<Parcours | null> {
  const course = courses.get(joueur);
  if (!course) {
    const { rows } = await base.query<{ parcours: Parcours }>(
      'select parcours from site.parcours where user_id = $1',
      [joueur],
    );
    return rows[0]?.parcours ?? null;
  }
  const { parcours, modele, tache } = course;
  if (!modele || !tache || parcours.modeles[modele].etat !== 'attente') return parcours;
  const { id: _, ...vue } = montrer(tache);
  const entree = vue.etat === 'attente' ? { ...vue, file: true } : { ...vue, debut: tache.debut };
  return { ...parcours, modeles: { ...parcours.modeles, [modele]: entree } };
}
