import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';

const LOCAUX = new Set(['localhost', '127.0.0.1', '[::1]']);

/** A web address on this machine, at any port. */
export const estLocale = (adresse: URL | null) =>
  adresse !== null && /^https?:$/.test(adresse.protocol) && LOCAUX.has(adresse.hostname);

/**
 * Listening on this machine alone isn't enough, since its browser calls for any page that it shows. Such a page
 * betrays itself by `Origin`, or by `Host` when it has pointed its own name at this machine. The app on a phone
 * sends no `Origin`.
 */
export const vientDIci = ({ host, origin }: IncomingHttpHeaders) =>
  estLocale(URL.parse(`http://${host}`)) && (origin === undefined || estLocale(URL.parse(origin)));

/** A deployment answers its own pages and the app. A proxy on this machine may call it by a local name. */
export function vientDe(origine: string, { host, origin }: IncomingHttpHeaders) {
  const site = new URL(origine);
  const appele = URL.parse(`${site.protocol}//${host}`);
  return (appele?.host === site.host || estLocale(appele)) && (origin === undefined || origin === origine);
}

/** The caller's address. Each proxy adds its own caller to the header; what stands before that, anybody can write. */
export function adresseDe({ headers, socket }: Pick<IncomingMessage, 'headers' | 'socket'>, relais: number) {
  const annoncees = headers['x-forwarded-for']?.toString().split(',') ?? [];
  const chaine = [...annoncees, socket.remoteAddress ?? ''];
  return abonne((chaine.at(-1 - relais) ?? chaine[0] ?? '').trim());
}

/** Leaves out what a caller changes at will: the port that some proxies add, and the second half of an IPv6 address. */
function abonne(adresse: string) {
  const v4 = /^(?:\[?::ffff:)?(\d+(?:\.\d+){3})\]?(?::\d+)?$/i.exec(adresse)?.[1];
  const v6 = URL.parse(`http://${adresse.startsWith('[') ? adresse : `[${adresse}]`}`)?.hostname;
  // Whoever writes the header may have written a name there, with more parts than an address has
  if (v4 || !v6?.startsWith('[')) return v4 ?? adresse;
  const [debut = [], fin = []] = v6
    .slice(1, -1)
    .split('::')
    .map((groupes) => groupes.match(/\w+/g) ?? []);
  return [...debut, ...Array(8 - debut.length - fin.length).fill('0'), ...fin].slice(0, 4).join(':');
}
