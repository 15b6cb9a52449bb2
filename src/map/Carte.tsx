import { router, Stack, useIsFocused } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useRegne } from '@/core/serveur';
import { useT } from '@/i18n/intl';
import { Sheet, usePeutRevenir } from '@/ui';
import { Monde } from './dessin/Monde';
import { OCEAN } from './monde';
import { Barre } from './parts/Barre';
import { Etat } from './parts/Etat';
import { FicheLieu } from './parts/FicheLieu';
import { IndexLieux } from './parts/IndexLieux';
import { InfosCarte } from './parts/InfosCarte';
import { Zoom } from './parts/Zoom';
import { useCarte } from './useCarte';

/** A pan over the map must never leave the screen. */
const OPTIONS = { fullScreenGestureEnabled: false };

export function Carte() {
  const { t } = useT();
  const carte = useCarte();
  const { camera, donnees, choix, regne, comptes, nom, allerAuLieu, fermer } = carte;
  const { sel, terr, cat, filtre } = choix;
  // a sheet is a window of its own: it would lie over whatever screen has come in front
  const feuille = useIsFocused() ? carte.feuille : null;

  return (
    <View style={styles.ecran}>
      <Stack.Screen options={OPTIONS} />
      <GestureDetector gesture={camera.gestes}>
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={t('carte.title')}
          onLayout={carte.mesurerZone}
          style={styles.zone}
        >
          <Monde
            camera={camera}
            canal={carte.canal}
            donnees={donnees}
            choix={choix}
            ping={carte.ping}
            nomDe={nom}
            boutons={carte.boutons}
          />
        </View>
      </GestureDetector>
      <Zoom bas={carte.basZoom} onZoom={camera.zoomer} />
      {!donnees.pois.length && <Etat erreur={donnees.erreur} onReessayer={carte.reessayer} />}
      <Barre
        retour={usePeutRevenir()}
        onRetour={() => (router.canGoBack() ? router.back() : router.replace('/'))}
        q={carte.q}
        onQ={carte.chercher}
        hits={carte.hits}
        onHit={allerAuLieu}
        nomDe={nom}
        regne={regne}
        monRegne={useRegne()}
        onRegne={carte.changerRegne}
        comptes={comptes}
        filtre={filtre}
        onFiltre={carte.changerFiltre}
        onIndex={() => carte.ouvrir('index')}
        onInfos={() => carte.ouvrir('infos')}
        onHaut={carte.mesurerBarre}
      />

      <Sheet discret ouvert={feuille === 'lieu' && sel !== null} onClose={fermer}>
        {sel && (
          <FicheLieu
            key={`${sel[0]}/${sel[1]}/${sel[5]}`}
            p={sel}
            siege={carte.nomSiege}
            onSiege={carte.allerAuSiege}
            membres={carte.membres}
            econ={terr === null ? undefined : donnees.econ?.[terr]}
            cat={cat}
            onCat={carte.changerCategorie}
            onPick={allerAuLieu}
            nomDe={nom}
          />
        )}
      </Sheet>
      <Sheet ouvert={feuille === 'index'} onClose={fermer} titre={t('carte.index')}>
        <IndexLieux pois={donnees.pois} sel={sel} nomDe={nom} onPick={allerAuLieu} />
      </Sheet>
      <Sheet ouvert={feuille === 'infos'} onClose={fermer}>
        <InfosCarte regne={regne} comptes={comptes} />
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  ecran: { flex: 1, backgroundColor: OCEAN },
  zone: { flex: 1, overflow: 'hidden' },
});
