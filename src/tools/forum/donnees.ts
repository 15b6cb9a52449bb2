/** The forum's tables. A call that the hosted service refuses, or doesn't answer, fails. */

import { dansLeDelai } from '@/core/delai';
import { champs, nombre, type Objet, objets, texte } from '@/core/lecture';
import { jeton, supabase } from '@/core/supabase';

/** Their names stand in the catalogues, under `forum.cat.`. */
export const CATEGORIES = ['general', 'compos', 'dragons', 'reliques', 'strategie'] as const;
export type Categorie = (typeof CATEGORIES)[number];

/** The database holds the same limits. */
export const TITRE_MAX = 160;
export const TEXTE_MAX = 8000;

export type Tri = 'hot' | 'new';
export type Sens = 1 | -1;
export type Vote = Sens | 0;
export type Cible = { post_id: number } | { answer_id: number };

/** A question or an answer. `pseudo` is empty for an author without one. */
export type Message = { id: number; body: string; score: number; created_at: string; pseudo: string };
export type Question = Message & { title: string; category: string; reponses: number };

const QUESTION = 'id, title, body, category, score, created_at, author:profiles(pseudo), answers(count)';
const REPONSE = 'id, post_id, body, score, created_at, author:profiles(pseudo)';

const lireMessage = (ligne: Objet): Message => ({
  id: nombre(ligne.id),
  body: texte(ligne.body),
  score: nombre(ligne.score),
  created_at: texte(ligne.created_at),
  pseudo: texte(champs(ligne.author).pseudo),
});

const lireQuestion = (ligne: Objet): Question => ({
  ...lireMessage(ligne),
  title: texte(ligne.title),
  category: texte(ligne.category),
  reponses: objets(ligne.answers, ({ count }) => nombre(count))[0] ?? 0,
});

type Reponse = { data: unknown; error: object | null; status: number };
type Requete = { abortSignal(signal: AbortSignal): PromiseLike<Reponse> };

async function executer(requete: Requete): Promise<Objet[]> {
  const { data, error, status } = await dansLeDelai((signal) => requete.abortSignal(signal));
  if (error) throw Object.assign(error, { status });
  return objets(data, (ligne) => ligne);
}

export async function listPosts(tri: Tri, categorie?: Categorie): Promise<Question[]> {
  let requete = supabase.from('posts').select(QUESTION);
  if (categorie) requete = requete.eq('category', categorie);
  if (tri === 'hot') requete = requete.order('score', { ascending: false });
  return (await executer(requete.order('created_at', { ascending: false }).limit(100))).map(lireQuestion);
}

/** Null only when there is no such question. */
export async function getPost(id: number): Promise<Question | null> {
  const [ligne] = await executer(supabase.from('posts').select(QUESTION).eq('id', id));
  return ligne ? lireQuestion(ligne) : null;
}

/** The best first; among equals, the oldest. */
export async function listAnswers(question: number): Promise<Message[]> {
  const requete = supabase.from('answers').select(REPONSE).eq('post_id', question);
  return (await executer(requete.order('score', { ascending: false }).order('created_at'))).map(lireMessage);
}

/** Fails while the session can't be renewed: the hosted service's client would write as a guest. */
const tenirSession = () => dansLeDelai(() => jeton());

/** With `envoi`, a mark of the sender's choice, a message is published once however often it is sent. */
export type Signature = { author: string; envoi?: string };

const UNIQUE_VIOLATION = '23505';

/** The status of a refusal; 0 without an answer. */
export const statutDe = (erreur: unknown) => nombre(champs(erreur).status);

export type Publication = { ok: boolean; statut: number; id: number };

/** Gives the message's id, also when an earlier try had published it. Never fails. */
async function publier(table: 'posts' | 'answers', message: Signature): Promise<Publication> {
  const { author, envoi } = message;
  try {
    await tenirSession();
    const [ligne] = await executer(supabase.from(table).insert(message).select('id')).catch((erreur) => {
      if (champs(erreur).code !== UNIQUE_VIOLATION) throw erreur;
      return executer(supabase.from(table).select('id').match({ author, envoi }));
    });
    return { ok: ligne !== undefined, statut: 201, id: nombre(ligne?.id) };
  } catch (erreur) {
    return { ok: false, statut: statutDe(erreur), id: 0 };
  }
}

export const createPost = (question: Signature & { title: string; body: string; category: Categorie }) =>
  publier('posts', question);

export const createAnswer = (reponse: Signature & { post_id: number; body: string }) =>
  publier('answers', reponse);

export async function myVotes(
  compte: string,
  genre: 'post' | 'answer',
  ids: readonly number[],
): Promise<Map<number, Sens>> {
  if (ids.length === 0) return new Map();
  const colonne: string = `${genre}_id`;
  const lignes = await executer(
    supabase.from('votes').select(`value, ${colonne}`).eq('user_id', compte).in(colonne, ids),
  );
  return new Map(lignes.map((ligne) => [nombre(ligne[colonne]), ligne.value === 1 ? 1 : -1]));
}

/**
 * Casts a vote, or withdraws it when it is the one that stands; gives the player's vote afterwards. What stands
 * is `montre` when the caller shows one: the stored vote may be newer, and a tap means what the player saw.
 */
export async function setVote(compte: string, cible: Cible, sens: Sens, montre?: Vote): Promise<Vote> {
  const votes = () => supabase.from('votes');
  await tenirSession();
  const [ligne] = await executer(
    votes()
      .select('id, value')
      .match({ user_id: compte, ...cible }),
  );
  const voulu = (montre ?? ligne?.value) === sens ? 0 : sens;
  if (voulu === (ligne?.value ?? 0)) return voulu;
  if (!ligne) await executer(votes().insert({ user_id: compte, value: voulu, ...cible }));
  else if (voulu === 0) await executer(votes().delete().eq('id', ligne.id));
  else await executer(votes().update({ value: voulu }).eq('id', ligne.id));
  return voulu;
}
