import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { ecrireTexte, lireTexte, signaler } from '@/core/store';
import { vibrer } from '@/ui';
import type { DocumentPlan } from './document';
import { creerEditeur } from './editeur';
import { enDetail, exigePose } from './edition';
import { type Geo, groupesDetail } from './geometrie';
import { type OrdrePlan, type PlanBataille, phaseDe } from './modele';
import type { ReponsePlan } from './reponse';

const GUIDE_VU = 'df_plans_guide_vu';
const ANNONCE = 3000;

type Editeur = ReturnType<typeof creerEditeur>;

/** How the tools stand for someone who has just been given the plan. */
function accueillir(
  editeur: Editeur,
  { els, equipes }: PlanBataille,
  edit: boolean,
  alliance: number | null,
) {
  editeur.poser({
    guide: edit && els.length === 0 && lireTexte(GUIDE_VU) !== '1',
    ...(alliance && { pinceau: { ...editeur.lire().pinceau, al: [alliance] } }),
    ...(!edit && {
      outil: 'main',
      brouillon: null,
      retouche: null,
      toast: null,
      equipesOuvertes: equipes.length > 0,
    }),
  });
}

function useAnnonce(editeur: Editeur, cle: 'toast' | 'limite', annonce: object | null) {
  useEffect(() => {
    if (!annonce) return;
    const attente = setTimeout(() => editeur.poser({ [cle]: null }), ANNONCE);
    return () => clearTimeout(attente);
  }, [editeur, cle, annonce]);
}

/** Keeps a list's identity for as long as it says the same: maps are painted again when theirs changes. */
function useMeme<T>(valeur: T): T {
  const json = JSON.stringify(valeur);
  return useMemo(() => JSON.parse(json), [json]);
}

/** The tools, the drawing in progress and the selection. */
export function useEdition(plan: DocumentPlan, { els }: PlanBataille, rep: ReponsePlan, geo: Geo | null) {
  const carte = useRef(geo);
  useEffect(() => {
    carte.current = geo;
  });
  const { peutModifier: edit, monAlliance } = rep;
  const [editeur] = useState(() => {
    const neuf = creerEditeur(plan, { geo: () => carte.current, sentir: vibrer });
    accueillir(neuf, rep.plan, edit, monAlliance);
    return neuf;
  });
  useEffect(() => {
    const { p } = plan.lire();
    if (p) accueillir(editeur, p, edit, monAlliance);
    plan.tracer(editeur.lire().brouillon !== null);
  }, [editeur, plan, edit, monAlliance]);

  const etat = useSyncExternalStore(editeur.ecouter, editeur.lire);
  const { filtre, phase, choisi } = etat;
  useAnnonce(editeur, 'toast', etat.toast);
  useAnnonce(editeur, 'limite', etat.limite);

  return {
    ...etat,
    ...editeur.operations,
    edit,
    el: els.find(({ id }) => id === choisi) ?? null,
    enDetail: enDetail(etat),
    exigePose: exigePose({ ...etat, edit }),
    groupes: useMeme(useMemo(() => (geo ? groupesDetail(geo, els) : []), [geo, els])),
    phases: useMemo(() => [...new Set(els.map(phaseDe))].sort((a, b) => a - b), [els]),
    ...useMemo(() => {
      const attenuesPropre = (ordre: OrdrePlan) => phase !== null && phaseDe(ordre) !== phase;
      return {
        /** Put aside by the phase alone: the alliance filter never reaches a picture. */
        attenuesPropre,
        attenues: (ordre: OrdrePlan) =>
          attenuesPropre(ordre) || (filtre !== null && !ordre.al.includes(filtre)),
      };
    }, [filtre, phase]),
    fermerGuide() {
      editeur.poser({ guide: false });
      ecrireTexte(GUIDE_VU, '1');
      signaler();
    },
  };
}
