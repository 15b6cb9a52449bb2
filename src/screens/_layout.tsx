import { PanneEcran } from '@/frame/Panne';

export { PanneCadre as ErrorBoundary } from '@/frame/Panne';
export { RootLayout as default } from '@/frame/RootLayout';

/** The router puts this around each screen, in every stack below. */
export const unstable_settings = { screenErrorBoundary: PanneEcran };
