import { type ReactElement, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { CODES_TROUPE } from '@/data/troupes';
import { Faq, Para, Reponse, Titre } from '@/game/article';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { useTextes } from '@/i18n/useTextes';
import { Button, Card, EnAttente, Screen, Txt } from '@/ui';
import { EcranListe } from '@/ui/page/EcranListe';
import { useTheme } from '@/ui/theme';
import { dragonsForts, FORMATIONS, METHODE } from './classement';
import { etoilesRetenues, niveauxDe, retenirEtoiles } from './etoiles';
import type { BlocEtoiles, DonneesFormations } from './formes';
import { BandeauTier, CarteDragonFort } from './parts/DragonsForts';
import { Equipes } from './parts/Equipes';
import { FiltreEtoiles } from './parts/FiltreEtoiles';
import { CarteTroupe, Podium } from './parts/Trios';
import { faqFormations, moisDonnees, nomTroupe, trioTexte } from './questions';

export function Formations() {
  const { t } = useT();
  const { textes: donnees, ...attente } = useTextes(FORMATIONS, 'fr');
  if (donnees) return <Page donnees={donnees} />;
  return (
    <Screen title={t('formations.eyebrow')}>
      <EnAttente de={attente} />
    </Screen>
  );
}

function Page({ donnees }: { donnees: DonneesFormations }) {
  const { MESUREES } = donnees;
  const { t, locale } = useT();
  const nom = useNomDragon();
  const [niveau, setNiveau] = useState(() => etoilesRetenues(MESUREES));
  const bloc = MESUREES.etoiles[niveau] ?? MESUREES;
  const [premier] = bloc.top;
  const niveaux = niveauxDe(MESUREES);
  const choisir = (etoiles: number) => {
    setNiveau(etoiles);
    retenirEtoiles(etoiles);
  };
  return (
    <EcranListe
      title={t('formations.title', { month: moisDonnees(MESUREES, locale) })}
      eyebrow={t('formations.eyebrow')}
      entete={
        <>
          {premier && (
            <Reponse>
              {t('formations.answer', {
                trio: trioTexte(premier.ids, nom),
                troop: nomTroupe(t, premier.troupe),
                trios: nombre(bloc.trios, locale),
              })}
            </Reponse>
          )}
          {niveaux.length > 1 && <FiltreEtoiles niveaux={niveaux} niveau={niveau} onChange={choisir} />}
        </>
      }
      data={[...useMesures(bloc), ...useConseils(donnees)]}
      keyExtractor={cleDe}
      renderItem={dessiner}
      premiers={2}
      lot={4}
    />
  );
}

const cleDe = (element: ReactElement) => `${element.key}`;
const dessiner = ({ item }: { item: ReactElement }) => item;

/** What the star level changes. */
function useMesures(bloc: BlocEtoiles): ReactElement[] {
  const { t, locale } = useT();
  return [
    <Titre
      key="top"
      style={styles.section}
      sous={t('formations.top.sub', { ...bloc.params, trios: nombre(bloc.trios, locale) })}
    >
      {t('formations.top.title', { n: bloc.top.length })}
    </Titre>,
    <View key="podium" style={styles.podium}>
      <Podium trios={bloc.top} />
      <Txt v="caption">{t('formations.top.order')}</Txt>
      {bloc.params.stars === METHODE.stars && (
        <Txt v="caption">{t('formations.top.source', { stars: METHODE.stars })}</Txt>
      )}
    </View>,
    <Titre key="troupes" style={styles.section} sous={t('formations.troops.sub')}>
      {t('formations.troops.title')}
    </Titre>,
    ...CODES_TROUPE.flatMap((code) => {
      const trios = bloc.parTroupe[code];
      return trios?.length ? <CarteTroupe key={code} troupe={code} trios={trios} /> : [];
    }),
    <Titre key="dragons" style={styles.section} sous={t('formations.teams.sub')}>
      {t('formations.teams.title')}
    </Titre>,
    <Equipes key="equipes" bloc={bloc} />,
  ];
}

/** What holds at every level. */
function useConseils(donnees: DonneesFormations): ReactElement[] {
  const { t, locale } = useT();
  const nom = useNomDragon();
  return useMemo(() => {
    const forts = dragonsForts();
    return [
      <View key="intro" style={styles.section}>
        <Para>{t('formations.intro')}</Para>
      </View>,
      <Titre key="conseils" style={styles.section}>
        {t('formations.what.title')}
      </Titre>,
      ...(['place', 'troop', 'habits', 'stars'] as const).map((sujet) => (
        <Card key={sujet} style={styles.conseil}>
          <Txt v="eyebrow" c="gold">
            {t(`formations.what.${sujet}.title`)}
          </Txt>
          <Para>{t(`formations.what.${sujet}.body`)}</Para>
        </Card>
      )),
      <Titre key="forts" style={styles.section} sous={t('formations.dragons.sub')}>
        {t('formations.dragons.title')}
      </Titre>,
      ...forts.flatMap((dragon, i) => [
        ...(dragon.tier === forts[i - 1]?.tier ? [] : [<BandeauTier key={dragon.tier} tier={dragon.tier} />]),
        <CarteDragonFort key={dragon.id} dragon={dragon} />,
      ]),
      <Txt key="methode" v="caption">
        {t('formations.method', { ...METHODE, trios: nombre(METHODE.trios, locale) })}
      </Txt>,
      <View key="faq" style={styles.section}>
        <Faq titre={t('formations.faq.title')} qa={faqFormations(donnees, t, nom, locale)} />
      </View>,
      <VersLeComposeur key="composeur" />,
    ];
  }, [donnees, t, nom, locale]);
}

function VersLeComposeur() {
  const { t } = useT();
  const { gold } = useTheme();
  return (
    <Card pad={22} style={[styles.section, styles.appel, { borderTopColor: gold }]}>
      <Txt v="serif" size={20} center accessibilityRole="header">
        {t('formations.cta.title')}
      </Txt>
      <Txt c="dim" center>
        {t('formations.cta.body')}
      </Txt>
      <Button
        taille="l"
        iconeFin="fleche"
        label={t('formations.cta.button')}
        onPress={() => ouvrir('/reco')}
        style={styles.bouton}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16 },
  podium: { gap: 8 },
  conseil: { gap: 6 },
  appel: { gap: 8, borderTopWidth: 2 },
  bouton: { alignSelf: 'center', marginTop: 8 },
});
