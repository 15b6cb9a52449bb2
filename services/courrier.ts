export type Message = {
  a: string;
  sujet: string;
  texte?: string;
  lien?: string;
  /** A player's own words, which stand below the rest. */
  citation?: string;
};

const FIN_DE_LIGNE = /\r\n|[\n\v\f\r\x85\u2028\u2029]/;

const citer = (mots: string) =>
  mots
    .split(FIN_DE_LIGNE)
    .map((ligne) => `> ${ligne}`.trimEnd())
    .join('\n');

/** A message as it is read: no line of a quotation passes for one of ours. */
export const mettreEnPage = ({ sujet, texte, lien, citation }: Message) => ({
  subject: sujet.replace(/[\s\x85]+/g, ' '),
  text: [texte, lien, citation && citer(citation)].filter(Boolean).join('\n\n'),
});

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
      const { subject, text } = mettreEnPage(message);
      console.log(`\nMail to ${message.a}: ${subject}\n${text}`);
      return true;
    },
  };
}
