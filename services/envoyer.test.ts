import { once } from 'node:events';
import { createServer, get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { envoyer } from './envoyer';

test('a reader is heard of as long as they read on, and gets every byte', async () => {
  const corps = Buffer.alloc(20e6, 'abcdefg');
  let entendus = 0;
  const serveur = createServer((_, reponse) => envoyer(reponse, corps, () => entendus++)).listen(0);
  await once(serveur, 'listening');
  const demande = get({ port: (serveur.address() as AddressInfo).port });
  const [reponse]: IncomingMessage[] = (await once(demande, 'response')) as [IncomingMessage];
  // Until the machine's own buffers are full
  for (let avant = 0; avant !== entendus; await setTimeout(300)) avant = entendus;
  expect(entendus).toBeLessThan(313);
  const recus = Buffer.concat(await Array.fromAsync(reponse as AsyncIterable<Buffer>));
  expect(recus.equals(corps)).toBe(true);
  expect(entendus).toBe(313);
  serveur.close();
});
