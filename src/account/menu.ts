/*
 * Describes the app's menu as plain data: groups of links in display order, and beside them a
 * table that gives the icon of each path. The two are joined only by the text of `href`, so a path
 * changed in one must be changed in the other. Labels are catalogue keys, which leaves the wording
 * to the translations.
 */
import type { Cle } from '@/i18n/catalogues';
import type { NomIcone } from '@/ui/icones';

/**
 * `key` and `sub` are both catalogue keys, so a new line needs its texts there first. The two
 * flags are optional, and leaving one out is the same as false to a plain truth test.
 */
type LienMenu = { href: string; key: Cle; sub: Cle; soon?: boolean; nouveau?: boolean };
type GroupeMenu = { key: Cle; liens: readonly LienMenu[] };

/** The app's table of contents. */
export const MENU: readonly GroupeMenu[] = [
  {
    key: 'menu.armees',
    liens: [
      { href: '/reco', key: 'footer.link.reco', sub: 'menu.sub.reco' },
      { href: '/noter', key: 'footer.link.noter', sub: 'menu.sub.noter' },
      { href: '/formations', key: 'formations.eyebrow', sub: 'menu.sub.formations' },
      { href: '/tier-list', key: 'header.nav.tierList', sub: 'menu.sub.tierList' },
    ],
  },
  {
    key: 'menu.dragons',
    liens: [
      { href: '/fosse', key: 'footer.link.fosse', sub: 'menu.sub.fosse' },
      { href: '/coffres', key: 'footer.link.coffres', sub: 'menu.sub.coffres' },
      { href: '/commandants', key: 'reco.cmd.title', sub: 'menu.sub.commandants', soon: true },
      { href: '/nouveautes', key: 'news.nav', sub: 'menu.sub.nouveautes' },
    ],
  },
  {
    key: 'menu.progression',
    liens: [
      { href: '/ameliorations', key: 'footer.link.ameliorations', sub: 'menu.sub.ameliorations' },
      { href: '/reliques', key: 'footer.link.reliques', sub: 'menu.sub.reliques' },
      { href: '/minuteurs', key: 'footer.link.minuteurs', sub: 'menu.sub.minuteurs' },
      { href: '/codes', key: 'header.nav.codes', sub: 'menu.sub.codes' },
    ],
  },
  {
    key: 'menu.westeros',
    liens: [
      { href: '/carte', key: 'header.nav.carte', sub: 'menu.sub.carte' },
      { href: '/serveurs', key: 'footer.serveurs', sub: 'menu.sub.serveurs', nouveau: true },
      { href: '/factions', key: 'factions.nav', sub: 'menu.sub.factions' },
      { href: '/saison-4', key: 's4.nav', sub: 'menu.sub.saison4', nouveau: true },
    ],
  },
  {
    key: 'menu.guide',
    liens: [
      { href: '/guide', key: 'footer.link.guide', sub: 'menu.sub.guide' },
      { href: '/guides', key: 'footer.link.guides', sub: 'menu.sub.guides' },
      { href: '/savoir', key: 'kb.title', sub: 'menu.sub.savoir' },
      { href: '/forum', key: 'footer.link.forum', sub: 'menu.sub.forum' },
    ],
  },
];

/**
 * The partial type lets a path without an icon compile, and a lookup may give undefined. The test
 * is what catches a gap: it compares these keys with the menu's paths in order, so a new entry
 * goes at the same position as its link, with an icon not used yet.
 */
export const ICONE_CHEMIN: Partial<Record<string, NomIcone>> = {
  '/reco': 'composer',
  '/noter': 'etoile',
  '/formations': 'grille',
  '/tier-list': 'trophee',
  '/fosse': 'fosse',
  '/coffres': 'coffre',
  '/commandants': 'couronne',
  '/nouveautes': 'nouveau',
  '/ameliorations': 'graphique',
  '/reliques': 'bouclier',
  '/minuteurs': 'horloge',
  '/codes': 'cadeau',
  '/carte': 'carte',
  '/serveurs': 'serveur',
  '/factions': 'drapeau',
  '/saison-4': 'flamme',
  '/guide': 'livre',
  '/guides': 'document',
  '/savoir': 'info',
  '/forum': 'bulle',
};
