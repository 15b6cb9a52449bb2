/*
 * Mounts an Expo Router app whose routes are the `.tsx` files under `./ecrans`, subfolders
 * included.
 */
import '@expo/metro-runtime';
import { ExpoRoot } from 'expo-router';
import { renderRootComponent } from 'expo-router/build/renderRootComponent';

const ctx = require.context('./ecrans', true, /\.tsx$/, 'sync');

function Galerie() {
  return <ExpoRoot context={ctx} />;
}

renderRootComponent(Galerie);
