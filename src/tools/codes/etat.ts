import { nombreOuNul, objet, objets, texte, textes } from '@/core/lecture';

export type RecompenseCode = { sku: string; name: string; quantity: number };
export type CodeActif = { code: string; rewards: RecompenseCode[]; since: string | null };

/** The promo codes as the site last checked them, at `checkedAt` (ISO 8601, UTC). */
export type EtatCodes = { active: CodeActif[]; expired: string[]; checkedAt: string | null };

const texteOuNul = (valeur: unknown) => (typeof valeur === 'string' ? valeur : null);

export const lireRecompenses = (valeur: unknown): RecompenseCode[] =>
  objets(valeur, ({ sku, name, quantity: recue }) => {
    const quantity = nombreOuNul(recue);
    return typeof sku === 'string' && typeof name === 'string' && quantity !== null
      ? { sku, name, quantity }
      : null;
  });

export function valide(valeur: unknown): EtatCodes | null {
  if (!objet(valeur) || !Array.isArray(valeur.active) || !Array.isArray(valeur.expired)) return null;
  return {
    active: objets(valeur.active, ({ code, rewards, since }) =>
      texte(code) ? { code: texte(code), rewards: lireRecompenses(rewards), since: texteOuNul(since) } : null,
    ),
    expired: textes(valeur.expired),
    checkedAt: texteOuNul(valeur.checkedAt),
  };
}

/** What a site answers that has never asked the portal: it doesn't say that there are no codes. */
export const jamaisVerifie = ({ active, expired, checkedAt }: EtatCodes) =>
  !checkedAt && active.length === 0 && expired.length === 0;

/** The JSON object that opens at `debut`; null when it never closes or is no JSON. */
function objetA(page: string, debut: number): unknown {
  let profondeur = 0;
  let cite = false;
  for (let i = debut; i < page.length; i++) {
    const signe = page[i];
    if (signe === '"') cite = !cite;
    else if (cite) i += signe === '\\' ? 1 : 0;
    else if (signe === '{') profondeur++;
    else if (signe === '}' && --profondeur === 0) {
      try {
        return JSON.parse(page.slice(debut, i + 1));
      } catch {
        return null;
      }
    }
  }
  return null;
}

const MARQUE = '"etat":{';

/** The first record of codes in a page of the site, which may hold other things under the same name. */
export function extraire(page: string): EtatCodes | null {
  for (let i = page.indexOf(MARQUE); i >= 0; i = page.indexOf(MARQUE, i + 1)) {
    const etat = valide(objetA(page, i + MARQUE.length - 1));
    if (etat) return etat;
  }
  return null;
}

export const checkedLabel = (checkedAt: string | null) =>
  checkedAt ? `${checkedAt.slice(0, 10)} ${checkedAt.slice(11, 16)} UTC` : '—';
