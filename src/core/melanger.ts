/** The numbers from 1 to `n`, in an order of chance. */
export function melanger(n: number, hasard: () => number = Math.random): number[] {
  const ordre = Array.from({ length: n }, (_, i) => i + 1);
  for (let i = n - 1; i > 0; i--) {
    const j = Math.floor(hasard() * (i + 1));
    [ordre[i], ordre[j]] = [ordre[j] as number, ordre[i] as number];
  }
  return ordre;
}
