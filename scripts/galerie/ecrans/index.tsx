/*
 * Lists the other pages of the gallery from the files of this folder, each as a row that opens it.
 */
import { type Href, useRouter } from 'expo-router';
import { Group, Row } from '@/ui';
import { Page } from '../Page';

/**
 * Lower-case letters only, which leaves out _layout.tsx; a name with a capital, a digit or a
 * hyphen would get no row.
 */
const PAGES = require.context('.', false, /^\.\/[a-z]+\.tsx$/);

export default function Sommaire() {
  const router = useRouter();
  // './jeu.tsx' becomes 'jeu', used as both title and route.
  const noms = PAGES.keys().map((cle) => cle.slice(2, -4));
  return (
    <Page title="Galerie" sous="Les briques de l'interface, dans tous leurs états.">
      <Group>
        {noms
          .filter((nom) => nom !== 'index')
          .map((nom) => (
            <Row key={nom} titre={nom} onPress={() => router.push(`/${nom}` as Href)} />
          ))}
      </Group>
    </Page>
  );
}
