import { digestName } from './digest';

// The hosted service's client asks the global `crypto` for random values and digests (sign-in by code).
try {
  const Crypto: typeof import('expo-crypto') = require('expo-crypto');
  const own = {
    getRandomValues: Crypto.getRandomValues,
    randomUUID: Crypto.randomUUID,
    subtle: {
      ...globalThis.crypto?.subtle,
      digest: (algorithm: string | { name: string }, data: BufferSource) =>
        Crypto.digest(digestName(algorithm) as import('expo-crypto').CryptoDigestAlgorithm, data),
    },
  };
  if (globalThis.crypto) Object.assign(globalThis.crypto, own);
  else Object.assign(globalThis, { crypto: own });
} catch {
  // what the platform offers stays in place
}
