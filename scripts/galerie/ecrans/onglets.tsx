/*
 * Shows the tab bar without a real navigator: a small object supplies the routes, the current
 * index and the events, and changing tab only moves the index. The forty lines give the page some
 * length behind the bar.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { SousOnglets, TabBar, Txt } from '@/ui';
import { Page } from '../Page';

const ONGLETS = {
  accueil: { icone: 'accueil', label: 'Accueil' },
  composer: { icone: 'composer', label: 'Composer' },
  fosse: { icone: 'fosse', label: 'Fosse' },
  moi: { icone: 'moi', label: 'Moi' },
  plus: { icone: 'plus', label: 'Plus' },
} as const;

export default function Onglets() {
  const [index, setIndex] = useState(0);
  const routes = Object.keys(ONGLETS).map((name) => ({ key: name, name }));
  // The double cast hides from the type checker that only these three members exist, so if TabBar
  // reads another, it shows at run time and not in the types.
  const navigateur = {
    state: { routes, index },
    emitter: { emit: () => ({ defaultPrevented: false }) },
    // 'fosse' gives 2, its place in ONGLETS.
    navigateToTab: (cle: string) => setIndex(routes.findIndex(({ key }) => key === cle)),
  } as unknown as ComponentProps<typeof TabBar>;
  return (
    <SousOnglets.Provider value={true}>
      <View style={{ flex: 1 }}>
        <Page title="Onglets" eyebrow="TabBar">
          {Array.from({ length: 40 }, (_, i) => `Ligne ${i + 1}`).map((ligne) => (
            <Txt key={ligne}>{ligne}</Txt>
          ))}
        </Page>
        <TabBar {...navigateur} onglets={ONGLETS} />
      </View>
    </SousOnglets.Provider>
  );
}
