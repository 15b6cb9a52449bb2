/*
 * Shows the Legendary dragons as a horizontal list of thumbnails under a section title. Each
 * thumbnail opens the dragon's own page, and the title's action leads to the page that it names.
 * The list comes from the catalogue and not from the player's account.
 */
import { memo } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { ouvrir } from '@/core/liens';
import { byRarity, type DragonCatalogue } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { NomSerre } from '@/game/NomSerre';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Press, Section } from '@/ui';
import { F, MARGE } from '@/ui/theme';

/**
 * Taken once at module load, so FlatList gets the same array on each render and doesn't see new
 * data.
 */
const LEGENDAIRES = byRarity('Legendary');

/** The Legendary dragons in a row that runs to both edges of the screen. */
export function Legendaires() {
  const { t } = useT();
  return (
    <Section
      titre={t('common.rarityPlural.Legendary')}
      action={t('footer.link.fosse')}
      onAction={() => ouvrir('/fosse')}
    >
      <FlatList
        horizontal
        data={LEGENDAIRES}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <Vignette d={item} />}
        // As many as a phone shows; the others follow once the screen stands
        initialNumToRender={5}
        showsHorizontalScrollIndicator={false}
        style={styles.liste}
        contentContainerStyle={styles.contenu}
      />
    </Section>
  );
}

/**
 * The dragon objects come from that constant list, so memo can skip a thumbnail when only the
 * parent renders again. The hooks inside still update it when what they read changes, such as the
 * language. The accessibility label adds what a tap does, which the name alone doesn't tell.
 */
const Vignette = memo(({ d }: { d: DragonCatalogue }) => {
  const { t } = useT();
  const nomDe = useNomDragon();
  const nom = nomDe(d.id);
  return (
    <Press
      echelle={0.95}
      accessibilityLabel={`${nom}, ${t('home.showcase.viewSheet')}`}
      style={styles.vignette}
      onPress={() => ouvrir(`/dragon/${d.id}`)}
    >
      <DragonThumb d={d} taille={70} style={styles.tete} />
      <NomSerre center c="dim" numberOfLines={2} maxFontSizeMultiplier={1.1} style={styles.nom}>
        {nom}
      </NomSerre>
    </Press>
  );
});

/**
 * The negative margin cancels the page's side margin, so the row scrolls right to the edges, and
 * the same amount as padding inside lines up the first thumbnail with the title. Change both
 * together. A thumbnail takes 88 with its gap (82 + 6).
 */
const styles = StyleSheet.create({
  liste: { marginHorizontal: -MARGE },
  contenu: { gap: 6, paddingHorizontal: MARGE },
  vignette: { width: 82, alignItems: 'center', gap: 6 },
  tete: { borderWidth: 2, borderColor: 'rgba(184,134,47,.45)' },
  nom: { fontFamily: F.sb, fontSize: 11.5, lineHeight: 15, alignSelf: 'stretch' },
});
