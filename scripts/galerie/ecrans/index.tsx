import { type Href, useRouter } from 'expo-router';
import { Card, Icon, Press, Txt } from '@/ui';
import { Page } from '../Page';

const PAGES = require.context('.', false, /^\.\/[a-z]+\.tsx$/);

export default function Sommaire() {
  const router = useRouter();
  const noms = PAGES.keys().map((cle) => cle.slice(2, -4));
  return (
    <Page title="Galerie" sous="Les briques de l'interface, dans tous leurs états.">
      {noms
        .filter((nom) => nom !== 'index')
        .map((nom) => (
          <Press key={nom} onPress={() => router.push(`/${nom}` as Href)}>
            <Card style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
              <Txt v="bodyB">{nom}</Txt>
              <Icon name="chevronD" size={18} />
            </Card>
          </Press>
        ))}
    </Page>
  );
}
