/** The value, or the bound that it passes. */
export const borner = (valeur: number, min: number, max: number) => Math.min(max, Math.max(min, valeur));
