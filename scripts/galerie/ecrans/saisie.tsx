/*
 * Shows coloured tabs, a gauge with its label, and steppers. The chosen tab alone decides the
 * percentage and the colour of the gauge and label, while each stepper line keeps a value of its
 * own.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/EtiquetteColoree';
import { encre } from '@/ui/encre';
import { Jauge } from '@/ui/etats/Jauge';
import { Onglets } from '@/ui/saisie/OngletsColores';
import { Stepper } from '@/ui/saisie/Stepper';
import { useTheme } from '@/ui/theme';
import { Page } from '../Page';

const ARBRES = [
  { value: 'economie', label: 'Économie', accent: '#B8862F' },
  { value: 'combat', label: 'Combat', accent: '#B4452E' },
  { value: 'dragons', label: 'Dragons et fosse', accent: '#3B6FD4' },
];

/**
 * A label, then only the props that differ from the defaults in Pas: start at 10, from 0 to 60.
 * The compact one raises max to 999 so that 120 is within range.
 */
const PAS: [string, Partial<ComponentProps<typeof Stepper>>][] = [
  ['Niveau', { value: 12, min: 1 }],
  ['Au minimum', { value: 0, accent: '#3B6FD4' }],
  ['Au maximum, petit', { value: 60, size: 'sm' }],
  ['Compact, trois chiffres', { value: 120, max: 999, size: 'sm', compact: true }],
  ['Désactivé', { disabled: true }],
];

export default function Saisie() {
  const theme = useTheme();
  const [arbre, setArbre] = useState('economie');
  // The position sets the percentage, 20 + 35 × choisi: 20, 55 and 90 for the three tabs. A fourth
  // would give 125.
  const choisi = ARBRES.findIndex(({ value }) => value === arbre);
  // The fallback serves when no entry matches and the index is -1. An accent must have six hex
  // digits, since '22' is added to it as the alpha of the label's background, about 13%.
  const accent = ARBRES[choisi]?.accent ?? '#B8862F';
  return (
    <Page title="Saisie" eyebrow="Stepper, Onglets, Jauge, Etiquette">
      <Onglets options={ARBRES} value={arbre} onChange={setArbre} />
      <Card style={{ gap: 10 }}>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
          <Txt v="h3">Progression</Txt>
          <Etiquette
            texte={`${20 + 35 * choisi} %`}
            couleur={encre(accent, theme.sombre)}
            fond={`${accent}22`}
          />
        </View>
        <Jauge pct={20 + 35 * choisi} couleur={accent} />
      </Card>
      <Card style={{ gap: 4 }}>
        {PAS.map(([label, props]) => (
          <Pas key={label} label={label} {...props} />
        ))}
      </Card>
    </Page>
  );
}

/**
 * value is renamed depart because it only seeds the state: a later change of the prop would not
 * move the stepper. The other props come after min and max, so they can replace them, but before
 * value and onChange, so the state wins.
 */
function Pas({ label, value: depart = 10, ...props }: Partial<ComponentProps<typeof Stepper>>) {
  const [valeur, setValeur] = useState(depart);
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
      <Txt>{label}</Txt>
      <Stepper min={0} max={60} label={label} {...props} value={valeur} onChange={setValeur} />
    </View>
  );
}
