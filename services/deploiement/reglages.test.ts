import { lireDeploiement } from './reglages';

const TOUT = {
  EXPO_PUBLIC_SUPABASE_URL: 'https://projet.example.org/',
  EXPO_PUBLIC_SITE_URL: 'https://korvane.example.org',
  EXPO_PUBLIC_SUPABASE_ANON_KEY: 'public-key',
  EXPO_PUBLIC_CONTACT_EMAIL: 'equipe@example.org',
  EXPO_PUBLIC_REDEEM_URL: 'https://codes.example.org',
  KORVANE_BASE: 'postgres://nous:cache@base.example.org/postgres',
  KORVANE_SMTP: 'smtps://nous:cache@mail.example.org',
  KORVANE_SECRET: 'cache'.repeat(7),
};

test('the services are local unless a setting, or the project of the build, asks for a deployment', () => {
  const { EXPO_PUBLIC_SITE_URL, EXPO_PUBLIC_SUPABASE_URL } = TOUT;
  expect(lireDeploiement({ EXPO_PUBLIC_SITE_URL })).toBeNull();
  expect(lireDeploiement({ EXPO_PUBLIC_SUPABASE_URL: 'http://localhost:4310' })).toBeNull();
  const manquants = /KORVANE_BASE is missing.*KORVANE_SMTP is missing.*KORVANE_SECRET is missing/s;
  expect(() => lireDeploiement({ EXPO_PUBLIC_SUPABASE_URL })).toThrow(manquants);
  expect(() => lireDeploiement({}, EXPO_PUBLIC_SUPABASE_URL)).toThrow(manquants);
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
