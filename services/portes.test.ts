import { once } from 'node:events';
import { createServer } from 'node:http';
import { connect, type Socket } from 'node:net';
import { setImmediate } from 'node:timers/promises';
import { ouvrirPortes } from './portes';

const host = '127.0.0.1';
const serveur = createServer((_, reponse) => reponse.end('here'));
const prises: Socket[] = [];
let port: number;
let fermer: () => void;

beforeAll(async () => {
  ({ port, fermer } = await ouvrirPortes(serveur, { port: 0, host }));
});
afterAll(() => {
  for (const prise of prises) prise.destroy();
  fermer();
  serveur.closeAllConnections();
});

test('a server takes in many connections at a time', async () => {
  let venues = 0;
  serveur.on('connection', () => venues++);
  prises.push(...Array.from({ length: 64 }, () => connect(port, host)));
  for (let i = 0; i < 8; i++) await setImmediate();
  expect(venues).toBeGreaterThan(30);
  const prise = prises[0] as Socket;
  prise.write('GET / HTTP/1.1\r\nhost: x\r\n\r\n');
  expect(String(await once(prise, 'data'))).toContain('here');
});

test('it shares its port with no other process', async () => {
  const autre = ouvrirPortes(createServer(), { port, host });
  await expect(autre).rejects.toMatchObject({ code: 'EADDRINUSE' });
});
