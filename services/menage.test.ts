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
  const connues = async () => {
    const [{ colonnes }] = await services.controler(
      'sql',
      "select array_agg(attname::text order by attname) as colonnes from pg_stats where tablename = 'push_jetons'",
    );
    return colonnes;
  };
  try {
    await services.joueur();
    expect(await connues()).toBeNull();
    await services.controler(
      'sql',
      `insert into push_jetons (jeton, prefs, plateforme, langue)
       select md5(n::text), jsonb_build_array(n), 'android', 'fr' from generate_series(1, 30000) n`,
    );
    const { id, supabase } = await services.joueur();
    await supabase.from('user_state').upsert({ user_id: id, data: {} });
    expect(await connues()).toContain('jeton');
  } finally {
    await services.arreter();
  }
});
