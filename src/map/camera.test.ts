import { glisser, pincer, poseEntiere, poseEnVol, sertEncore, tracerVol, versMonde, vueDe } from './camera';
import { creerCanal } from './canal';

const CADRE = { w: 400, h: 800, haut: 100, bas: 700 };
const CENTRE = { x: 200, y: 400 };
const POSE = { tx: -800, ty: -1200, s: 1 };
const pres = (x: number, y: number) => ({ x: expect.closeTo(x), y: expect.closeTo(y) });

test('the whole world fits the band, when there is one', () => {
  const pose = poseEntiere(CADRE);
  expect(pose?.s).toBeCloseTo(0.1775, 4);
  expect(pose && versMonde(pose, CENTRE)).toEqual(pres(1040, 1656));
  expect([poseEntiere({ ...CADRE, w: 0 }), poseEntiere({ ...CADRE, bas: 100 })]).toEqual([null, null]);
});

test('a flight brings its target under the anchor, as far as the bounds allow', () => {
  const ancre = { x: 200, y: 700 };
  const vol = tracerVol(POSE, CADRE, ancre, { x: 500, y: 900 }, 3);
  expect([poseEnVol(vol, 0), poseEnVol(vol, 0.5).s]).toEqual([POSE, 2]);
  expect(versMonde(poseEnVol(vol, 1), ancre)).toEqual(pres(500, 900));
  const auBord = tracerVol(POSE, CADRE, ancre, { x: 500, y: 0 }, 3);
  expect(versMonde(poseEnVol(auBord, 1), CENTRE)).toEqual(pres(500, 0));
});

test('a zoom keeps its anchor and grows by a constant factor', () => {
  const ancre = { x: 50, y: 150 };
  const miChemin = poseEnVol(tracerVol(POSE, CADRE, ancre, null, 4), 0.5);
  expect([miChemin.s, versMonde(miChemin, ancre)]).toEqual([2, pres(850, 1350)]);
});

test.each([
  [50, 20, 70],
  [100, 20, 107],
  [150, -20, 130],
  [0, -20, -7],
  [-50, 20, -30],
])('between 0 and 100, from %i a step of %i leads to %i', (depart, pas, arrivee) => {
  expect(glisser(depart, pas, 0, 100)).toBe(arrivee);
});

test.each([
  [1.5, 1.5],
  [3, 3 ** 0.3],
  [0.25, 0.25 ** 0.3],
])('a pinch of %d resists only beyond the limits, and keeps its centre', (facteur, echelle) => {
  const pose = pincer(POSE, facteur, CENTRE, { sMin: 0.5, sMax: 2 });
  expect([pose.s, versMonde(pose, CENTRE)]).toEqual([echelle, pres(1000, 1600)]);
});

test.each([
  ['a pan inside the margin', { tx: -939 }, true],
  ['a pan out of it', { tx: -941 }, false],
  ['a pan out of its top', { ty: -919 }, false],
  ['a small zoom', { s: 1.12 }, true],
  ['a larger one', { s: 1.13 }, false],
  ['a small one across a threshold', { s: 0.94 }, false],
])('after %s, the drawing still serves: %j, %s', (_, ecart, sert) => {
  expect(sertEncore(vueDe(POSE, CADRE), vueDe({ ...POSE, ...ecart }, CADRE))).toBe(sert);
});

test('view reports: the first at once, then the latest of every 100 ms, and the last to a late receiver', () => {
  jest.useFakeTimers();
  const canal = creerCanal();
  const recues: number[] = [];
  const envoyer = (s: number) => canal.envoyer(vueDe({ ...POSE, s }, CADRE));
  const quitter = canal.ecouter(({ s }) => recues.push(s));
  [1, 2, 3].forEach(envoyer);
  jest.advanceTimersByTime(99);
  expect(recues).toEqual([1]);
  jest.advanceTimersByTime(300);
  [4, 5].forEach(envoyer);
  quitter();
  expect([recues, jest.getTimerCount()]).toEqual([[1, 3, 4], 0]);
  canal.ecouter(({ s }) => recues.push(s));
  expect(recues).toEqual([1, 3, 4, 5]);
});
