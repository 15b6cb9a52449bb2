import { lireParcours, suiviDe } from './parcours';

const parcours = { id: 'p1', etat: 'encours', modeles: {} };

test.each([
  ['nothing', null],
  ['an error', { error: 'unauthorized' }],
  ['no journey', { ...parcours, aucun: true }],
  ['a service that is being updated', { ...parcours, indisponible: true }],
  ['a state of another version', { ...parcours, etat: 'pause' }],
])('an answer without a journey is none: %s', (_, reponse) => {
  expect(lireParcours(reponse)).toBeNull();
});

test.each([
  [{ etat: 'prete', resultat: { armies: [] } }, 'fait'],
  // the engine reports what it can't do as a result
  [{ etat: 'prete', resultat: { erreur: 'moins de 4 dragons' } }, 'echec'],
  [{ etat: 'calcul' }, 'encours'],
  [{ etat: 'attente' }, 'attente'],
  [{ etat: 'attente', file: true }, 'file'],
  [{ etat: 'saute' }, 'saute'],
  [{ etat: 'annule' }, 'annule'],
  [{ etat: 'constructor' }, 'attente'],
  [undefined, 'attente'],
])('the tracker tells where a model is: %j', (brasier, etat) => {
  const lu = lireParcours({ ...parcours, modeles: { brasier } });
  expect(lu && suiviDe(lu)).toEqual({ brasier: etat, cascade: 'attente', arbitre: 'attente' });
});
