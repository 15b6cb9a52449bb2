import { createCipheriv, createDecipheriv, createHmac, randomBytes } from 'node:crypto';
import type { Sql } from '../base';

const cle = (secret: Buffer) => createHmac('sha256', secret).update('webhook').digest();

/** A channel's address as the database keeps it: a copy of the tables lets nobody write there. */
export function sceller(secret: Buffer, adresse: string) {
  const sel = randomBytes(12);
  const chiffre = createCipheriv('aes-256-gcm', cle(secret), sel);
  const contenu = Buffer.concat([chiffre.update(adresse), chiffre.final()]);
  return Buffer.concat([sel, chiffre.getAuthTag(), contenu]).toString('base64');
}

/** Whether the row of an alliance has a channel, and whoever set that still could. */
export const SALON_TENU = 'webhook is not null and site.peut_brancher(webhook_par, id)';

/** Where an alliance's publications go, or null. Never to be answered or logged. */
export async function webhookDe(sql: Sql, secret: Buffer, alliance: number): Promise<string | null> {
  const { rows } = await sql.query<{ webhook: string }>(
    `select webhook from site.alliances where id = $1 and ${SALON_TENU}`,
    [alliance],
  );
  if (!rows[0]) return null;
  const scelle = Buffer.from(rows[0].webhook, 'base64');
  const chiffre = createDecipheriv('aes-256-gcm', cle(secret), scelle.subarray(0, 12));
  try {
    chiffre.setAuthTag(scelle.subarray(12, 28));
    return Buffer.concat([chiffre.update(scelle.subarray(28)), chiffre.final()]).toString();
  } catch {
    // Sealed under a key that the services no longer have
    return null;
  }
}
