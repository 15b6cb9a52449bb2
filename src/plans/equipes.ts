import { type AllianceServeur, PALETTE } from '@/servers/alliances';
import { type Etabli, modifier, type Suite } from './edition';
import { type EquipePlan, type PlanBataille, sansMembre } from './modele';
import { allianceDe, type Traduire } from './ordres';

/** White would vanish on the map. */
function couleurLibre(p: PlanBataille, alliance: AllianceServeur | undefined) {
  const prises = [alliance?.color, '#F5F5F5', ...p.equipes.map(({ c }) => c)];
  return PALETTE.find((couleur) => !prises.includes(couleur)) ?? PALETTE[0];
}

type Naissance = { id: string; al: number; alliances: readonly AllianceServeur[]; t: Traduire };

/** With `attacher` the team is made for the chosen order, and the panel of teams unfolds. */
export function ajouterEquipe(etabli: Etabli, { id, al, alliances, t }: Naissance, attacher: boolean): Suite {
  const { equipes, els } = etabli.p;
  const nom = t('plans.equipes.nomDefaut', { n: equipes.filter((equipe) => equipe.al === al).length + 1 });
  const equipe = { id, al, nom, joueurs: '', c: couleurLibre(etabli.p, allianceDe(al, alliances)) };
  const ordres = attacher
    ? els.map((ordre) => (ordre.id === etabli.choisi ? { ...ordre, eq: [...(ordre.eq ?? []), id] } : ordre))
    : els;
  const suite = modifier(etabli, (p) => ({ ...p, equipes: [...equipes, equipe], els: ordres }), true);
  return suite.p && attacher ? { ...suite, equipesOuvertes: true } : suite;
}

export const supprimerEquipe = (etabli: Etabli, id: string): Suite =>
  modifier(
    etabli,
    (p) => ({
      ...p,
      equipes: p.equipes.filter((equipe) => equipe.id !== id),
      els: p.els.map((ordre) =>
        ordre.eq?.includes(id) ? { ...ordre, eq: ordre.eq.filter((q) => q !== id) } : ordre,
      ),
    }),
    true,
  );

export const majEquipe = (etabli: Etabli, id: string, champs: Partial<EquipePlan>): Suite =>
  modifier(etabli, (p) => ({
    ...p,
    equipes: p.equipes.map((equipe) => (equipe.id === id ? { ...equipe, ...champs } : equipe)),
  }));

/** A player is in one team at most: joining one leaves the other. */
export function basculerMembre(etabli: Etabli, id: string, nom: string): Suite {
  const basculer = (equipe: EquipePlan) =>
    equipe.id === id && !equipe.membres?.includes(nom)
      ? { ...equipe, membres: [...(equipe.membres ?? []), nom] }
      : sansMembre(equipe, nom);
  return modifier(etabli, (p) => ({ ...p, equipes: p.equipes.map(basculer) }), true);
}
