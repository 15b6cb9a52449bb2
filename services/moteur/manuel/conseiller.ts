import { TR } from '@/composer/formats';
import { CASES, lireCases } from '@/composer/manuel/protocole';
import { parmi, textes } from '@/core/lecture';
import { CODES_TROUPE } from '@/data/troupes';
import { ouvrirArene } from '../arene/arene';
import { ajuster } from './ajuster';
import { assister } from './assister';
import { jouer } from './essais';
import { ameliorerTroupe, habitudes } from './progres';

const REFUS = { erreur: 'demande_invalide' };

/** Answers the actions of the manual composer that play fights. */
export function conseiller(demande: Record<string, unknown>) {
  const arene = ouvrirArene(demande);
  const possedes = arene.joueur.dragons.map(({ fiche }) => fiche.id);
  const cases = lireCases(demande.armee);
  const ids = CASES.flatMap((place) => cases[place] ?? []);
  const sieges = CASES.map((place) => (cases[place] === null ? null : possedes.indexOf(cases[place])));
  const code = parmi(CODES_TROUPE, demande.troupe);
  if (!code || ids.length === 0 || sieges.includes(-1) || new Set(ids).size < ids.length) return REFUS;

  const armee = jouer(arene, sieges, TR[code]);
  const pris = [...ids, ...textes(demande.exclus)];
  const libres = possedes.flatMap((id, place) => (pris.includes(id) ? [] : place));
  if (ids.length < 3) {
    const suivis = textes(demande.suivis)
      .filter((id) => ids.includes(id))
      .slice(0, 2);
    if (demande.action !== 'assister' || suivis.length === 0) return REFUS;
    const visee = parmi(CASES, demande.case);
    return { assistant: assister(arene, armee, libres, suivis, visee ? CASES.indexOf(visee) : -1) };
  }
  if (demande.action === 'ajuster') return ajuster(arene, armee, libres);
  if (demande.action === 'ameliorerTroupe') return { amelioration: ameliorerTroupe(arene, armee) };
  return demande.action === 'habitudes' ? { habitudes: habitudes(arene, armee) } : REFUS;
}
