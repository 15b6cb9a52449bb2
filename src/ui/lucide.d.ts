// The package types its whole set at once; single icons come without.
declare module 'lucide/dist/esm/icons/*.mjs' {
  const noeuds: [balise: string, attributs: Record<string, string>][];
  export default noeuds;
}
