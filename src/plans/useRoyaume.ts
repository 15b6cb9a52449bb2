import { useMemo } from 'react';
import { api } from '@/core/api';
import { objet, texte } from '@/core/lecture';
import { useChargement } from '@/core/useChargement';
import { couleurFaction } from '@/data/factions';
import { useT } from '@/i18n/intl';
import { carteRegne, indexRegne, nomsSieges, taillesIcones } from '@/map/fichiers';
import type { Teintes } from './carte/fond';
import { type Geo, type LieuCarte, lieuxRegne } from './geometrie';
import { libelles } from './libelles';

const SANS_TEINTE: Teintes = new Map();
const SANS_LIEU: ReadonlyMap<number, LieuCarte> = new Map();
const VIDE = {};

/** None once the server has gone on to another reign, whose map isn't the plan's. */
async function lireTeintes(serveur: number, regne: number, signal: AbortSignal): Promise<Teintes> {
  const reponse = await api(`/api/serveurs/${serveur}`, { signal });
  if (!objet(reponse) || reponse.regne !== regne || !objet(reponse.carte)) return SANS_TEINTE;
  const teintes = new Map<number, string>();
  for (const [territoire, etat] of Object.entries(reponse.carte)) {
    const couleur = objet(etat) && couleurFaction(regne, texte(etat.f));
    if (couleur) teintes.set(Number(territoire), couleur);
  }
  return teintes.size > 0 ? teintes : SANS_TEINTE;
}

/** The map that a plan is drawn on. Each of its files may fail alone: the plan then shows without it. */
export function useRoyaume(serveur: number, regne: number) {
  const { t, locale } = useT();
  const cle = `${serveur} ${regne}`;
  const lectures = {
    carte: useChargement(cle, () => carteRegne(regne)),
    index: useChargement(cle, () => indexRegne(regne)),
    lieux: useChargement(cle, () => lieuxRegne(regne)),
    noms: useChargement(cle, nomsSieges),
    icones: useChargement(cle, taillesIcones),
    teintes: useChargement(cle, (signal) => lireTeintes(serveur, regne, signal)),
  };
  const carte = lectures.carte.valeur ?? null;
  const index = lectures.index.valeur ?? null;
  const lieux = lectures.lieux.valeur ?? SANS_LIEU;
  const noms = lectures.noms.valeur ?? VIDE;
  const geo = useMemo<Geo | null>(
    () => carte && { carte, lieux, index: index?.px ?? null },
    [carte, lieux, index],
  );

  return {
    carte,
    index,
    lieux,
    geo,
    icones: lectures.icones.valeur ?? VIDE,
    teintes: lectures.teintes.valeur ?? SANS_TEINTE,
    ...useMemo(() => libelles(geo, noms, locale, t), [geo, noms, locale, t]),
    /** For `EnAttente`, while there is no map to draw on. */
    attenteCarte: {
      echec: lectures.carte.echec || lectures.index.echec,
      enCours: lectures.carte.enCours || lectures.index.enCours,
      recharger() {
        for (const lecture of Object.values(lectures)) if (lecture.echec) lecture.recharger();
      },
    },
  };
}
