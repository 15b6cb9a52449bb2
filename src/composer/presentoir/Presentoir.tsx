import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { DRAGONS_MIN } from '@/data/limites';
import { Lien } from '@/game/article';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { ArmeesSiege } from '../parts/ArmeesSiege';
import type { BlocComposeur, Rendu } from '../parts/EcranComposeur';
import { Encart } from '../parts/Encart';
import { Repli } from '../parts/Repli';
import { lectureDe } from './lecture';
import { ARMEES, blocsCombat, blocsFarm, blocsRoster, type Page } from './onglets';
import { Historique } from './parts/Historique';
import { Lancement } from './parts/Lancement';
import { type Onglet, Onglets, Resume } from './parts/Onglets';
import { Note, Paragraphe } from './parts/textes';
import { type Panneau, PanneauVariantes } from './parts/Variantes';
import type { RapportPresentoir } from './rapport';
import { useArrivee } from './useArrivee';
import { type ReglagesPresentoir, usePresentoir } from './usePresentoir';

type Props = ReglagesPresentoir & {
  regne: number;
  /** What the settings' fold holds, and says while it is closed. */
  reglages: ReactNode;
  resumeReglages: string;
  pied: readonly BlocComposeur[];
  rendu: Rendu;
};

/** The automatic composer: one job lays out the player's whole roster. */
export function Presentoir({ capitales, niveau50, regne, reglages, resumeReglages, pied, rendu }: Props) {
  const presentoir = usePresentoir({ capitales, niveau50 });
  const { user, creations, rapport, echec } = presentoir;
  const { progres, vers } = useArrivee(presentoir.fin, ARMEES);
  const { openAuth } = useAuth();
  const textes = useT();
  const { t } = textes;
  const [onglet, setOnglet] = useState<Onglet>('combat');
  const [deplie, setDeplie] = useState<boolean>();
  // a panel goes with its report, when a run or another device brings a new one
  const [ouvert, setOuvert] = useState<{ panneau: Panneau; rapport: RapportPresentoir | null } | null>(null);
  const panneau = ouvert?.rapport === rapport ? ouvert.panneau : null;
  const lecture = lectureDe(textes, rapport !== null && rapport.adversaires.portee !== null);
  const page: Page = {
    lecture,
    basculer: (autre) => setOuvert(autre.apres === panneau?.apres ? null : { panneau: autre, rapport }),
  };

  const blocs: BlocComposeur[] = [];
  const poser = (cle: string, el: ReactElement) => blocs.push({ cle, el });

  poser(
    'entete',
    <View ref={progres}>
      <Lancement presentoir={presentoir} />
    </View>,
  );
  poser('nouveau', <Note titre={t('presentoir.nouveau.titre')}>{t('presentoir.nouveau.texte')}</Note>);

  if (!user)
    poser(
      'connecte',
      <Invite
        texte={t('presentoir.connecte')}
        lien={t('presentoir.connecteLien')}
        onPress={() => openAuth('login')}
      />,
    );
  else if (presentoir.possedes < DRAGONS_MIN)
    poser(
      'roster',
      <Invite
        texte={t('presentoir.rosterVide')}
        lien={t('presentoir.rosterLien')}
        onPress={() => ouvrir('/fosse')}
      />,
    );

  if (echec)
    poser(
      'erreur',
      <Encart compact ton="rouge" role="alert">
        <Txt v="smallB" c="neg">
          {t(echec === 'erreur' ? 'presentoir.erreur' : 'presentoir.horsLigne')}
        </Txt>
      </Encart>,
    );

  const reglagesOuverts = deplie ?? !creations.courant;
  poser(
    'reglages',
    <Card pad={0} style={styles.reglages}>
      <Repli
        titre={t('presentoir.reglages')}
        resume={resumeReglages}
        ouvert={reglagesOuverts}
        onToggle={() => setDeplie(!reglagesOuverts)}
      >
        <View style={styles.contenu}>{reglages}</View>
      </Repli>
    </Card>,
  );

  if (creations.courant || creations.historique.length > 0) {
    const voir = (vue: number) => {
      presentoir.setVue(vue);
      setOuvert(null);
    };
    poser('historique', <Historique creations={creations} vue={presentoir.vue} onVue={voir} />);
  }

  if (rapport) {
    const choisir = (choisi: Onglet) => {
      setOnglet(choisi);
      setOuvert(null);
    };
    poser('resume', <Resume rapport={rapport} />);
    poser('onglets', <Onglets onglet={onglet} onChoisir={choisir} />);
    if (onglet === 'sieges') {
      const principales = (rapport.combat.meilleur ?? []).map(({ ids }) => ({
        dragons: ids.map((id) => ({ d: { id } })),
      }));
      poser('s-intro', <Paragraphe>{t('presentoir.sieges.intro')}</Paragraphe>);
      poser('s-armees', <ArmeesSiege principales={principales} {...presentoir.joueur} regne={regne} />);
    } else
      blocs.push(...{ combat: blocsCombat, farm: blocsFarm, roster: blocsRoster }[onglet](rapport, page));
  }

  const apres = blocs.findIndex(({ cle }) => cle === panneau?.apres);
  if (panneau && apres >= 0)
    blocs.splice(apres + 1, 0, {
      cle: `panneau-${panneau.apres}`,
      el: <PanneauVariantes panneau={panneau} lecture={lecture} onFermer={() => setOuvert(null)} />,
    });

  return rendu([...blocs, ...pied], undefined, vers);
}

/** What the player has to do first. */
const Invite = ({ texte, lien, onPress }: { texte: string; lien: string; onPress: () => void }) => (
  <View>
    <Txt>{texte}</Txt>
    <Lien gras label={lien} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  reglages: { paddingHorizontal: 16, paddingVertical: 8 },
  contenu: { paddingVertical: 8 },
});
