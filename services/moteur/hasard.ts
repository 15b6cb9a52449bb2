/** Whole numbers between two bounds, both included; a seed always gives the same ones. */
export function hasard(graine: number) {
  let etat = graine;
  return (min: number, max: number) => {
    etat = (etat * 48271) % 2147483647;
    return min + (etat % (max - min + 1));
  };
}
