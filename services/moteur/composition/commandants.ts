import { type CleCommandant, COMMANDANTS } from '@/data/commandants';
import { INFOS } from '@/data/infosCommandants';
import { type Ecurie, equipeDe, type Formation, noter } from '../arene/joutes';
import { type Appui, CENTRE, type Equipe } from '../combat/armee';
import { TALENTS } from '../combat/capacites';
import { ajouter, effetsVides } from '../combat/combattant';

/** A commander's talents in an army; the traits of its dragons make some half as strong again. */
function appuyer(commandant: CleCommandant, equipe: Equipe): Appui {
  const sieges = [effetsVides(), effetsVides(), effetsVides()] as const;
  const ennemis = effetsVides();
  const touches = { allies: sieges, ennemis: [ennemis], centre: [sieges[CENTRE]], droit: [sieges[2]] };
  for (const [sur, quoi, valeur, manches, trait] of TALENTS[commandant]) {
    const porte = trait && equipe.some(({ dragon }) => INFOS.traits[trait].includes(dragon.fiche.id));
    for (const effets of touches[sur]) ajouter(effets, { quoi, valeur, manches }, porte ? 1.5 : 1);
  }
  return { sieges, ennemis };
}

export type Conseil = { k: CleCommandant; gain: number };

/** Gives each army another commander, so that together they gain the most. */
export function nommer(ecurie: Ecurie, armees: readonly Formation[]): Conseil[] {
  const gains = armees.map((armee) => {
    const sans = noter(ecurie, armee).note;
    const equipe = equipeDe(ecurie, armee);
    return COMMANDANTS.map(({ k }) => ({
      k,
      gain: noter(ecurie, armee, undefined, appuyer(k, equipe)).note / sans - 1,
    }));
  });
  const meilleurs = (rang: number, pris: readonly CleCommandant[]): Conseil[] => {
    const libres = gains[rang]?.filter(({ k }) => !pris.includes(k)) ?? [];
    const suites = libres.map((conseil) => [conseil, ...meilleurs(rang + 1, [...pris, conseil.k])]);
    return suites.sort((a, b) => somme(b) - somme(a))[0] ?? [];
  };
  return meilleurs(0, []);
}

const somme = (conseils: readonly Conseil[]) => conseils.reduce((total, { gain }) => total + gain, 0);
