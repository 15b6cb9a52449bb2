import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { usePlayer } from '@/core/player';
import { COULEUR_RARETE, DRAGONS, type Rarete } from '@/data/dragons';
import { useT } from '@/i18n/intl';
import { Button, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { LienOr } from '@/ui/LienOr';
import { EcranListe } from '@/ui/page/EcranListe';
import { LARGEUR_MAX, MARGE, useTheme } from '@/ui/theme';
import { completeness, type Filtre, ownedCount, possede, type Rangee, ranger } from './fosse';
import { DragonCard } from './parts/DragonCard';
import { Filtres } from './parts/Filtres';

const TOUT: Filtre = { rarete: null, race: null, possedes: false };

/** Every dragon of the game, with the player's own marked. */
export function Fosse() {
  const { t } = useT();
  const { data } = usePlayer();
  const [filtre, setFiltre] = useState(TOUT);
  const { width } = useWindowDimensions();
  const colonnes = Math.min(width - 2 * MARGE, LARGEUR_MAX) >= 600 ? 3 : 2;
  const rangees = useMemo(() => ranger(data, filtre, colonnes), [data, filtre, colonnes]);

  return (
    <EcranListe<Rangee>
      eyebrow={t('fosse.eyebrow')}
      title={t('fosse.title')}
      entete={
        <>
          <Resume />
          <Filtres value={filtre} onChange={setFiltre} />
        </>
      }
      data={rangees}
      keyExtractor={({ cle }) => cle}
      extraData={data}
      fenetre={9}
      vide={
        <Txt c="dim" center style={styles.vide}>
          {t('fosse.empty')}
        </Txt>
      }
      renderItem={({ item }) =>
        'dragons' in item ? (
          <View style={styles.rangee}>
            {item.dragons.map((d) => (
              <DragonCard key={d.id} d={d} owned={possede(data, d.id)} />
            ))}
            {Array.from({ length: colonnes - item.dragons.length }, (_, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: empty places have nothing else
              <View key={i} style={styles.place} />
            ))}
          </View>
        ) : (
          <TitreRarete {...item} />
        )
      }
    />
  );
}

function Resume() {
  const { t } = useT();
  const { data } = usePlayer();
  const { ready, user, nonLu, openAuth } = useAuth();
  return (
    <View style={styles.resume}>
      {!nonLu && (
        <Txt c="dim">
          {t('fosse.summary.dragons', { total: DRAGONS.length })}{' '}
          <Txt v="bodyB" c="pos">
            {t('fosse.summary.owned', { owned: ownedCount(data) })}
          </Txt>{' '}
          {t('fosse.summary.rest', { pct: completeness(data) })}
        </Txt>
      )}
      <Button
        bloc
        label={t('fosse.quickCompose')}
        onPress={() => (ready && !user ? openAuth() : ouvrir('/fosse/composer'))}
      />
      <Txt v="small" c="faint">
        {t('fosse.quickComposeNote')}
      </Txt>
      <LienOr chevron taille={14} label={t('perso.fosseLink')} onPress={() => ouvrir('/tier-list?perso=1')} />
    </View>
  );
}

function TitreRarete({ rarete, n, premiere }: { rarete: Rarete; n: number; premiere: boolean }) {
  const { t } = useT();
  const { sombre } = useTheme();
  const couleur = encreTexte(COULEUR_RARETE[rarete], sombre);
  return (
    <View style={[styles.titre, !premiere && styles.suivant]}>
      <Txt v="serif" size={20} color={couleur} accessibilityRole="header">
        {t(`common.rarityPlural.${rarete}`)}
      </Txt>
      <View style={[styles.filet, { backgroundColor: couleur }]} />
      <Txt v="caption" c="faint">
        {n}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  resume: { gap: 10 },
  rangee: { flexDirection: 'row', gap: 12 },
  place: { flex: 1 },
  titre: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  suivant: { marginTop: 14 },
  filet: { flex: 1, height: 1, opacity: 0.3 },
  vide: { paddingVertical: 40 },
});
