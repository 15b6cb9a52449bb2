import { Tabs } from 'expo-router/js-tabs';
import { useT } from '@/i18n/intl';

const ONGLETS = [
  { nom: '(accueil)', icone: 'accueil', cle: 'header.nav.home' },
  { nom: '(composer)', icone: 'composer', cle: 'tabbar.composer' },
  { nom: '(fosse)', icone: 'fosse', cle: 'tabbar.fosse' },
  { nom: '(moi)', icone: 'moi', cle: 'tabbar.moi' },
  { nom: '(plus)', icone: 'plus', cle: 'tabbar.more' },
] as const;

export function TabsLayout() {
  const { t } = useT();
  return (
    <Tabs screenOptions={{ headerShown: false, tabBarHideOnKeyboard: true }}>
      {ONGLETS.map(({ nom, cle }) => (
        <Tabs.Screen key={nom} name={nom} options={{ title: t(cle) }} />
      ))}
    </Tabs>
  );
}
