import { lireDeploiement } from './reglages';

const ADRESSES = {
  EXPO_PUBLIC_SUPABASE_URL: 'https://projet.example.org/',
  EXPO_PUBLIC_SITE_URL: 'https://korvane.example.org',
};
const TOUT = {
  ...ADRESSES,
  EXPO_PUBLIC_SUPABASE_ANON_KEY: 'public-key',
  EXPO_PUBLIC_CONTACT_EMAIL: 'equipe@example.org',
  EXPO_PUBLIC_REDEEM_URL: 'https://codes.example.org',
  KORVANE_BASE: 'postgres://nous:cache@base.example.org/postgres',
  KORVANE_SMTP: 'smtps://nous:cache@mail.example.org',
  KORVANE_SECRET: 'cache'.repeat(7),
};

test("a build's addresses alone leave the services local", () => {
  expect(lireDeploiement(ADRESSES)).toBeNull();
  expect(lireDeploiement(TOUT)).toMatchObject({
    projet: 'https://projet.example.org',
    ecoute: '127.0.0.1',
    relais: 1,
  });
});

test.each([
  ...Object.keys(TOUT).map((nom) => [nom, '']),
  ['KORVANE_BASE', 'nous:cache@base.example.org'],
  ['KORVANE_SMTP', 'https://nous:cache@mail.example.org'],
  ['KORVANE_SECRET', 'cache'],
  ['EXPO_PUBLIC_SUPABASE_URL', 'http://projet.example.org'],
  ['EXPO_PUBLIC_SITE_URL', 'https://example.org/cache'],
  ['KORVANE_RELAIS', 'yes'],
])('%s="%s" stops the start, and is named without being quoted', (nom, valeur) => {
  const lire = () => lireDeploiement({ ...TOUT, [nom]: valeur });
  expect(lire).toThrow(new RegExp(`incomplete.\\n  ${nom} .*$`));
  expect(lire).not.toThrow('cache');
});
