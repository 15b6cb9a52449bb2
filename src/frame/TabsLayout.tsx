import { Tabs } from 'expo-router/js-tabs';
import { useMemo } from 'react';
import { useT } from '@/i18n/intl';
import { SousOnglets, TabBar } from '@/ui';

const NOMS = ['(accueil)', '(composer)', '(fosse)', '(moi)', '(plus)'];

/** The five tabs, and what floats above all their screens. */
export function TabsLayout() {
  const { t } = useT();
  const onglets = useMemo(
    () =>
      ({
        '(accueil)': { icone: 'accueil', label: t('header.nav.home') },
        '(composer)': { icone: 'composer', label: t('tabbar.composer') },
        '(fosse)': { icone: 'fosse', label: t('tabbar.fosse') },
        '(moi)': { icone: 'moi', label: t('tabbar.moi') },
        '(plus)': { icone: 'plus', label: t('tabbar.more') },
      }) as const,
    [t],
  );
  return (
    <SousOnglets.Provider value>
      <Tabs
        screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
        tabBar={(etat) => <TabBar {...etat} onglets={onglets} />}
      >
        {NOMS.map((nom) => (
          <Tabs.Screen key={nom} name={nom} />
        ))}
      </Tabs>
    </SousOnglets.Provider>
  );
}
