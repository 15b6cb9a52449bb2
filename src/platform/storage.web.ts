import { signaler } from '@/core/store';

// A browser has localStorage of its own, and its windows share it: a screen that kept an older record would
// write it over what another window has changed since.
addEventListener('storage', ({ key }) => {
  if (!key || /^df_(?!sync_)/.test(key)) signaler();
});
