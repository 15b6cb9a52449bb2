import type { IncomingHttpHeaders } from 'node:http';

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
