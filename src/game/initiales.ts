/** Two letters for a name: those of its first two words, else its first two. */
export function initiales(nom: string): string {
  const [premier, second] = nom
    .replace(/[()]/g, '')
    .split(/[\s-]+/)
    .filter(Boolean);
  const lettres = premier && second ? premier.charAt(0) + second.charAt(0) : nom.slice(0, 2);
  return lettres.toUpperCase();
}
