import { estEmail } from '../hosted/auth/entrees';
import { estLocale } from '../provenance';

/** What the services need to serve a build that talks to the hosted service. */
export type Deploiement = {
  /** The address of the hosted project's database, with its password. */
  base: string;
  /** The address of the mail server, with its password. */
  smtp: string;
  /** The hosted project and the services' own public address, each without a trailing "/". */
  projet: string;
  origine: string;
  /** The project's public key. */
  cle: string;
  /** Signs links and seals channels. All processes share it, and the database never sees it. */
  secret: Buffer;
  /** The network address to listen on. */
  ecoute: string;
  /** How many proxies stand between a caller and the services. */
  relais: number;
};

const SECRET_MINIMAL = 32;

const protocole = (valeur: string) => URL.parse(valeur)?.protocol ?? '';

// Tokens and keys travel there: in the clear only within this machine
function estOrigine(valeur: string) {
  const url = URL.parse(valeur);
  return url !== null && url.href === `${url.origin}/` && (url.protocol === 'https:' || estLocale(url));
}

/**
 * Null when nothing asks for a deployment. An app that is built for a hosted `projet` does: the local services would
 * take its players for guests. What is missing or malformed is named, and never quoted: it may hold a password.
 */
export function lireDeploiement(
  env: Record<string, string | undefined>,
  projet = env.EXPO_PUBLIC_SUPABASE_URL,
): Deploiement | null {
  const local = !projet || estLocale(URL.parse(projet));
  if (local && !env.KORVANE_BASE && !env.KORVANE_SMTP && !env.KORVANE_SECRET) return null;
  const fautes: string[] = [];
  const lire = (nom: string, attendu: string, convient: (valeur: string) => boolean, defaut = '') => {
    const valeur = env[nom] || defaut;
    if (!convient(valeur)) fautes.push(`${nom} ${valeur ? 'must be' : 'is missing:'} ${attendu}`);
    return valeur;
  };
  const lireOrigine = (nom: string, de: string) =>
    URL.parse(lire(nom, `the https address of ${de}, without a path`, estOrigine))?.origin ?? '';

  const deploiement = {
    base: lire('KORVANE_BASE', "the database's postgres:// address", (valeur) =>
      /^postgres(ql)?:$/.test(protocole(valeur)),
    ),
    smtp: lire('KORVANE_SMTP', "the mail server's smtp:// or smtps:// address", (valeur) =>
      /^smtps?:$/.test(protocole(valeur)),
    ),
    projet: lireOrigine('EXPO_PUBLIC_SUPABASE_URL', 'the hosted project'),
    origine: lireOrigine('EXPO_PUBLIC_SITE_URL', 'these services'),
    cle: lire('EXPO_PUBLIC_SUPABASE_ANON_KEY', "the hosted project's public key", Boolean),
    secret: Buffer.from(
      lire(
        'KORVANE_SECRET',
        `${SECRET_MINIMAL} random characters or more`,
        ({ length }) => length >= SECRET_MINIMAL,
      ),
    ),
    ecoute: env.KORVANE_ECOUTE || '127.0.0.1',
    relais: Number(lire('KORVANE_RELAIS', 'a number of proxies', (valeur) => /^\d$/.test(valeur), '1')),
  };
  // The links that name an ambassador go there: never to the default address, which is somebody else's
  lire('EXPO_PUBLIC_CONTACT_EMAIL', 'the mail address that players write to', estEmail);
  // Or the app's button for it leads to the page that stands in
  lire(
    'EXPO_PUBLIC_REDEEM_URL',
    "the https address of the publisher's page for promo codes",
    (valeur) => protocole(valeur) === 'https:',
  );
  if (fautes.length > 0) throw new Error(["A deployment's settings are incomplete.", ...fautes].join('\n  '));
  return deploiement;
}
