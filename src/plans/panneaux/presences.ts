import type { EquipePlan } from '../modele';
import { membresEquipe } from '../ordres';
import type { PresencePlan } from '../reponse';

/** `q` is null for the players of no team. `muets` are the members who haven't answered. */
export type GroupePresence = { q: EquipePlan | null; reponses: PresencePlan[]; muets: string[] };

/** Each answer under the first team that has its player; groups with nothing to tell are left out. */
export function grouperPresences(presences: PresencePlan[], equipes: EquipePlan[]): GroupePresence[] {
  const ontRepondu = new Set(presences.map(({ nom }) => nom.toLowerCase()));
  const equipeDe = ({ nom }: PresencePlan) =>
    equipes.find(({ membres }) => membres?.some((membre) => membre.toLowerCase() === nom.toLowerCase())) ??
    null;
  const siennes = presences.map(equipeDe);
  return [...equipes, null]
    .map((q) => ({
      q,
      reponses: presences.filter((_, rang) => siennes[rang] === q),
      muets: q ? membresEquipe(q).filter((nom) => !ontRepondu.has(nom.toLowerCase())) : [],
    }))
    .filter(({ reponses, muets }) => reponses.length + muets.length > 0);
}
