import { type Famille, vide } from '../echange';

/** The app's audience figures. Nobody counts them here. */
export const evenements: Famille = {
  'POST /api/event': () => vide(),
};
