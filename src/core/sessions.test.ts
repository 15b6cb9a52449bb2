import { createClient } from '@supabase/supabase-js';
import { appelHeberge, relireSession, SESSION_REFUSEE, sessionEnCours } from './sessions';
import { ecouter } from './store';

const MINUTE = 60_000;
const DUREE = 60 * MINUTE;
const DEPART = Date.UTC(2026, 0, 1);

/** The hosted service by its own clock, and a device whose clock may differ. */
function installer() {
  const garde = new Map<string, string>();
  const monde = {
    heure: DEPART,
    ecart: 0,
    renouvellements: 0,
    refus: null as (() => Response) | null,
    stocke: () => garde.size > 0,
  };
  const ouvrir = () => ({
    access_token: `${monde.heure + DUREE}`,
    refresh_token: 'suite',
    token_type: 'bearer',
    expires_in: DUREE / 1000,
    expires_at: (monde.heure + DUREE) / 1000,
    user: { id: 'ana' },
  });
  const service = async (adresse: unknown) => {
    if (`${adresse}`.includes('refresh_token')) monde.renouvellements++;
    return monde.refus ? monde.refus() : Response.json(ouvrir());
  };
  jest.spyOn(Date, 'now').mockImplementation(() => monde.heure + monde.ecart);
  const { auth } = createClient('http://localhost', 'key', {
    global: { fetch: appelHeberge(service as typeof fetch) },
    auth: {
      autoRefreshToken: false,
      storage: {
        getItem: (cle) => relireSession(garde.get(cle) ?? null),
        setItem: (cle, valeur) => void garde.set(cle, valeur),
        removeItem: (cle) => void garde.delete(cle),
      },
    },
  });
  return { monde, auth, entrer: () => auth.signInWithPassword({ email: 'a@example.org', password: 'x' }) };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['right', 0, 0],
  ['an hour fast', 60, 60],
  ['an hour slow', -60, -60],
  ['a day fast', 24 * 60, 24 * 60],
  ['an hour fast, then set right', 60, 0],
  ['an hour slow, then set right', -60, 0],
])('with a clock that is %s, every token is good, and renewals are few', async (_, avant, apres) => {
  const { monde, auth, entrer } = installer();
  monde.ecart = avant * MINUTE;
  await entrer();
  for (let minute = 0; minute < 300; minute += 5) {
    monde.heure = DEPART + minute * MINUTE;
    if (minute === 30) monde.ecart = apres * MINUTE;
    const { data } = await auth.getSession();
    expect(Number(data.session?.access_token)).toBeGreaterThan(monde.heure);
  }
  expect(monde.renouvellements).toBeLessThan(8);
});

const coupe = () => {
  throw new TypeError('offline');
};

const freine = () => Response.json({ code: 'over_request_rate_limit' }, { status: 429 });

/** The client tries for some time. */
async function patienter<T>(appel: () => Promise<T>) {
  jest.useFakeTimers({ doNotFake: ['Date'] });
  const reponse = appel();
  await jest.advanceTimersByTimeAsync(5 * MINUTE);
  jest.useRealTimers();
  return reponse;
}

test.each([
  ['throttled', freine, true],
  ['asked for twice at once', () => Response.json({ code: 'conflict' }, { status: 409 }), true],
  ["answered by the network's own page", () => new Response('<html>', { status: 403 }), true],
  ['cut off', coupe, true],
  ['refused', () => Response.json({ code: 'refresh_token_not_found' }, { status: 400 }), false],
])('a renewal that is %s: whoever asks is no guest while the session stands', async (_, refus, reste) => {
  const { monde, auth, entrer } = installer();
  await entrer();
  monde.heure += 2 * DUREE;
  monde.refus = refus;
  let finie = false;
  const oublier = ecouter(SESSION_REFUSEE, () => {
    finie = true;
  });
  const lue = await patienter(() => sessionEnCours(auth, async () => {}).catch(() => 'lost'));
  oublier();
  expect([lue, monde.stocke(), finie]).toEqual([reste ? 'lost' : null, reste, !reste]);
});

test('a service that renews nothing for now is left alone for a while, however many ask', async () => {
  const { monde, auth, entrer } = installer();
  await entrer();
  monde.heure += 2 * DUREE;
  monde.refus = freine;
  const demander = () => patienter(() => sessionEnCours(auth, async () => {}).catch(() => {}));
  await demander();
  const { renouvellements } = monde;
  await demander();
  expect(monde.renouvellements).toBe(renouvellements);
});

test('a session is renewed as soon as the network is back, and without one nobody waits for that', async () => {
  const { monde, auth, entrer } = installer();
  await entrer();
  monde.heure += 2 * DUREE;
  monde.refus = coupe;
  await patienter(() => auth.getSession());
  await expect(sessionEnCours(auth, async () => coupe())).rejects.toThrow('offline');
  monde.refus = null;
  expect(await sessionEnCours(auth, async () => {})).toMatchObject({ user: { id: 'ana' } });
});
