import { Platform } from 'react-native';
import { ecrireTexte } from '@/core/store';
import { monter } from '../essai';
import { tailleDuTitre } from '../page/GrandTitre';
import { Txt } from './Txt';

afterEach(() => {
  jest.restoreAllMocks();
  ecrireTexte('kr-locale', null);
});

test.each([
  ['tr', 'giriş ışığı', 'GİRİŞ IŞIĞI'],
  ['fr', 'saisie', 'SAISIE'],
])("on a phone %s gets its own capitals, not those of the phone's language", (locale, texte, capitales) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  ecrireTexte('kr-locale', locale);
  expect(monter(<Txt v="eyebrow">{texte}</Txt>).container.textContent).toBe(capitales);
});

// the widths are those of the title's face at 29
test.each([
  ['Nutzungsbedingungen', 370],
  ['Die Schnellzusammenstellung', 433],
])('the title %s shrinks until its word fits a small phone', (titre, largeur) => {
  const dessinee = (largeur * tailleDuTitre(titre, 328)) / 29;
  expect(dessinee).toBeLessThan(328);
  expect(dessinee).toBeGreaterThan(280);
});

test.each(["Conditions générales d'utilisation", 'プライバシーポリシーと個人情報の取り扱いについて'])(
  'the title %s keeps its size',
  (titre) => expect(tailleDuTitre(titre, 328)).toBe(29),
);
