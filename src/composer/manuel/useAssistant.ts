import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { track } from '@/core/api';
import { ecouter, REHYDRATE } from '@/core/store';
import type { CodeTroupe } from '@/data/troupes';
import { useNomDragon } from '@/game/useNomDragon';
import { appelAssistant } from './appel';
import {
  armeesPermises,
  ecrireLignes,
  type LigneAssistant,
  ligneNeuve,
  lireLignes,
  memesArmees,
  permuter,
  placer,
  places,
  suivisDe,
  suivre,
  tenusAilleurs,
  texteDesLignes,
  vuesPar,
} from './lignes';
import { CASES, type CaseArmee, type Cases, type FicheAssistant, lireFiches } from './protocole';
import { cleDe, reglees, type SauvegardeComposeur } from './sauvegardes';
import { useCompte } from './useCompte';
import { type Question, useConseils } from './useConseils';

export type Assistant = ReturnType<typeof useAssistant>;

/** The manual composer: its lineups, the advice on the one being edited, and the saved compositions. */
export function useAssistant() {
  const nom = useNomDragon();
  const { joueur, empreinte, remplacer, visible, ...duCompte } = useCompte();
  const { user, compte, possedes, niveau50, setNiveau50, sauvegardes } = duCompte;
  const [lignes, setLignes] = useState(lireLignes);
  const [choisie, setN] = useState(0);
  const [rouverte, setRouverte] = useState<SauvegardeComposeur | null>(null);
  const [essai, setEssai] = useState(0);
  const ecrites = useRef<string | null>(null);
  useEffect(() => {
    ecrites.current = ecrireLignes(lignes);
  }, [lignes]);
  // Another window may have changed them meanwhile: this one would write its own over them
  const relire = useEffectEvent(() => {
    if (texteDesLignes() === ecrites.current) return;
    const autres = lireLignes();
    // Each window has notes of its own: they would write over each other's without end
    if (!memesArmees(autres, lignes)) setLignes(autres);
  });
  useEffect(() => {
    if (visible) relire();
  }, [visible]);
  useEffect(() => ecouter(REHYDRATE, () => relire()), []);

  const origine = { compte: user?.id, niveau50, empreinte };
  const lineups = vuesPar(lignes, origine);
  const n = Math.min(choisie, lineups.length - 1);
  const ligne = lineups[n] ?? ligneNeuve();
  const { armee, troupe } = ligne;
  const ids = places(armee);
  const suivis = suivisDe(ligne);
  const ailleurs = tenusAilleurs(lineups, n);
  const exclus = [...ailleurs.keys()];
  const maxArmees = armeesPermises(possedes.length);
  const cleArmee = JSON.stringify([armee, troupe, suivis, [...exclus].sort(), niveau50]);
  const cleCourante = cleDe(armee, troupe, niveau50);
  if (rouverte && rouverte.cle !== cleCourante) setRouverte(null);

  const actif = user !== null && possedes.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the lineup, and `essai` asks again
  const question = useMemo<Question | null>(
    () => (actif ? { joueur, armee, troupe, suivis, exclus, rouverte } : null),
    [actif, joueur, cleArmee, rouverte, essai],
  );
  const conseils = useConseils(question);
  const { aj, habs, amelio, calcul } = conseils;

  const majL = (changer: (ligne: LigneAssistant) => LigneAssistant) =>
    setLignes((avant) => avant.map((sienne, i) => (i === n ? changer(sienne) : sienne)));

  const note = aj?.ajustement.mesure.note ?? null;
  const notee =
    ligne.note === note &&
    ligne.compte === user?.id &&
    ligne.niveau50 === niveau50 &&
    ligne.empreinte === empreinte;
  if (actif && calcul !== 'ajuster' && !notee) majL((avant) => ({ ...avant, note, ...origine }));

  // Null after a failure
  const [fiches, setFiches] = useState<Record<string, FicheAssistant> | null>({});
  const direOuvert = useEffectEvent(() =>
    track('cm_ouvert', { dragons: possedes.length, armees: lineups.length }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: `essai` asks again
  useEffect(() => {
    if (!actif) return;
    const controleur = new AbortController();
    appelAssistant(joueur, 'fiches', {}, controleur.signal).then((reponse) => {
      if (controleur.signal.aborted) return;
      setFiches(reponse && lireFiches(reponse.fiches));
      if (reponse) direOuvert();
    });
    return () => controleur.abort();
  }, [actif, joueur, essai]);

  const sauvActuelle = sauvegardes.find(({ cle }) => cle === cleCourante);

  function ajouter(neuve: LigneAssistant) {
    setLignes((avant) => [...avant, neuve]);
    setN(lineups.length);
  }

  return {
    ...duCompte,
    ...conseils,
    erreur: conseils.erreur || fiches === null,
    fiches: fiches ?? {},
    lineups,
    n,
    setN,
    maxArmees,
    armee,
    troupe,
    ids,
    suivis,
    ailleurs,
    cleArmee,
    cleCourante,
    sauvActuelle,
    majL,
    nom,
    complete: ids.length === 3,
    nomsSuivis: suivis.map(nom).join(' + '),
    etat: (id: string) => ({ stars: compte[id]?.stars ?? 1, habits: compte[id]?.habits ?? [] }),
    niv: (id: string) => (niveau50 ? 50 : (compte[id]?.level ?? 1)),
    dejaSauvee:
      duCompte.enLigne &&
      sauvActuelle?.aj.ajustement.mesure.note === note &&
      !sauvActuelle.habs === !habs &&
      Object.keys(sauvActuelle.amelio).length === Object.keys(reglees(amelio)).length,

    toucher(id: string) {
      if (!suivis.includes(id)) track('cm_suivi', { dragon: id, n: Math.min(2, suivis.length + 1) });
      majL((avant) => suivre(avant, id));
    },
    poser(place: CaseArmee, id: string | null) {
      if (id)
        track('cm_pose', {
          dragon: id,
          case: place,
          poses: places({ ...armee, [place]: id }).length,
          troupe,
        });
      else if (armee[place]) track('cm_retire', { dragon: armee[place], case: place });
      majL((avant) => placer(avant, place, id));
    },
    poserPlusieurs(cases: Partial<Cases>, source = 'conseil') {
      track('cm_applique', { source, dragons: places(cases).join('+') });
      const donnees = Object.fromEntries(Object.entries(cases).filter(([, id]) => id));
      majL((avant) => ({ ...avant, armee: { ...avant.armee, ...donnees } }));
    },
    echanger(de: CaseArmee, vers: CaseArmee) {
      if (de === vers) return;
      track('cm_glisse', { de, vers });
      majL((avant) => permuter(avant, de, vers));
    },
    changerTroupe(code: CodeTroupe, source: string) {
      track('cm_troupe', { troupe: code, source });
      majL((avant) => ({ ...avant, troupe: code }));
    },
    ajouterArmee() {
      track('cm_armee_plus', { n: lineups.length + 1 });
      ajouter(ligneNeuve());
    },
    supprimerArmee(i: number) {
      setLignes((avant) => (avant.length > 1 ? avant.filter((_, k) => k !== i) : avant));
      setN(Math.max(0, i - 1));
    },
    recalculer() {
      setRouverte(null);
      setEssai(essai + 1);
    },
    sauver() {
      // While an evaluation runs, the one on show is the former lineup's
      if (!aj || calcul) return;
      track('cm_sauve', { dragons: ids.join('+'), troupe, maj: sauvActuelle ? 1 : 0 });
      remplacer(cleCourante, {
        cle: cleCourante,
        le: new Date().toISOString(),
        armee,
        troupe,
        niveau50,
        aj,
        habs,
        amelio: reglees(amelio),
      });
    },
    supprimerSauv({ cle }: SauvegardeComposeur) {
      track('cm_sauve_suppr');
      remplacer(cle);
    },
    rouvrir(sauvee: SauvegardeComposeur) {
      track('cm_rouvre', { dragons: CASES.map((place) => sauvee.armee[place] ?? '').join('+') });
      setRouverte(sauvee);
      setNiveau50(sauvee.niveau50);
      const neuve = { armee: sauvee.armee, troupe: sauvee.troupe, suivis: [] };
      if (ids.length > 0 && lineups.length < maxArmees) ajouter(neuve);
      else majL(() => neuve);
    },
  };
}
