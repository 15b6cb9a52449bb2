import type * as Telephone from './fermeture';

export const surFermeture: typeof Telephone.surFermeture = (retenir) => {
  const demander = (evenement: BeforeUnloadEvent) => {
    if (retenir()) evenement.preventDefault();
  };
  addEventListener('beforeunload', demander);
  return () => removeEventListener('beforeunload', demander);
};
