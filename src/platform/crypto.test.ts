const mockDigest = jest.fn(async (algorithm: string, _data: unknown) => algorithm);
let mockAbsent = false;
jest.mock('expo-crypto', () => {
  if (mockAbsent) throw new Error('no such module');
  return { digest: mockDigest, getRandomValues: (values: unknown) => values, randomUUID: () => 'uuid' };
});

beforeEach(() => {
  jest.resetModules();
  Object.defineProperty(globalThis, 'crypto', { value: undefined, writable: true, configurable: true });
});

test.each([
  ['sha-256', 'SHA-256'],
  [{ name: 'SHA-512' }, 'SHA-512'],
  ['MD5', 'SHA-256'],
])('a phone without crypto digests %j as %s', async (name, algorithm) => {
  require('./crypto');
  expect(await crypto.subtle.digest(name, new Uint8Array())).toBe(algorithm);
  expect(crypto.randomUUID()).toBe('uuid');
});

test('a phone without the module starts all the same', () => {
  mockAbsent = true;
  require('./crypto');
  expect(globalThis.crypto).toBeUndefined();
});
