import { nombreOuNul, objets, texte } from '@/core/lecture';
import { ecrireJson, lireJson } from '@/core/store';
import { uid } from '@/core/uid';

/** Stays on the device, whoever is signed in. */
export const CLE_MINUTEURS = 'df_timers_v1';

export type Minuteur = {
  id: string;
  title: string;
  startAt: number;
  endsAt: number;
  /** The list has seen it end. It says nothing of the notification. */
  notified: boolean;
};

/** The usual waits of the game, in minutes. */
export const MODELES = [
  { key: 'timers.preset.building', min: 480 },
  { key: 'timers.preset.training', min: 180 },
  { key: 'timers.preset.march', min: 30 },
  { key: 'timers.preset.research', min: 360 },
  { key: 'timers.preset.healing', min: 60 },
  { key: 'timers.preset.shield', min: 480 },
  { key: 'timers.preset.event', min: 1440 },
] as const;

/** The newest first. */
export const lireMinuteurs = (): Minuteur[] =>
  objets(lireJson(CLE_MINUTEURS, []), ({ id, title, notified, ...instants }) => {
    const startAt = nombreOuNul(instants.startAt);
    const endsAt = nombreOuNul(instants.endsAt);
    if (typeof id !== 'string' || startAt === null || endsAt === null) return null;
    return { id, title: texte(title), startAt, endsAt, notified: !!notified };
  });

export const ecrireMinuteurs = (minuteurs: readonly Minuteur[]) => ecrireJson(CLE_MINUTEURS, minuteurs);

/** Starts a timer; null when the store refuses it. */
export function lancer(titre: string, minutes: number): Minuteur | null {
  const startAt = Date.now();
  const minuteur = {
    id: uid(),
    title: titre.trim(),
    startAt,
    endsAt: startAt + minutes * 60_000,
    notified: false,
  };
  return ecrireMinuteurs([minuteur, ...lireMinuteurs()]) ? minuteur : null;
}

export const estFini = ({ endsAt }: Minuteur, maintenant: number) => endsAt <= maintenant;

/** Notes the ends that hadn't been seen, and gives the latest of them, or 0. */
export function marquerTermines(maintenant: number): number {
  const minuteurs = lireMinuteurs();
  const neufs = minuteurs.filter((minuteur) => !minuteur.notified && estFini(minuteur, maintenant));
  if (neufs.length === 0) return 0;
  ecrireMinuteurs(
    minuteurs.map((minuteur) => (neufs.includes(minuteur) ? { ...minuteur, notified: true } : minuteur)),
  );
  return Math.max(...neufs.map(({ endsAt }) => endsAt));
}

/** Those that run before those that have ended, each by its end. */
export const ordonner = (minuteurs: readonly Minuteur[], maintenant: number) =>
  [...minuteurs].sort(
    (a, b) => Number(estFini(a, maintenant)) - Number(estFini(b, maintenant)) || a.endsAt - b.endsAt,
  );

export function restant(ms: number) {
  const secondes = Math.max(0, Math.floor(ms / 1000));
  return {
    d: Math.floor(secondes / 86_400),
    h: Math.floor(secondes / 3600) % 24,
    m: Math.floor(secondes / 60) % 60,
    s: secondes % 60,
  };
}

export const deux = (n: number) => String(n).padStart(2, '0');
