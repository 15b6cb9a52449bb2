const canaux = (hex: string) => [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));

/** A theme's colour as a text or an icon: lighter on a dark background. */
export const accentTexte = (hex: string, sombre: boolean) =>
  sombre ? `rgb(${canaux(hex).map((canal) => Math.round(canal + (255 - canal) * 0.45))})` : hex;

/** A theme's colour as a tint. */
export const accentVoile = (hex: string, alpha: number) => `rgba(${canaux(hex)},${alpha})`;
