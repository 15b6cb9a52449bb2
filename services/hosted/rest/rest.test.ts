import { lancer, type Services } from '../../essais/lancer';

let services: Services;
beforeAll(async () => {
  services = await lancer();
});
afterAll(() => services.arreter());

const ETAT = { df_player_v1: '{"vhagar":{"owned":true}}', df_research_v1: '{}' };

test('a cloud copy is replaced only by who saw its last state', async () => {
  const { id, supabase } = await services.joueur();
  const etats = () => supabase.from('user_state');
  expect((await etats().select('data').maybeSingle()).data).toBeNull();

  const premiere = { user_id: id, data: ETAT, updated_at: '2026-01-02T03:04:05.678Z' };
  expect((await etats().upsert(premiere, { onConflict: 'user_id' })).status).toBe(201);
  expect((await etats().insert(premiere)).status).toBe(409);
  expect((await etats().upsert({ user_id: id, data: {} }, { onConflict: 'user_id' })).error).toBeNull();
  const { data: lu } = await etats().select('data,updated_at').eq('user_id', id).single();
  expect(lu).toEqual({ data: {}, updated_at: '2026-01-02T03:04:05.678+00:00' });

  // A time with microseconds, as the database itself sets it, is found again too
  const { data: neuf } = await etats()
    .update({ data: ETAT, updated_at: '2026-01-02T03:04:06.123456+00:00' })
    .eq('user_id', id)
    .eq('updated_at', lu?.updated_at)
    .select('updated_at');
  const remplacer = (vu: string) =>
    etats().update({ data: {} }).eq('user_id', id).eq('updated_at', vu).select('data');
  expect((await remplacer(lu?.updated_at)).data).toEqual([]);
  expect((await etats().select('data').single()).data).toEqual({ data: ETAT });
  expect((await remplacer(neuf?.[0]?.updated_at)).data).toEqual([{ data: {} }]);
});

test("another player's rows can't be read, written or claimed", async () => {
  const ana = await services.joueur();
  const bob = await services.joueur();
  await ana.supabase.from('user_state').insert({ user_id: ana.id, data: ETAT });
  await bob.supabase.from('user_state').insert({ user_id: bob.id, data: {} });
  const etats = bob.supabase.from('user_state');

  expect((await etats.select('data').eq('user_id', ana.id)).data).toEqual([]);
  expect((await etats.update({ data: {} }).eq('user_id', ana.id).select()).data).toEqual([]);
  expect((await etats.delete().eq('user_id', ana.id).select()).data).toEqual([]);
  expect((await etats.upsert({ user_id: ana.id, data: {} }, { onConflict: 'user_id' })).status).toBe(403);
  expect((await etats.update({ user_id: ana.id }).eq('user_id', bob.id)).status).toBe(403);
  expect((await bob.supabase.from('profiles').select('id')).data).toEqual([{ id: bob.id }]);
  expect((await ana.supabase.from('user_state').select('data')).data).toEqual([{ data: ETAT }]);
});

test('a guest and a forged token read nothing', async () => {
  const { id, jeton } = await services.joueur();
  expect((await services.client().from('user_state').select()).status).toBe(401);
  const [entete, , signature] = jeton.split('.');
  const contenu = Buffer.from(JSON.stringify({ sub: id, exp: 9e9, role: 'authenticated' })).toString(
    'base64url',
  );
  for (const forge of [`${entete}.${contenu}.${signature}`, `${entete}.${contenu}.`, 'x'])
    expect(
      (await fetch(`${services.url}/rest/v1/user_state`, { headers: { authorization: `Bearer ${forge}` } }))
        .status,
    ).toBe(401);
});

test('a phone keeps its one registration, which follows whoever is signed in on it', async () => {
  const { id, supabase } = await services.joueur();
  const invite = services.client();
  const telephone = async () =>
    (await services.controler('lignes/push_jetons')).map((ligne: Record<string, unknown>) => [
      ligne.user_id,
      ligne.langue,
    ]);
  const demande = { p_token: 'T1', p_plateforme: 'android', p_langue: 'fr', p_prefs: { codes: true } };

  expect(await supabase.rpc('push_enregistrer', demande)).toMatchObject({ status: 204, error: null });
  expect(await telephone()).toEqual([[id, 'fr']]);
  expect((await supabase.from('push_jetons').select()).status).toBe(403);
  await invite.rpc('push_enregistrer', { ...demande, p_langue: 'en' });
  expect(await telephone()).toEqual([[null, 'en']]);
  await invite.rpc('push_detacher', { p_token: 'T1' });
  expect(await telephone()).toEqual([]);
  expect((await invite.rpc('push_inconnue', { p_token: 'T1' })).status).toBe(404);
});

test('rows are picked, ordered and cut as the client asks', async () => {
  const { id, supabase } = await services.joueur();
  await supabase.from('user_state').insert({ user_id: id, data: {}, updated_at: '2026-01-02T03:04:05Z' });
  const trouve = async (colonne: string, operateur: string, valeur: string) =>
    (await supabase.from('user_state').select('user_id').filter(colonne, operateur, valeur)).data?.length;
  const jour = '2026-01-02T03:04:05+00:00';
  expect(await trouve('updated_at', 'gt', '2026-01-01')).toBe(1);
  expect(await trouve('updated_at', 'lt', jour)).toBe(0);
  expect(await trouve('updated_at', 'lte', jour)).toBe(1);
  expect(await trouve('updated_at', 'neq', jour)).toBe(0);
  expect(await trouve('updated_at', 'is', 'null')).toBe(0);
  expect(await trouve('updated_at', 'not.is', 'null')).toBe(1);
  expect(await trouve('user_id', 'in', `(${crypto.randomUUID()},"${id}")`)).toBe(1);
  expect(await trouve('user_id', 'in', '()')).toBe(0);

  const lus = supabase.from('user_state').select('user_id').order('updated_at', { ascending: false });
  expect((await lus.range(1, 5)).data).toEqual([]);
  expect((await supabase.from('user_state').select('user_id; drop table x')).status).toBe(400);
  expect((await supabase.from('user_state').delete()).status).toBe(400);
  expect((await supabase.from('unknown').select()).status).toBe(404);
});
