import { once } from 'node:events';
import { type AddressInfo, createServer, type ListenOptions, type Server } from 'node:net';

const NOMBRE = 64;

async function ecouter(serveur: Server, options: ListenOptions) {
  await once(serveur.listen(options), 'listening');
  return serveur.address() as AddressInfo;
}

/**
 * Opens the port of a server, with many doors: the process takes in one connection a door at each turn of its loop, and
 * hundreds of one caller's would stand before anybody else's.
 */
export async function ouvrirPortes(serveur: Server, ou: ListenOptions) {
  // Other systems share a port differently, or not at all
  if (process.platform !== 'linux') {
    const { port } = await ecouter(serveur, ou);
    return { port, fermer: () => void serveur.close() };
  }
  // Another process could share it too, and players would meet both: the port has to be free
  const essai = createServer();
  const { port, address: host } = await ecouter(essai, ou);
  await once(essai.close(), 'close');
  const recevoir = { allowHalfOpen: true, noDelay: true };
  const portes = Array.from({ length: NOMBRE - 1 }, () =>
    createServer(recevoir, (prise) => serveur.emit('connection', prise)),
  );
  portes.push(serveur);
  // All at once: whoever came in between would find nobody who answers
  await Promise.all(portes.map((porte) => ecouter(porte, { port, host, reusePort: true })));
  return {
    port,
    fermer() {
      for (const porte of portes) porte.close();
    },
  };
}
