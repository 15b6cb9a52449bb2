import type { IncomingHttpHeaders } from 'node:http';
import { texte } from '@/core/lecture';
import type { Base } from './base';
import type { Courrier } from './courrier';
import type { Utilisateur } from './hosted/auth/jetons';
import type { Reglages } from './reglages';

/** What the families share: the database, the mail, the key that signs and seals. */
export type Services = {
  base: Base;
  courrier: Courrier;
  secret: Buffer;
  /** The player of an access token; null for one that doesn't hold. */
  identifier: (jeton: string) => Promise<Utilisateur | null>;
  /** Anybody may call, and other processes may be working on the same database. */
  deploye: boolean;
  /** Where people reach the services, without a trailing "/". */
  origine: string;
  reglages: Reglages;
  /** The way to other machines. In tests nothing leaves: they read what was sent, and fix the answers. */
  reseau: typeof fetch;
};

export type Demande = {
  methode: string;
  url: URL;
  /** The pieces of the path that the route names with ":". */
  params: Record<string, string>;
  entetes: IncomingHttpHeaders;
  /** The address of the machine that asks, past a deployment's proxies. */
  adresse: string;
  /** The body as it came: `lireFormulaire` reads forms and files from it. */
  brut: Buffer;
  /** The body read as JSON; undefined when there is none or it isn't JSON. */
  corps: unknown;
  /** Whose access token came along; null for a guest and for a token that doesn't hold. */
  utilisateur: Utilisateur | null;
  /** Ends what is still to do for somebody who has left meanwhile. */
  exigerPresence(): void;
};

export type Reponse = {
  statut: number;
  corps?: string | Buffer;
  entetes?: Record<string, string>;
};

export type Traitement = (demande: Demande, services: Services) => Reponse | Promise<Reponse>;

/** A family of endpoints: "POST /api/event" or "GET /api/serveurs/:n" and what answers it. */
export type Famille = Record<string, Traitement>;

export const json = (valeur: unknown, statut = 200): Reponse => ({
  statut,
  corps: JSON.stringify(valeur),
  entetes: { 'content-type': 'application/json; charset=utf-8' },
});

export const vide = (statut = 204): Reponse => ({ statut });

/** A refusal as the web service words it; screens show `error` or look for words in it. */
export const refus = (statut: number, error: string) => json({ error }, statut);

export const redirection = (adresse: string): Reponse => ({ statut: 303, entetes: { location: adresse } });

/** Thrown where a refusal ends several functions at once; the server answers with it. */
export class Refus extends Error {
  reponse: Reponse;

  constructor(reponse: Reponse) {
    super(`refused with ${reponse.statut}`);
    this.reponse = reponse;
  }
}

/** A text from outside, trimmed; empty for anything else. */
export const texteRogne = (valeur: unknown) => texte(valeur).trim();
