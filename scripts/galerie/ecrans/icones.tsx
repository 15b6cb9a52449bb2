/*
 * Draws every entry of ICONES above its name, then one icon at six sizes and a raw path, filled
 * and outlined. The grid and the count in the header both follow ICONES; at 20% of the width each,
 * five icons make a row.
 */
import { View } from 'react-native';
import { Card, ICONES, Icon, IconPath, Txt } from '@/ui';
import { Page } from '../Page';

/**
 * SVG path data for a star, starting from its top point at (12, 2.5).
 */
const ETOILE = 'M12 2.5l2.9 6.2 6.6.8-4.9 4.6 1.3 6.7L12 17.5l-5.9 3.3 1.3-6.7-4.9-4.6 6.600-.8z';

export default function Icones() {
  return (
    <Page title="Icônes" eyebrow={`${ICONES.length} dessins`}>
      <Card style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 18 }}>
        {ICONES.map((name) => (
          <View key={name} style={{ width: '20%', alignItems: 'center', gap: 6 }}>
            <Icon name={name} size={30} />
            <Txt v="caption" size={10.5} numberOfLines={1}>
              {name}
            </Txt>
          </View>
        ))}
      </Card>
      <Card style={{ flexDirection: 'row', gap: 16, alignItems: 'center' }}>
        {[16, 20, 22, 23, 30, 44].map((size) => (
          <Icon key={size} name="fosse" size={size} />
        ))}
        <IconPath d={ETOILE} fill="#F5C518" size={30} />
        <IconPath d={ETOILE} stroke={2} size={30} />
      </Card>
    </Page>
  );
}
