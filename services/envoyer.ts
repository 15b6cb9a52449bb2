import type { ServerResponse } from 'node:http';
import type { Reponse } from './echange';

/** In bytes, how much of an answer is handed to its reader at a time. */
const MORCEAU = 64e3;

/** Sends an answer, and hears of its reader at each piece: one who never reads is the first to give way. */
export function envoyer(reponse: ServerResponse, corps: Reponse['corps'], entendre: () => void) {
  entendre();
  if (typeof corps !== 'object' || corps.length <= MORCEAU) return void reponse.end(corps);
  const suite = () => envoyer(reponse, corps.subarray(MORCEAU), entendre);
  if (reponse.write(corps.subarray(0, MORCEAU))) suite();
  else reponse.once('drain', suite);
}
