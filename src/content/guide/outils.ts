import type { Cle } from '@/i18n/catalogues';
import type { NomIcone } from '@/ui/icones';

/** The screens of the app that the guide's home and its menu lead to. */
export const OUTILS: readonly { href: string; key: Cle; desc: Cle; icone: NomIcone }[] = [
  { href: '/tier-list', key: 'header.nav.tierList', desc: 'guide.tool.tierListDesc', icone: 'trophee' },
  { href: '/codes', key: 'header.nav.codes', desc: 'guide.tool.codesDesc', icone: 'cadeau' },
  { href: '/minuteurs', key: 'header.nav.minuteurs', desc: 'guide.tool.minuteursDesc', icone: 'horloge' },
];
