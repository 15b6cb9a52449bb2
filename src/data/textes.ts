import { content } from '@/i18n/catalogues/fr/content';

/**
 * The game's French words stand in the French catalogue alone. The tables take theirs from it, and screens
 * pass them as the fallback of `tc`.
 */
export const texteJeu = (key: string): string => (content as Record<string, string>)[key] ?? '';
