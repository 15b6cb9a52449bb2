import { type Famille, json } from '../echange';
import { page } from '../page';

/**
 * The promo codes. These services can't reach the publisher's portal: they know no code, and judge none.
 * "/codes" itself is left to the app, which a browser loads there.
 */
export const codes: Famille = {
  'GET /api/codes': () => json({ active: [], expired: [], checkedAt: null }),

  'POST /api/codes/proposer': () => json({ etat: 'erreur', rewards: [] }, 503),

  'GET /redeem-promocode': () =>
    page(
      'No code is redeemed here',
      `<p>This page stands in for the game publisher's redemption page.</p>
<p>An app built with <code>EXPO_PUBLIC_REDEEM_URL</code> opens the real one.</p>`,
    ),
};
