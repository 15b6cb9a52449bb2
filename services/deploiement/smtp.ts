import { createTransport } from 'nodemailer';
import { type Courrier, type Message, mettreEnPage } from '../courrier';
import { estLocale } from '../provenance';

/** In milliseconds: a request may be waiting for its mail. */
const PATIENCE = 10_000;

/** Mail through a server. A message is tried once, and never logged: its link may grant a right. */
export function courrierParSmtp(adresse: string, expediteur: string): Courrier {
  const transport = createTransport({
    url: adresse,
    // The password leaves this machine encrypted, or not at all
    requireTLS: !estLocale(URL.parse(`http://${new URL(adresse).host}`)),
    connectionTimeout: PATIENCE,
    greetingTimeout: PATIENCE,
    socketTimeout: PATIENCE,
  });
  const enRoute = new Set<Promise<boolean>>();

  async function remettre(message: Message) {
    try {
      await transport.sendMail({
        from: { name: 'Korvane', address: expediteur },
        to: { name: '', address: message.a },
        ...mettreEnPage(message),
      });
      return true;
    } catch (erreur) {
      console.error(`A mail could not be sent: ${(erreur as Error).message}`);
      return false;
    }
  }

  return {
    async envoyer(message) {
      // A provider may give an account no address
      if (!message.a) return false;
      const envoi = remettre(message);
      enRoute.add(envoi);
      return envoi.finally(() => enRoute.delete(envoi));
    },

    async fermer() {
      await Promise.all(enRoute);
    },
  };
}
