export { PileOnglet as default } from '@/frame/PileOnglet';

/** The screen at the bottom of each tab's stack. */
export const unstable_settings = {
  anchor: 'index',
  composer: { anchor: 'reco' },
  fosse: { anchor: 'fosse' },
  moi: { anchor: 'compte' },
  plus: { anchor: 'plus' },
};
