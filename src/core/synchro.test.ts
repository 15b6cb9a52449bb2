import { aUneBase, cliche, lireCedees, modifie, oublierCedees, ranger } from './registre';
import { synchro } from './synchro';
import { creerLigne, creerMagasin, souffler } from './synchro.jest';

const FOSSE = 'df_player_v1';
const RELIQUES = 'df_heirloom_v1';
const RESULTAT = 'df_reco_sim_v4_brasier';

let ligne: ReturnType<typeof creerLigne>;
let heure = 1_700_000_000_000;
const enLigne = () => ligne.textes()[FOSSE];

/** What befalls a call: refused, done without an answer, or done and answered when the test says so. */
type Sort = 'ok' | 'refus' | 'perdu' | 'lent';

/** An app that has just started, before its first merge. */
function demarrer(magasin = creerMagasin()) {
  const sorts: Sort[] = [];
  const retenus: (() => unknown)[] = [];
  const refuses: (() => unknown)[] = [];
  const nuage = ligne.par(async (servir) => {
    const sort = sorts.shift();
    if (sort === 'refus') refuses.push(servir);
    const reponse = sort === 'refus' ? undefined : servir();
    if (sort === 'lent') await new Promise<void>((suite) => retenus.push(suite));
    if (sort === 'perdu' || reponse === undefined) throw new Error('offline');
    return reponse;
  });
  const session = synchro('ana', nuage, magasin, () => (heure += 60_000));
  return {
    ...session,
    magasin,
    sorts,
    refuses,
    fosse: () => magasin.lire(FOSSE),
    cedees: () => lireCedees('ana', magasin),
    saisir: (texte: string, cle = FOSSE) => magasin.ecrire(cle, texte),
    async sauver(texte: string, cle = FOSSE) {
      magasin.ecrire(cle, texte);
      return session.enregistrer();
    },
    async sauverEnVain(texte: string, sort: Sort) {
      magasin.ecrire(FOSSE, texte);
      sorts.push('ok', sort);
      await expect(session.enregistrer()).rejects.toThrow('offline');
    },
    async repondre() {
      await souffler();
      retenus.shift()?.();
    },
  };
}

/** Two devices that agree on a roster. */
async function deux(fosse = '10') {
  const [a, b] = [demarrer(), demarrer()];
  await a.sauver(fosse);
  await b.fusionner();
  return [a, b] as const;
}

beforeEach(() => {
  ligne = creerLigne();
});

describe('the first merge', () => {
  test.each(['fusionner', 'enregistrer', 'tirer', 'verifier'] as const)(
    "comes first in %s: the account's text wins over a guest's",
    async (operation) => {
      await deux();
      const neuf = demarrer();
      neuf.saisir('guest');
      await neuf[operation]();
      expect([neuf.fosse(), enLigne(), neuf.fusionne()]).toEqual(['10', '10', true]);
    },
  );

  test.each([
    ['changed here', '11', '10', '11'],
    ['changed there', '10', '12', '12'],
    ['changed on both sides', '11', '12', '12'],
    ['empty here', '{}', '10', '10'],
  ])('of a record %s', async (_, ici, ailleurs, fin) => {
    const [a, b] = await deux();
    a.saisir(ici);
    await b.sauver(ailleurs);
    await demarrer(a.magasin).fusionner();
    expect([a.fosse(), enLigne(), modifie(a.magasin)]).toEqual([fin, fin, false]);
  });

  test('that fails leaves the account unread, also after a sign-out', async () => {
    const neuf = demarrer();
    neuf.saisir('guest');
    neuf.sorts.push('refus');
    await expect(neuf.fusionner()).rejects.toThrow();
    ranger('ana', neuf.magasin);
    expect([demarrer(neuf.magasin).fosse(), aUneBase(neuf.magasin)]).toEqual(['guest', false]);
  });
});

test('a save wins its conflict, even at the second try, and takes what it has not touched', async () => {
  const [a, b] = await deux();
  await b.sauver('12');
  await b.sauver('3', RELIQUES);
  await a.sauverEnVain('11', 'refus');
  expect(await a.enregistrer()).toEqual({ textes: { [FOSSE]: '11', [RELIQUES]: '3' }, cede: false });
});

test('a save that another device overtakes starts again from the new row', async () => {
  const [a, b] = await deux();
  a.sorts.push('lent');
  const sauve = a.sauver('11');
  await souffler();
  await b.sauver('12');
  await b.sauver('3', RELIQUES);
  await a.repondre();
  await sauve;
  expect(ligne.textes()).toEqual({ [FOSSE]: '11', [RELIQUES]: '3' });
});

test('the check takes what another device saved and tells the screens, but not over unsaved changes', async () => {
  const [a, b] = await deux();
  await b.sauver('12');
  expect([await a.verifier(), a.fosse(), a.magasin.signaux]).toEqual([true, '12', 1]);
  expect([await a.verifier(), modifie(a.magasin)]).toEqual([false, false]);
  await b.sauver('13');
  a.saisir('14');
  expect([await a.verifier(), await a.tirer(), a.fosse()]).toEqual([false, false, '14']);
});

test('the check takes the records without changes while others have some, whatever a clock says', async () => {
  const [a, b] = await deux();
  a.saisir('computed', RESULTAT);
  a.saisir('14');
  await b.sauver('3', RELIQUES);
  expect([await a.verifier(), a.magasin.lire(RELIQUES), a.fosse()]).toEqual([true, '3', '14']);
  // a device whose clock has fallen behind
  heure -= 3_600_000;
  await b.sauver('4', RELIQUES);
  expect([await a.verifier(), a.magasin.lire(RELIQUES)]).toEqual([true, '4']);
  // a record that another device has changed too is still to be settled once it has no change here
  await b.sauver('12');
  expect([await a.verifier(), a.fosse()]).toEqual([false, '14']);
  a.saisir('10');
  expect([await a.verifier(), a.fosse()]).toEqual([true, '12']);
});

const fosse = (niveaux: Record<string, number>) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(niveaux).map(([id, level]) => [id, { owned: true, level }])),
  );
const raises = (syrax: number) => fosse({ syrax });

describe('what two devices change apart', () => {
  const suites = ['a new start', 'a return', 'enregistrer'] as const;

  test.each(suites)('survives on both, and of one dragon one level does: %s', async (suite) => {
    let [a, b] = await deux(fosse({ syrax: 10, vhagar: 10, caraxes: 10 }));
    a.saisir(fosse({ syrax: 11, vhagar: 11, caraxes: 10 }));
    await b.sauver(fosse({ syrax: 10, vhagar: 15, caraxes: 15 }));
    if (suite === 'a new start') a = demarrer(a.magasin);
    if (suite === 'a return') a.revenir();
    await a[suite === 'enregistrer' ? suite : 'verifier']();
    const vhagar = suite === 'enregistrer' ? 11 : 15;
    const fusion = fosse({ syrax: 11, vhagar, caraxes: 15 });
    expect([a.fosse(), enLigne(), modifie(a.magasin)]).toEqual([fusion, fusion, false]);
    expect([await b.verifier(), b.fosse()]).toEqual([true, fusion]);
    expect([a.cedees(), b.cedees()]).toEqual([vhagar === 11 ? '' : FOSSE, '']);
  });

  test('includes what is typed while a return is being read', async () => {
    const [a, b] = await deux(fosse({ syrax: 10, vhagar: 10 }));
    await b.sauver(fosse({ syrax: 15, vhagar: 10 }));
    a.revenir();
    a.sorts.push('ok', 'lent');
    const lecture = a.verifier();
    await souffler();
    a.saisir(fosse({ syrax: 10, vhagar: 11 }));
    await a.repondre();
    expect([await lecture, a.fosse()]).toEqual([true, fosse({ syrax: 15, vhagar: 11 })]);
    expect(enLigne()).toBe(a.fosse());
  });

  test('survives on an account that was empty, also after a sign-out', async () => {
    const [a, b] = [demarrer(), demarrer()];
    for (const appareil of [a, b]) await appareil.fusionner();
    a.saisir(fosse({ syrax: 11 }));
    ranger('ana', a.magasin);
    await b.sauver(fosse({ vhagar: 12 }));
    await demarrer(a.magasin).fusionner();
    expect(enLigne()).toBe(fosse({ vhagar: 12, syrax: 11 }));
  });
});

describe("a season's reset", () => {
  const SAISON = 'df_saison_v1';
  const choix = (choix: 'oui' | 'non') => JSON.stringify({ saison: '2026', choix });
  const anciens = fosse({ syrax: 37, vhagar: 12 });
  const neufs = fosse({ syrax: 1, vhagar: 1 });
  const tardifs = fosse({ syrax: 38, vhagar: 12, caraxes: 30 });
  const tousNeufs = fosse({ syrax: 1, vhagar: 1, caraxes: 1 });
  const reliques = (houseLevel: number, rang: number) => JSON.stringify({ houseLevel, nodes: { rang } });

  test.each(['a new start', 'verifier', 'tirer', 'enregistrer'] as const)(
    'is not undone by a device that did not know of it: %s',
    async (suite) => {
      let [a, b] = await deux(anciens);
      await b.sauver(reliques(42, 1), RELIQUES);
      await a.verifier();
      a.saisir(tardifs);
      a.saisir(reliques(43, 2), RELIQUES);
      b.saisir(choix('oui'), SAISON);
      b.saisir(reliques(0, 1), RELIQUES);
      await b.sauver(neufs);
      if (suite === 'a new start') a = demarrer(a.magasin);
      await a[suite === 'a new start' ? 'fusionner' : suite]();
      await a.enregistrer();
      expect([a.fosse(), enLigne(), a.cedees()]).toEqual([tousNeufs, tousNeufs, `${FOSSE},${RELIQUES}`]);
      // the game leaves the heirlooms their ranks
      expect(ligne.textes()[RELIQUES]).toBe(reliques(0, 2));
    },
  );

  test.each([
    ['made', undefined, anciens, 'oui', neufs, tousNeufs],
    ['taken back', choix('oui'), neufs, 'non', anciens, fosse({ syrax: 37, vhagar: 12, caraxes: 30 })],
  ] as const)('%s without network wins over levels from elsewhere', async (_, avant, de, fin, a, issue) => {
    const [ici, ailleurs] = [demarrer(), demarrer()];
    if (avant) ici.saisir(avant, SAISON);
    await ici.sauver(de);
    await ailleurs.fusionner();
    ici.saisir(choix(fin), SAISON);
    ici.saisir(a);
    await ailleurs.sauver(tardifs);
    await demarrer(ici.magasin).fusionner();
    expect([enLigne(), ligne.textes()[SAISON]]).toEqual([issue, choix(fin)]);
  });

  test.each(['ok', 'perdu'] as const)(
    'that both have made leaves each its new levels, and nobody is told of a loss: %s',
    async (sort) => {
      const [a, b] = await deux(anciens);
      if (sort === 'ok') {
        b.saisir(choix('oui'), SAISON);
        await b.sauver(neufs);
      }
      a.saisir(choix('oui'), SAISON);
      if (sort === 'perdu') {
        await a.sauverEnVain(neufs, 'perdu');
        await b.tirer();
      }
      await b.sauver(fosse({ syrax: 1, vhagar: 5 }));
      a.saisir(fosse({ syrax: 3, vhagar: 1 }));
      await a.enregistrer();
      expect([enLigne(), a.cedees()]).toEqual([fosse({ syrax: 3, vhagar: 5 }), '']);
    },
  );

  test('wins with its copies over the choice to keep the levels, but for those typed in since', async () => {
    const [a, b] = await deux(anciens);
    a.saisir(choix('oui'), SAISON);
    a.saisir(neufs);
    b.saisir(choix('non'), SAISON);
    await b.sauver(fosse({ syrax: 37, vhagar: 5 }));
    await demarrer(a.magasin).fusionner();
    expect([enLigne(), ligne.textes()[SAISON]]).toEqual([fosse({ syrax: 1, vhagar: 5 }), choix('oui')]);
  });

  test('says nothing of an account that the device has never read', async () => {
    await deux(anciens);
    const neuf = demarrer();
    neuf.saisir(choix('oui'), SAISON);
    neuf.saisir(fosse({ caraxes: 1 }));
    await neuf.fusionner();
    expect(enLigne()).toBe(anciens);
  });
});

describe('unsaved changes that give way', () => {
  test.each(['a new start', 'verifier', 'tirer', 'enregistrer'] as const)(
    'are told of until the player knows: %s',
    async (suite) => {
      let [a, b] = await deux(raises(10));
      // its answer is lost: the text counts as unsaved, and yields to a later one
      await a.sauverEnVain(raises(13), 'refus');
      await b.sauver(raises(12));
      if (suite === 'a new start') a = demarrer(a.magasin);
      await a[suite === 'a new start' ? 'fusionner' : suite]();
      expect([a.fosse(), a.cedees()]).toEqual([raises(12), FOSSE]);
      ranger('ana', a.magasin);
      a = demarrer(a.magasin);
      await a.fusionner();
      expect(a.cedees()).toBe(FOSSE);
      oublierCedees('ana', a.magasin);
      await a.verifier();
      expect(a.cedees()).toBe('');
    },
  );

  test('are told of when a guest signs in, and when an earlier session comes back', async () => {
    const [, b] = await deux(raises(10));
    const invite = demarrer();
    invite.saisir(raises(11));
    await invite.fusionner();
    expect(invite.cedees()).toBe(FOSSE);

    b.saisir('3', RELIQUES);
    ranger('ana', b.magasin);
    b.saisir('4', RELIQUES);
    expect(demarrer(b.magasin).cedees()).toBe(RELIQUES);
  });

  test.each([
    ['a computed result', RESULTAT, '1', '2'],
    ['what the other version tells too', FOSSE, raises(11), `{"vhagar":{"level":1},${raises(11).slice(1)}`],
    ['a record that was never filled in', RELIQUES, '{}', '3'],
  ])('go without a word when they are %s', async (_, cle, ici, ailleurs) => {
    const [a, b] = await deux(raises(10));
    a.saisir(ici, cle);
    await b.sauver(ailleurs, cle);
    const suite = demarrer(a.magasin);
    await suite.fusionner();
    expect([a.magasin.lire(cle), a.cedees()]).toEqual([ailleurs, '']);
  });
});

describe('after a lost answer', () => {
  test.each(['a new start', 'verifier', 'enregistrer'] as const)(
    'a dragon that another device has raised further is no loss: %s',
    async (suite) => {
      let [a, b] = await deux(raises(10));
      await a.sauverEnVain(raises(11), 'perdu');
      await b.tirer();
      await b.sauver(raises(12));
      if (suite === 'a new start') a = demarrer(a.magasin);
      await a[suite === 'a new start' ? 'fusionner' : suite]();
      expect([a.fosse(), a.cedees()]).toEqual([raises(12), '']);
    },
  );

  test('a save does not send the text again over what another device made of it', async () => {
    const [a, b] = await deux();
    await a.sauverEnVain('11', 'perdu');
    await b.tirer();
    await b.sauver(`${b.fosse()}+1`);
    expect(await a.enregistrer()).toEqual({ textes: { [FOSSE]: '11+1' }, cede: true });
  });

  test.each(['verifier', 'tirer', 'a new start', 'a sign-out'] as const)(
    'going back to the earlier text is a change, which survives: %s',
    async (suite) => {
      let [a] = await deux();
      await a.sauverEnVain('11', 'perdu');
      a.saisir('10');
      expect(modifie(a.magasin)).toBe(true);
      if (suite === 'a sign-out') ranger('ana', a.magasin);
      if (suite === 'verifier' || suite === 'tirer') await a[suite]();
      else a = demarrer(a.magasin);
      await a.enregistrer();
      expect([a.fosse(), enLigne(), modifie(a.magasin)]).toEqual(['10', '10', false]);
    },
  );

  test('an upload that is still under way cannot undo a change of mind', async () => {
    const [a] = await deux();
    await a.sauverEnVain('11', 'refus');
    a.saisir('10');
    await demarrer(a.magasin).fusionner();
    expect([a.refuses[0]?.(), enLigne()]).toEqual([false, '10']);
  });
});

test.each(['one window', 'two windows'])('a slow pull cannot undo a save in %s', async (ou) => {
  const [a] = await deux();
  let b = a;
  if (ou === 'two windows') {
    let libre: Promise<unknown> = Promise.resolve();
    a.magasin.seul = (operation) => {
      const suite = libre.then(operation);
      libre = suite;
      return suite;
    };
    b = demarrer(a.magasin);
  }
  a.sorts.push('lent');
  const operations = [a.tirer(), souffler().then(() => b.sauver('11'))];
  await souffler();
  await a.repondre();
  await Promise.all(operations);
  expect([a.fosse(), enLigne()]).toEqual(['11', '11']);
});

test('an ended session leaves the store to the next player, and their records out of its row', async () => {
  const [a] = await deux();
  a.sorts.push('lent');
  const operations = Promise.allSettled([a.tirer(), a.enregistrer()]);
  await souffler();
  a.terminer();
  ranger('ana', a.magasin);
  a.saisir("bo's", RELIQUES);
  await a.repondre();
  await operations;
  expect([cliche(a.magasin), ligne.textes()]).toEqual([{ [RELIQUES]: "bo's" }, { [FOSSE]: '10' }]);
});

test('an answer stays out of a store that another window has emptied meanwhile', async () => {
  const magasin = creerMagasin();
  magasin.ecrire('df_sync_user', '{"id":"ana"}');
  const a = demarrer(magasin);
  await a.sauver('10');
  a.sorts.push('lent');
  const tire = a.tirer();
  await souffler();
  ranger('ana', magasin);
  magasin.ecrire('df_sync_user', null);
  await a.repondre();
  await expect(tire).rejects.toThrow('ended');
  expect(cliche(magasin)).toEqual({});
});

describe('a full store', () => {
  const long = (lettre: string, n: number) => lettre.repeat(n);

  test('with room for a pulled text but not for its copy still follows the cloud', async () => {
    const [a, b] = await deux(long('a', 200));
    a.magasin.place = a.magasin.occupe() + 50;
    await b.sauver(long('b', 240));
    await a.tirer();
    expect([a.fosse(), modifie(a.magasin)]).toEqual([long('b', 240), false]);
    await b.sauver(long('c', 240));
    await a.enregistrer();
    expect(enLigne()).toBe(long('c', 240));
    a.saisir(`${long('c', 239)}d`);
    expect(modifie(a.magasin)).toBe(true);
  });

  test('that refuses the base does not keep the text, which would pass for an edit', async () => {
    const [a, b] = await deux();
    await b.sauver('11');
    a.magasin.refusees = ['df_sync_snap'];
    await expect(a.tirer()).rejects.toThrow('full');
    a.magasin.refusees = [];
    await b.sauver('12');
    await a.enregistrer();
    expect([a.fosse(), enLigne()]).toEqual(['12', '12']);
  });

  test('saves its last edit, and knows it', async () => {
    const [a] = await deux(long('a', 200));
    a.saisir(long('b', 300));
    a.magasin.place = a.magasin.occupe();
    await a.enregistrer();
    expect([enLigne(), modifie(a.magasin)]).toEqual([long('b', 300), false]);
  });

  test('that has filled up since still knows what it has sent: the newest edit survives a restart', async () => {
    const [a] = await deux(long('a', 200));
    a.saisir(long('b', 200));
    a.magasin.refusees = ['df_sync_snap'];
    a.magasin.place = a.magasin.occupe();
    await a.sauverEnVain(long('b', 200), 'perdu');
    a.magasin.refusees = [];
    a.saisir(long('c', 200));
    await demarrer(a.magasin).fusionner();
    expect([a.fosse(), enLigne()]).toEqual([long('c', 200), long('c', 200)]);
  });

  test('is not made by failed uploads: what the player types in next keeps its room', async () => {
    const [a] = await deux(long('a', 500_000));
    for (const lettre of 'bcdefgh') await a.sauverEnVain(long(lettre, 500_000), 'refus');
    expect(a.magasin.occupe()).toBeLessThan(2_100_000);
    a.saisir('10');
    await demarrer(a.magasin).fusionner();
    expect([a.fosse(), enLigne()]).toEqual(['10', '10']);
  });

  test('gives back what a session left, once', () => {
    const magasin = creerMagasin(400);
    magasin.ecrire(FOSSE, long('x', 250));
    ranger('ana', magasin);
    expect(cliche(magasin)).toEqual({});
    expect(demarrer(magasin).fosse()).toBe(long('x', 250));
    magasin.ecrire(FOSSE, 'y');
    expect(demarrer(magasin).fosse()).toBe('y');
  });
});
