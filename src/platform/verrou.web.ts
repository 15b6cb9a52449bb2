import type * as Telephone from './verrou';

// A page that is served neither over HTTPS nor from this machine gets no locks.
export const verrouiller: typeof Telephone.verrouiller = async (nom, operation) =>
  navigator.locks ? navigator.locks.request(nom, operation) : operation();
