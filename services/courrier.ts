export type Message = { a: string; sujet: string; texte: string; lien?: string };

/** No mail leaves this machine: messages appear in the console, and tests read them. */
export type Courrier = { messages: Message[]; envoyer: (message: Message) => void };

const GARDES = 100;

export function creerCourrier(): Courrier {
  const messages: Message[] = [];
  return {
    messages,
    envoyer(message) {
      messages.push(message);
      if (messages.length > GARDES) messages.shift();
      console.log(`\nMail to ${message.a}: ${message.sujet}\n${message.texte}\n${message.lien ?? ''}`);
    },
  };
}
