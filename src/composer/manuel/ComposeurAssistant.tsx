import { type ReactElement, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { lister } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import type { BlocComposeur, Rendu } from '../parts/EcranComposeur';
import { ARecalculer, Prealable, Suivis } from './parts/Annonces';
import { Barre } from './parts/Barre';
import { Calcul } from './parts/Calcul';
import { Carte } from './parts/Carte';
import { ChoixDragon } from './parts/ChoixDragon';
import { Fiche } from './parts/Fiche';
import { forme } from './parts/forme';
import { Grille } from './parts/Grille';
import { Echanges, Habitudes, Placements } from './parts/Mieux';
import { useMots } from './parts/mots';
import { Note } from './parts/Note';
import { Perime } from './parts/Perime';
import { Capacites, Pourquoi } from './parts/Raisons';
import { Sauvegarde } from './parts/Sauvegarde';
import { Troupes } from './parts/Troupes';
import { CASES, type CaseArmee } from './protocole';
import type { SauvegardeComposeur } from './sauvegardes';
import { type Assistant, useAssistant } from './useAssistant';
import { useBlocsConseils } from './useBlocsConseils';

const EVALUATION = {
  note: Note,
  troupes: Troupes,
  pourquoi: Pourquoi,
  capacites: Capacites,
  placements: Placements,
  echanges: Echanges,
  habitudes: Habitudes,
};

const bloc = (cle: string, el: ReactElement): BlocComposeur => ({ cle, el });
const suite = (cle: string, el: ReactElement): BlocComposeur => ({
  cle,
  colle: true,
  el: <View style={forme.suite}>{el}</View>,
});
const titre = (cle: string, texte: string) =>
  bloc(
    cle,
    <Txt v="eyebrow" accessibilityRole="header" style={forme.suite}>
      {texte}
    </Txt>,
  );

function blocsEvaluation(assistant: Assistant) {
  const { aj, calcul } = assistant;
  if (!aj) return [];
  return Object.entries(EVALUATION)
    .filter(([cle]) => cle !== 'capacites' || aj.capacites.length > 0)
    .map(([cle, Contenu]) =>
      bloc(
        `m-${cle}`,
        <Perime oui={calcul === 'ajuster'}>
          <Contenu assistant={assistant} aj={aj} />
        </Perime>,
      ),
    );
}

/** Armies composed by hand, with the engine's advice at each step. */
export function ComposeurAssistant({ rendu, remonter }: { rendu: Rendu; remonter: () => void }) {
  const { t, date, locale } = useMots();
  const { gold } = useTheme();
  const { ready } = useAuth();
  const assistant = useAssistant();
  const conseils = useBlocsConseils(assistant);
  const [choix, setChoix] = useState<CaseArmee | null>(null);
  const { armee, ids, aide, aideChoix, calcul, revu, sauvegardes, recalculer } = assistant;
  if (!ready)
    return rendu([
      bloc('attente', <ActivityIndicator color={gold} accessibilityLabel={t('common.loading')} />),
    ]);
  if (!assistant.user || assistant.possedes.length === 0) return rendu([bloc('seul', <Prealable />)]);

  const frais = aide?.suivis.join() === assistant.suivis.join() && calcul !== 'aide';
  // Lineups stay on the device when the roster or the account changes
  const absents = ids.filter((id) => !assistant.possedes.includes(id)).map(assistant.nom);
  const echec = absents.length > 0 ? t('as.horsFosse', { noms: lister(absents, locale) }) : t('as.erreur');
  const duChoix = aideChoix?.case === choix ? aideChoix : null;
  const changer = (place: CaseArmee) => {
    setChoix(place);
    void assistant.changer(place);
  };
  const rouvrir = (sauvee: SauvegardeComposeur) => {
    assistant.rouvrir(sauvee);
    remonter();
  };

  const blocs = [
    bloc('barre', <Barre assistant={assistant} />),
    assistant.erreur && bloc('erreur', <ARecalculer echec texte={echec} onPress={recalculer} />),
    bloc('grille', <Grille assistant={assistant} onChanger={changer} />),
    ids.length > 0 &&
      bloc(
        'astuce',
        <Txt v="caption" center>
          {t('as.astuce')}
        </Txt>,
      ),
    titre('assistant', t('as.assistant')),
    ids.length === 0 &&
      suite(
        'as-vide',
        <Carte>
          <Txt v="small" c="dim">
            {t('as.vide')}
          </Txt>
        </Carte>,
      ),
    ids.length > 0 &&
      !assistant.complete &&
      suite('as-suivi', <Suivis assistant={assistant} frais={frais} />),
    calcul === 'ajuster' && suite('as-calcul', <Calcul texte={t('as.calculArmee')} />),
    revu !== null &&
      suite('as-revu', <ARecalculer texte={t('as.revuLe', { d: date(revu) })} onPress={recalculer} />),
    ...conseils,
    ...blocsEvaluation(assistant),
    ids.length > 0 && titre('fiches', t('as.fiches')),
    ...CASES.map(
      (place) =>
        armee[place] !== null &&
        suite(
          `fiche-${place}-${armee[place]}`,
          <Fiche id={armee[place]} place={place} assistant={assistant} />,
        ),
    ),
    titre('sauv', t('as.sauvTitre', { n: sauvegardes.length })),
    sauvegardes.length === 0 && suite('sauv-vide', <Txt v="caption">{t('as.sauvVide')}</Txt>),
    ...sauvegardes.map((sauvee) =>
      suite(
        `sauv-${sauvee.cle}`,
        <Sauvegarde assistant={assistant} sauvee={sauvee} onRouvrir={() => rouvrir(sauvee)} />,
      ),
    ),
  ];
  return rendu(
    blocs.filter((present) => present !== false),
    <ChoixDragon
      assistant={assistant}
      choix={choix}
      onFermer={() => setChoix(null)}
      source={duChoix ? duChoix.aide : frais ? aide : null}
      calculEnCours={duChoix ? duChoix.calcul : calcul === 'aide'}
    />,
  );
}
