export type Message = { a: string; sujet: string; texte: string; lien?: string };

export type Courrier = {
  /** Never fails: false when the message didn't leave. */
  envoyer: (message: Message) => Promise<boolean>;
  /** Waits for the messages under way. */
  fermer?: () => Promise<void>;
};

const GARDES = 100;

/** No mail leaves this machine: messages appear in the console, and tests read them. */
export function creerCourrier(): Courrier & { messages: Message[] } {
  const messages: Message[] = [];
  return {
    messages,
    async envoyer(message) {
      messages.push(message);
      if (messages.length > GARDES) messages.shift();
      console.log(`\nMail to ${message.a}: ${message.sujet}\n${message.texte}\n${message.lien ?? ''}`);
      return true;
    },
  };
}
