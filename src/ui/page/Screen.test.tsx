/*
 * Mounts `Screen` in a real router stack and checks when its back button shows and where it leads.
 * Routes come from a table in memory, which `ouvrir` presents to the router as if it were a
 * directory of files.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { ExpoRoot, Stack, useRouter } from 'expo-router';
import { Button } from '../Button';
import { Cadre } from '../essai';
import { Screen } from './Screen';

function Premier() {
  const router = useRouter();
  return (
    <Screen title="Premier" onRefresh={() => {}}>
      <Button label="Suite" onPress={() => router.push('/seul' as never)} />
    </Screen>
  );
}

const ecrans = {
  './_layout.tsx': () => (
    <Cadre>
      <Stack screenOptions={{ headerShown: false }} />
    </Cadre>
  ),
  './index.tsx': Premier,
  './seul.tsx': () => <Screen title="Seul" />,
  './lien.tsx': () => <Screen title="Lien" retour fermer />,
};

function ouvrir(location: string) {
  // The router expects the shape of a `require.context`: a function from key to module, with
  // `keys`, `resolve` and `id`.
  const contexte = Object.assign((cle: keyof typeof ecrans) => ({ default: ecrans[cle] }), {
    keys: () => Object.keys(ecrans),
    resolve: (cle: string) => cle,
    id: '0',
  });
  return render(<ExpoRoot context={contexte as never} location={location} />);
}

test('only a page above another one leads back', async () => {
  ouvrir('/');
  fireEvent.click(await screen.findByRole('button', { name: 'Suite' }));
  expect(await screen.findByRole('heading', { name: 'Seul' })).toBeTruthy();
  // `hidden` also counts buttons on the covered first page, so a single match shows that the first
  // page has none.
  const retours = screen.getAllByRole('button', { name: 'Back', hidden: true });
  expect(retours).toHaveLength(1);
  fireEvent.click(retours[0] as HTMLElement);
  expect(await screen.findByRole('heading', { name: 'Premier' })).toBeTruthy();
});

// Nothing lies beneath this page, so its button shows through `retour` alone and replaces the
// route with `/`.
test('a page that a link opened alone closes to the home screen', async () => {
  ouvrir('/lien');
  fireEvent.click(await screen.findByRole('button', { name: 'Close' }));
  expect(await screen.findByRole('heading', { name: 'Premier' })).toBeTruthy();
});
