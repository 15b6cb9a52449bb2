const KNOWN = ['SHA-1', 'SHA-256', 'SHA-384', 'SHA-512'];

/** The digest that a caller means, by name or by a record that holds it; an unknown one is SHA-256. */
export function digestName(algorithm: string | { name: string }): string {
  const name = (typeof algorithm === 'string' ? algorithm : algorithm.name).toUpperCase();
  return KNOWN.includes(name) ? name : 'SHA-256';
}
