import { constants, setPriority } from 'node:os';
import { parentPort } from 'node:worker_threads';
import type { Suivi } from './arene/joutes';
import { classer } from './classer';
import { composer } from './composer';
import { mesurerLeviers } from './leviers';
import { conseiller } from './manuel/conseiller';
import { noterArmees } from './notation';
import { presenter } from './presentoir/rapport';

// The engine's own thread: fights would otherwise hold up every other answer of the services
donnerLePas();

/** With fewer cores than threads they still would. Elsewhere than on Linux this would slow down the whole process. */
function donnerLePas() {
  try {
    if (process.platform === 'linux') setPriority(constants.priority.PRIORITY_BELOW_NORMAL);
  } catch {
    // A process that runs at a lower one mustn't raise it, and some containers forbid both
  }
}

const TRAVAUX = { composer, leviers: mesurerLeviers, classer, conseiller, presenter, noterArmees };

export type Travail = keyof typeof TRAVAUX;
export type Ordre = { travail: Travail; demande: Record<string, unknown> };
export type Avance = { fait: number; total: number; etape: number; etapes: number };
/** A result travels, and is kept, as a text: that of a tier list takes 2 MB once read, and a quarter of it before. */
export type Nouvelle = { avance: Avance } | { resultat: string };

const RYTHME = 100;

const dire = (nouvelle: Nouvelle) => parentPort?.postMessage(nouvelle);

/** Tells each step as it begins, then how far it is, a few times a second. */
function suivi(): Suivi {
  let derniere = 0;
  let enCours = 0;
  return (fait, total, etape, etapes = 4) => {
    const maintenant = performance.now();
    if (etape === enCours && maintenant - derniere < RYTHME) return;
    derniere = maintenant;
    enCours = etape;
    dire({ avance: { fait, total, etape, etapes } });
  };
}

parentPort?.on('message', ({ travail, demande }: Ordre) =>
  dire({ resultat: JSON.stringify(TRAVAUX[travail](demande, suivi())) }),
);
