import { randomBytes } from 'node:crypto';
import { lancer } from './essais/lancer';

test('saves reuse the room of those that they replace', async () => {
  const services = await lancer();
  try {
    const { id, supabase } = await services.joueur();
    for (let i = 0; i < 100; i++) {
      // Random, or the database would compress it
      const data = { df_player_v1: randomBytes(300_000).toString('base64') };
      expect((await supabase.from('user_state').upsert({ user_id: id, data })).error).toBeNull();
    }
    const [{ lignes, journal }] = await services.controler(
      'sql',
      "select pg_total_relation_size('user_state') as lignes, (select sum(size)::float8 from pg_ls_waldir()) as journal",
    );
    // Of 40 MB saved; the journal is made of files of 16 MiB
    expect(lignes).toBeLessThan(5e6);
    expect(journal).toBeLessThan(40e6);
  } finally {
    await services.arreter();
  }
});

test('the database knows what has come into a table since the start', async () => {
  const services = await lancer();
  const connu = async () => {
    const [{ n }] = await services.controler(
      'sql',
      "select count(*)::int as n from pg_stats where schemaname = 'chat' and tablename = 'serveurs'",
    );
    return n > 0;
  };
  try {
    await services.joueur();
    expect(await connu()).toBe(false);
    await services.controler(
      'sql',
      'insert into chat.serveurs (nom) select md5(n::text) from generate_series(1, 30000) n',
    );
    const { id, supabase } = await services.joueur();
    await supabase.from('user_state').upsert({ user_id: id, data: {} });
    expect(await connu()).toBe(true);
  } finally {
    await services.arreter();
  }
});
