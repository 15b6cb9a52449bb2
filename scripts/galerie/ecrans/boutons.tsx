/*
 * Lays out buttons, round icon buttons and pills in their variants, sizes and states, to be looked
 * at rather than used. The page keeps no state, so a pill marked actif stays so whatever is
 * pressed.
 */
import { View } from 'react-native';
import { Button, IconButton, Pill, Section } from '@/ui';
import { Page } from '../Page';

/**
 * Each name gives a row of three buttons: small, default size with an icon, then large and
 * disabled. A name added here gets its row with no other change; as const keeps the names literal
 * instead of widening them to string.
 */
const VARIANTES = ['or', 'encre', 'vert', 'danger', 'contour', 'texte'] as const;
/**
 * Shared by the variants, the round buttons and the pills. flexWrap sends what doesn't fit to the
 * next line, and as const keeps 'row' and 'wrap' literal, as the type of a View's style requires.
 */
const rangee = { flexDirection: 'row', flexWrap: 'wrap', gap: 10, alignItems: 'center' } as const;

export default function Boutons() {
  return (
    <Page title="Boutons">
      <Section titre="Variantes" action="Tout voir" onAction={() => {}}>
        {VARIANTES.map((variante) => (
          <View key={variante} style={rangee}>
            <Button label="Sauver" variante={variante} taille="s" />
            <Button label="Sauver" variante={variante} icone="coche" />
            <Button label="Sauver" variante={variante} taille="l" disabled />
          </View>
        ))}
      </Section>
      <Section eyebrow="Button" titre="États">
        <Button label="Composer mon armée" bloc iconeFin="fleche" />
        <Button label="Composer" bloc occupe />
        <Button label="Un libellé bien trop long pour tenir sur une seule ligne" bloc variante="contour" />
      </Section>
      <Section titre="Ronds">
        <View style={rangee}>
          <IconButton name="partager" accessibilityLabel="Partager" />
          <IconButton name="copier" accessibilityLabel="Copier" taille={33} />
          <IconButton name="fermer" accessibilityLabel="Fermer" fond={false} />
          <IconButton name="cloche" accessibilityLabel="Alertes" taille={52} disabled />
        </View>
      </Section>
      <Section titre="Pastilles">
        <View style={rangee}>
          <Pill label="Tous" actif compte={12} />
          <Pill label="Légendaires" compte={0} />
          <Pill label="Filtrer" icone="filtre" />
          <Pill icone="tri" accessibilityLabel="Trier" />
          <Pill label="Choisi" icone="coche" actif disabled />
        </View>
      </Section>
    </Page>
  );
}
