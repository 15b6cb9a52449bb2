import { aSonTour, charger, entrer, tourDeRole } from './affluence';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

test('when memory is short, the largest of whoever keeps most gives way', () => {
  const cedes: string[] = [];
  const charges = [
    ['ana', 10e6],
    ['eve', 60e6],
    ['eve', 30e6],
    ['bob', 50e6],
    ['ana', 7e6],
    ['bob', 5e6],
  ].map(([qui, octets]) => {
    const charge = charger(`${qui}`, () => cedes.push(`${qui} ${octets}`));
    charge.compter(Number(octets));
    return charge;
  });
  expect(cedes).toEqual(['eve 60000000']);
  // What has given way counts no more, and neither does what is gone
  charges[1]?.compter(90e6);
  charges[3]?.rendre();
  const derniere = charger('eve', () => cedes.push('eve'));
  derniere.compter(100e6);
  expect(cedes).toHaveLength(1);
  for (const { rendre } of [...charges, derniere]) rendre();
});

test('what nobody has heard of for a while gives way before an upload that goes on', async () => {
  const cedes: string[] = [];
  const tenir = (nom: string, octets: number) => {
    const charge = charger(nom, () => cedes.push(nom));
    charge.compter(octets);
    return charge;
  };
  const charges = [tenir('dripping', 60e6), tenir('answered', 60e6)];
  charges[1]?.completer();
  for (let i = 0; i < 6; i++) {
    await jest.advanceTimersByTimeAsync(1000);
    charges[0]?.compter(300);
  }
  charges.push(tenir('upload', 70e6));
  expect(cedes).toEqual(['dripping']);
  for (const { rendre } of charges) rendre();
});

test('when memory runs short, large bodies wait for the one that has come furthest, unless it has stopped', async () => {
  const [ana, bob, eve] = ['ana', 'bob', 'eve'].map((qui) => charger(qui, () => {}));
  ana?.compter(70e6);
  ana?.completer();
  bob?.compter(60e6);
  eve?.compter(5000);
  const continuent: string[] = [];
  const suivre = (nom: string, charge: typeof ana) => charge?.patienter().then(() => continuent.push(nom));
  const tous = [suivre('bob', bob), suivre('ana', ana), suivre('eve', eve)];
  await jest.advanceTimersByTimeAsync(5000);
  expect(continuent).toEqual(['ana', 'eve']);
  ana?.rendre();
  await jest.advanceTimersByTimeAsync(50);
  expect(continuent).toEqual(['ana', 'eve', 'bob']);
  // Nobody waits for one that has stopped halfway
  const arretee = charger('gil', () => {});
  arretee.compter(80e6);
  tous.push(suivre('bob again', bob));
  await jest.advanceTimersByTimeAsync(2000);
  expect(continuent).toHaveLength(3);
  await jest.advanceTimersByTimeAsync(100);
  expect(continuent).toHaveLength(4);
  await Promise.all(tous);
  for (const charge of [bob, eve, arretee]) charge?.rendre();
});

test('a large upload neither waits nor gives way for ten that have come drop by drop for a while', async () => {
  const cedes: string[] = [];
  const tenir = (nom: string) => charger(nom, () => cedes.push(nom));
  const lentes = Array.from({ length: 10 }, (_, i) => tenir(`slow ${i}`));
  for (const { compter } of lentes) compter(13e6);
  for (let i = 0; i < 12; i++) {
    await jest.advanceTimersByTimeAsync(1000);
    for (const { compter } of lentes) compter(50e3);
  }
  const pressee = tenir('upload');
  pressee.compter(2e6);
  await pressee.patienter();
  pressee.compter(28e6);
  expect(cedes).toEqual(['slow 0', 'slow 1']);
  for (const { rendre } of [...lentes, pressee]) rendre();
});

test('a leader on a slow line doesn’t give way for what ten others have just filled with small requests', async () => {
  const cedes: string[] = [];
  const tenir = (nom: string) => charger(nom, () => cedes.push(nom));
  const leader = tenir('leader');
  for (let i = 0; i < 20; i++) {
    leader.compter(1e6);
    await jest.advanceTimersByTimeAsync(1000);
  }
  const autres = Array.from({ length: 200 }, (_, i) => tenir(`eve ${i % 10}`));
  for (const { compter } of autres) compter(900e3);
  expect(cedes.length).toBeGreaterThan(0);
  expect(cedes).not.toContain('leader');
  for (const { rendre } of [leader, ...autres]) rendre();
});

test('a caller’s heavy requests take turns, and nobody else waits for them', async () => {
  const commencees: string[] = [];
  const finir: (() => void)[] = [];
  const demander = (qui: string, octets: number) =>
    aSonTour(qui, octets, false, () => {
      commencees.push(qui);
      return new Promise<void>((resoudre) => finir.push(resoudre));
    });
  const toutes = [...Array(6).fill('eve'), 'ana'].map((qui) => demander(qui, 120e3));
  await jest.advanceTimersByTimeAsync(20);
  expect(commencees).toEqual(['eve', 'eve', 'eve', 'eve', 'ana']);
  while (finir.length > 0) {
    finir.shift()?.();
    await jest.advanceTimersByTimeAsync(20);
  }
  await Promise.all(toutes);
  expect(commencees).toHaveLength(7);
});

test('others are heard between requests that are answered at once', async () => {
  let repondues = 0;
  const toutes = Array.from({ length: 12 }, async () => {
    await aSonTour('eve', 120e3, false, async () => repondues++);
  });
  for (const attendues of [4, 8, 12]) {
    // As a burst arrives: each request is answered before the next is read
    for (let i = 0; i < 50; i++) await null;
    expect(repondues).toBe(attendues);
    await jest.advanceTimersByTimeAsync(20);
  }
  await Promise.all(toutes);
});

test('large rows are written one at a time, and pictures wait for none of them', async () => {
  const commencees: string[] = [];
  const demander = (qui: string, lourde: boolean) =>
    aSonTour(qui, 8e6, lourde, async () => {
      commencees.push(qui);
    });
  const toutes = [
    demander('eve', true),
    demander('eve', true),
    demander('bob', true),
    demander('ana', false),
  ];
  await jest.advanceTimersByTimeAsync(0);
  expect(commencees).toEqual(['eve', 'ana']);
  await jest.advanceTimersByTimeAsync(100);
  await Promise.all(toutes);
});

test('a leader’s large pictures wait only for what came before them', async () => {
  const commencees: number[] = [];
  const toutes = [12e6, 12e6, 12e6, 12e6, 30e6, 12e6, 12e6].map((octets) =>
    aSonTour('ana', octets, false, async () => {
      commencees.push(octets);
      await new Promise((resoudre) => setTimeout(resoudre, commencees.length * 100));
    }),
  );
  await jest.advanceTimersByTimeAsync(2000);
  await Promise.all(toutes);
  expect(commencees.indexOf(30e6)).toBe(4);
});

test('uploads that wait for another machine keep no place', async () => {
  const commencees: string[] = [];
  const toutes = ['ana', 'bob', 'eve'].map((qui) =>
    aSonTour(qui, 30e6, false, async (liberer) => {
      commencees.push(qui);
      if (qui !== 'bob') liberer();
      await new Promise((resoudre) => setTimeout(resoudre, 1000));
    }),
  );
  await jest.advanceTimersByTimeAsync(500);
  expect(commencees).toEqual(['ana', 'bob']);
  await jest.advanceTimersByTimeAsync(2000);
  await Promise.all(toutes);
});

test('whoever leaves waits no longer, and what they asked for is never done', async () => {
  const visite = new AbortController();
  const faites: string[] = [];
  const demander = (nom: string, octets: number, depart?: AbortSignal) =>
    aSonTour('eve', octets, true, async () => faites.push(nom), depart);
  const premiere = demander('first', 9e6);
  const quittee = expect(demander('left', 9e6, visite.signal)).rejects.toBe('gone');
  const derniere = demander('last', 9e6);
  visite.abort('gone');
  await quittee;
  await jest.advanceTimersByTimeAsync(20);
  await Promise.all([premiere, derniere]);
  expect(faites).toEqual(['first', 'last']);
});

test('a thousand requests of one address leave the door open for another', async () => {
  const { signal: depart } = new AbortController();
  const entrees = { eve: 0, ana: 0 };
  const arriver = (adresse: 'eve' | 'ana') => entrer({ adresse, depart }).then(() => entrees[adresse]++);
  const toutes = [...Array.from({ length: 1000 }, () => arriver('eve')), arriver('ana')];
  await jest.advanceTimersByTimeAsync(0);
  expect(entrees).toEqual({ eve: 32, ana: 1 });
  await jest.advanceTimersByTimeAsync(1000);
  await Promise.all(toutes);
});

test('answers begin one after the other, each caller’s in turn', async () => {
  const commencees: string[] = [];
  const toutes = ['eve', 'eve', 'eve', 'bob', 'bob', 'ana'].map((qui) =>
    tourDeRole(qui).then(() => commencees.push(qui)),
  );
  await jest.runAllTimersAsync();
  await Promise.all(toutes);
  expect(commencees).toEqual(['eve', 'bob', 'ana', 'eve', 'bob', 'eve']);
});

test('a hundred short answers wait for one round of the process, not for a hundred', async () => {
  let commencees = 0;
  for (let i = 0; i < 100; i++) void tourDeRole(`guest ${i}`).then(() => commencees++);
  await jest.advanceTimersToNextTimerAsync();
  expect(commencees).toBe(100);
});
