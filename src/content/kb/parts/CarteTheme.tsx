import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { Card, Press, Txt } from '@/ui';
import { R } from '@/ui/theme';
import { Chevron } from '../../parts/Chevron';
import type { CategorieSavoir } from '../categories';
import type { AccesSavoir } from '../useSavoir';
import { Compte } from './Compte';

type Props = { categorie: CategorieSavoir; savoir: AccesSavoir };

export const CarteTheme = memo(function CarteTheme({ categorie, savoir }: Props) {
  const { slug, accent } = categorie;
  return (
    <Press echelle={0.98} style={styles.appui} onPress={() => ouvrir(`/savoir/${slug}`)}>
      <Card style={styles.carte}>
        <View style={[styles.bande, { backgroundColor: accent }]} />
        <View style={styles.tete}>
          <Txt v="h3" style={styles.nom}>
            {savoir.label(categorie)}
          </Txt>
          <Compte n={savoir.countOf(slug)} accent={accent} style={styles.compte} />
          <Chevron />
        </View>
        <Txt v="small" c="dim">
          {savoir.blurb(categorie)}
        </Txt>
      </Card>
    </Press>
  );
});

const styles = StyleSheet.create({
  appui: { borderRadius: R.card },
  carte: { gap: 4, paddingLeft: 20, overflow: 'hidden' },
  bande: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4 },
  tete: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  nom: { flex: 1 },
  compte: { minHeight: 22, paddingHorizontal: 9, borderRadius: R.pill },
});
