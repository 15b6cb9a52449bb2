import type { Fichier } from '@/platform/fichier';

export type ClePlanche = 'carte' | 'equipes' | 'ordres';

/** An exported board: its caption, its file's name, the PNG in base64, and its size in pixels. */
export type ImagePlan = { cle: ClePlanche; nom: string; fichier: string; b64: string; w: number; h: number };

export const adresseData = ({ b64 }: ImagePlan) => `data:image/png;base64,${b64}`;

export const enFichier = ({ fichier, b64 }: ImagePlan): Fichier => ({
  nom: fichier,
  type: 'image/png',
  contenu: b64,
  base64: true,
});
