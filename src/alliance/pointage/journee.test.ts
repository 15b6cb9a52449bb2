/*
 * Exercises the attendance store without a screen, in a small fake world with one member, Bob. The
 * helper opens the current day and returns the store, switches for the answer to a write and for
 * whether the leader is looking, and logs of writes and announcements. Tests reload by hand after
 * a change of day, since moving only asks for a read and doesn't perform it.
 */
import type { ReponseEcriture } from '../requetes';
import { lirePointageJour, type PointageJour } from './jour';
import { creerJournee } from './journee';

jest.mock('@/core/api', () => ({}));

const JOUR = '2024-03-31';
const FAIT: ReponseEcriture = { ok: true, statut: 200, j: {} };
const PERDU: ReponseEcriture = { ok: false, statut: 0, j: {} };
/**
 * Acts as the translator and gives back the key, so expectations name keys instead of sentences.
 */
const mots = (cle: unknown) => `${cle}`;

/** The current day, open in its tab. */
async function ouvrir() {
  const monde = { regarde: true, reponse: FAIT as ReponseEcriture | Promise<ReponseEcriture> };
  const ecrits: string[] = [];
  const annonces: [string, string?][] = [];
  const journee = creerJournee('', {
    // Bob comes back without a record on every read, so one that shows after a reload can only be
    // what the store kept of its own taps.
    lire: async (jour) =>
      lirePointageJour({ jour: jour || JOUR, lignes: [{ id: 1, pseudo: 'Bob' }] }) as PointageJour,
    async ecrire({ action }) {
      ecrits.push(action);
      return monde.reponse;
    },
    regarde: () => monde.regarde,
    annoncer: (annonce, jour) => annonces.push([annonce.mots(mots), jour]),
  });
  const relire = () => journee.charger(new AbortController().signal);
  await relire();
  const bob = () => journee.lire().tenu?.lignes[0];
  async function pointer(ligne = bob()) {
    if (ligne) await journee.poser(ligne, 'p-50', { touche: 'participation' });
  }
  return { monde, journee, ecrits, annonces, relire, bob, pointer };
}

test('what is still being recorded shows after a visit to another day, which it leaves alone', async () => {
  const { monde, journee, relire, bob, pointer } = await ouvrir();
  // The write hangs until resolve is called, and the tap isn't awaited, so both changes of day
  // happen while it is under way.
  const { promise, resolve } = Promise.withResolvers<ReponseEcriture>();
  monde.reponse = promise;
  const fin = pointer();
  journee.avancer(-1);
  await relire();
  expect([journee.lire().tenu?.jour, bob()?.pointage]).toEqual(['2024-03-30', null]);
  journee.avancer(1);
  await relire();
  expect(bob()?.pointage).toMatchObject({ participation: 50 });
  resolve(FAIT);
  await fin;
  // The answer carries no record of its own, so the store keeps the one that it was already
  // showing.
  expect(bob()?.pointage).toMatchObject({ participation: 50 });
});

test('a tap on a row is about its day, though another has come since', async () => {
  const { journee, relire, bob, pointer } = await ouvrir();
  // Taken before the move, as a late tap would hold it; bob() would by then give the row of the
  // 30th.
  const ligne = bob();
  journee.avancer(-1);
  await relire();
  await pointer(ligne);
  expect([journee.lire().tenu?.jour, bob()?.pointage]).toEqual(['2024-03-30', null]);
});

// On the tab, the lost row is announced without a day and the refusal goes to the message line.
// Off it, both are announced with their day, the refusal first, because it is told before the
// record is put back.
test.each([
  [true, [['Bob · plans.erreur', undefined]], 'app.sansReponse'],
  [
    false,
    [
      ['app.sansReponse', JOUR],
      ['Bob · plans.erreur', JOUR],
    ],
    undefined,
  ],
])('a lost tap is told where the leader looks by then; on the tab: %s', async (regarde, dites, ligne) => {
  const { monde, journee, annonces, bob, pointer } = await ouvrir();
  Object.assign(monde, { regarde, reponse: PERDU });
  await pointer();
  expect(bob()?.pointage).toBeNull();
  expect(annonces).toEqual(dites);
  expect(journee.lire().issue?.mots(mots)).toBe(ligne);
});

test('neither a pre-fill that found nothing to do nor a loss that was told keeps a day from being validated', async () => {
  const { monde, journee, ecrits, pointer } = await ouvrir();
  // Without suggestions it writes nothing, which is why the log below begins with the tap.
  journee.preremplir();
  monde.reponse = PERDU;
  await pointer();
  monde.reponse = FAIT;
  // With no pre-fill under way, only records lost from this call on would hold the validation
  // back, and the earlier loss doesn't count.
  await journee.conclure('valider', 'pt.valideOk');
  expect(ecrits).toEqual(['pointer', 'valider']);
});
