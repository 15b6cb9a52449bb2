import { Tabs } from 'expo-router/js-tabs';
import { useNavigationState, useRoute } from 'expo-router/react-navigation';
import { useMemo } from 'react';
import { Bienvenue } from '@/account/Bienvenue';
import { useT } from '@/i18n/intl';
import { SaveBar, SousOnglets, TabBar, TabsEmpiles } from '@/ui';

const NOMS = ['(accueil)', '(composer)', '(fosse)', '(moi)', '(plus)'];

/**
 * The five tabs, and what floats above all their screens. A link on the sign-in screen opens a second set of
 * tabs over it: that one shows its page alone, which leads back.
 */
export function TabsLayout() {
  const { t } = useT();
  const { key } = useRoute();
  const empiles = useNavigationState(({ routes }) => routes[0]?.key !== key);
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
    <TabsEmpiles.Provider value={empiles}>
      <SousOnglets.Provider value={!empiles}>
        <Tabs
          screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}
          tabBar={(etat) => !empiles && <TabBar {...etat} onglets={onglets} />}
        >
          {NOMS.map((nom) => (
            <Tabs.Screen key={nom} name={nom} />
          ))}
        </Tabs>
        {!empiles && (
          <>
            <SaveBar />
            <Bienvenue />
          </>
        )}
      </SousOnglets.Provider>
    </TabsEmpiles.Provider>
  );
}
