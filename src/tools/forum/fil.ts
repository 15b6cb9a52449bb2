/** What the screens show: messages with the reader's own votes, read together or not at all. */
import {
  type Categorie,
  getPost,
  listAnswers,
  listPosts,
  type Message,
  myVotes,
  type Question,
  type Tri,
  type Vote,
} from './donnees';

export type AvecVote<T extends Message = Message> = T & { mine: Vote };

export type Fil = { question: AvecVote<Question>; reponses: AvecVote[] };

async function avecVotes<T extends Message>(
  messages: T[],
  genre: 'post' | 'answer',
  compte?: string,
): Promise<AvecVote<T>[]> {
  const ids = messages.map(({ id }) => id);
  const votes = compte ? await myVotes(compte, genre, ids) : null;
  return messages.map((message) => ({ ...message, mine: votes?.get(message.id) ?? 0 }));
}

export const lireQuestions = async (tri: Tri, categorie?: Categorie, compte?: string) =>
  avecVotes(await listPosts(tri, categorie), 'post', compte);

/** The thread that a link names; null when there is none. */
export async function lireFil(id: string, compte?: string): Promise<Fil | null> {
  if (!/^\d{1,15}$/.test(id) || Number(id) === 0) return null;
  const [[question], reponses] = await Promise.all([
    getPost(Number(id)).then((lue) => avecVotes(lue ? [lue] : [], 'post', compte)),
    listAnswers(Number(id)).then((lues) => avecVotes(lues, 'answer', compte)),
  ]);
  return question ? { question, reponses } : null;
}

/** The message with the reader's new vote, if it is the one voted on. */
export const apresVote = <T extends AvecVote>(message: T, id: number, vote: Vote): T =>
  message.id === id ? { ...message, score: message.score - message.mine + vote, mine: vote } : message;
