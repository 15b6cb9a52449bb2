import { createClient } from '@supabase/supabase-js';
import { lancer } from './essais/lancer';

let services: Awaited<ReturnType<typeof lancer>>;
beforeAll(async () => {
  services = await lancer();
}, 30_000);
afterAll(() => services.arreter());

const MOT_DE_PASSE = 'Vhagar-1';

function client() {
  const garde = new Map<string, string>();
  return createClient(services.url, 'public-key', {
    auth: {
      flowType: 'pkce',
      autoRefreshToken: false,
      detectSessionInUrl: false,
      storage: {
        getItem: (cle) => garde.get(cle) ?? null,
        setItem: (cle, valeur) => void garde.set(cle, valeur),
        removeItem: (cle) => void garde.delete(cle),
      },
    },
  });
}

/** The link of the last mail to an address. */
async function lienPour(email: string): Promise<string> {
  const messages: { a: string; lien: string }[] = await services.controler('courrier');
  return messages.findLast(({ a }) => a === email)?.lien ?? '';
}

async function joueur(email: string) {
  const { id } = await services.controler('comptes', { email, password: MOT_DE_PASSE, pseudo: 'Ana' });
  const supabase = client();
  await supabase.auth.signInWithPassword({ email, password: MOT_DE_PASSE });
  return { id, supabase };
}

test('a player signs up, confirms the address, and is in', async () => {
  const supabase = client();
  const email = 'ana@example.org';
  const entree = { email, password: MOT_DE_PASSE };
  const { data, error } = await supabase.auth.signUp({
    ...entree,
    options: { data: { pseudo: ' Ana ' }, emailRedirectTo: `${services.url}/connexion?verified=1` },
  });
  expect({ error, session: data.session, email: data.user?.email }).toEqual({
    error: null,
    session: null,
    email,
  });
  expect((await supabase.auth.signInWithPassword(entree)).error?.message).toBe('Email not confirmed');

  const reponse = await fetch(await lienPour(email), { redirect: 'manual' });
  expect(reponse.headers.get('location')).toBe(`${services.url}/connexion?verified=1`);

  const { data: entre } = await supabase.auth.signInWithPassword(entree);
  const { data: profil } = await supabase
    .from('profiles')
    .select('id, pseudo')
    .eq('id', entre.user?.id)
    .maybeSingle();
  expect(profil).toEqual({ id: entre.user?.id, pseudo: 'Ana' });
});

test("a player's cloud copy is theirs alone", async () => {
  const ana = await joueur('ana2@example.org');
  const bob = await joueur('bob@example.org');
  const ecrire = {
    user_id: ana.id,
    data: { df_player_v1: '{"vhagar":1}' },
    updated_at: new Date().toISOString(),
  };
  expect((await ana.supabase.from('user_state').upsert(ecrire, { onConflict: 'user_id' })).status).toBe(201);
  expect((await bob.supabase.from('user_state').select('data')).data).toEqual([]);
  expect((await ana.supabase.from('user_state').select('data')).data).toEqual([{ data: ecrire.data }]);
});
