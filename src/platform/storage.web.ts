// A browser has localStorage of its own, and its windows share it.

export function surAutreFenetre(ecouteur: (cle: string | null) => void) {
  addEventListener('storage', ({ key }) => ecouteur(key));
}
