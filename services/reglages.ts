/**
 * What whoever runs the services may set in the environment, each with its value when unset. Endpoints find the
 * result in `services.reglages`, and never read the environment themselves.
 */
export const lireReglages = (env: Record<string, string | undefined>) => ({
  /** Where players write to: the app is built with the same setting. */
  contact: env.EXPO_PUBLIC_CONTACT_EMAIL || 'contact@korvane.app',
});

export type Reglages = ReturnType<typeof lireReglages>;
