import { deuxPoints } from '@/i18n/typographie';
import { alliancesDuPlan, enteteEquipe, equipesNommees, type Lecture, proprietaires } from '../../listes';
import { phaseDe } from '../../modele';
import { allianceDe, classerParEquipe, couleurOrdre, ligneElement, membresEquipe } from '../../ordres';
import { type Redaction, sousTitre } from '../texteDiscord';

/** What the boards are drawn from. The controller is one. */
export type Sujet = Lecture & Redaction & { phases: number[] };

export function sousPhase(sujet: Sujet) {
  const { t, phase, phases } = sujet;
  return (
    sousTitre(sujet) + (phase !== null && phases.length > 1 ? ` · ${t('plans.phase', { n: phase })}` : '')
  );
}

/** The alliances that have orders, then the teams. */
export const legende = (lecture: Lecture) => [
  ...alliancesDuPlan(lecture).map(({ tag, name, color }) => ({ tag, name: name ?? '', color })),
  ...equipesNommees(lecture).map(({ tag, nom, joueurs, color }) => ({
    tag,
    name: `👥 ${joueurs ? deuxPoints(nom, joueurs, lecture.locale) : nom}`,
    color,
  })),
];

/** The alliances that have teams, with their players; null while no team has one. */
export function bataille({ p, alliances }: Lecture) {
  const armees = p.alliances
    .flatMap((id) => allianceDe(id, alliances) ?? [])
    .map(({ id, tag, name, color }) => ({
      tag,
      name,
      color,
      equipes: p.equipes
        .filter(({ al }) => al === id)
        .map((equipe) => ({
          nom: equipe.nom || '?',
          color: equipe.c ?? color,
          chef: equipe.chef,
          joueurs: equipe.membres?.length
            ? membresEquipe(equipe)
            : equipe.joueurs.split(',').flatMap((nom) => nom.trim() || []),
        })),
    }))
    .filter(({ equipes }) => equipes.length > 0);
  return armees.some(({ equipes }) => equipes.some(({ joueurs }) => joueurs.length > 0)) ? armees : null;
}

/** The orders of the chosen phase, team by team when they have teams. A group's first line has its heading. */
export function lignesOrdres(sujet: Sujet) {
  const { p, alliances, t, nomC, phase, phases } = sujet;
  const ordres = p.els.filter((ordre) => phase === null || phaseDe(ordre) === phase);
  const groupes = classerParEquipe(ordres, p.equipes);
  return (groupes ?? [{ q: null, els: ordres }]).flatMap(({ q, els }) =>
    els.map((ordre, rang) => {
      const n = p.els.indexOf(ordre) + 1;
      const quand =
        phase === null && phases.length > 1 ? `${t('plans.phaseCourt', { n: phaseDe(ordre) })} · ` : '';
      return {
        n,
        couleur: couleurOrdre(ordre, alliances, p.equipes),
        tags: proprietaires(sujet, ordre),
        entete: groupes && rang === 0 ? enteteEquipe(sujet, q) : null,
        // Without its teams, which the tags name
        texte: quand + ligneElement(ordre, n, sujet, nomC).slice(`${n}. `.length).replaceAll('**', ''),
      };
    }),
  );
}
