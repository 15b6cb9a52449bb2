/*
 * Turns icon shapes into SVG path strings and keeps them under short names. Lucide gives an icon
 * as a list of shapes, each a tag with its attributes; `tracer` rewrites one shape as path data
 * and `joindre` strings the results together. This runs once, when the module is first loaded, so
 * its users get plain strings. Some outlines are given directly as path data and skip both steps.
 * The type of names and the list of names both derive from `TRACES`.
 */
import tri from 'lucide/dist/esm/icons/arrow-down-up.mjs';
import fleche from 'lucide/dist/esm/icons/arrow-right.mjs';
import cloche from 'lucide/dist/esm/icons/bell.mjs';
import livre from 'lucide/dist/esm/icons/book-open.mjs';
import coche from 'lucide/dist/esm/icons/check.mjs';
import chevronB from 'lucide/dist/esm/icons/chevron-down.mjs';
import chevronG from 'lucide/dist/esm/icons/chevron-left.mjs';
import chevronD from 'lucide/dist/esm/icons/chevron-right.mjs';
import chevronH from 'lucide/dist/esm/icons/chevron-up.mjs';
import horloge from 'lucide/dist/esm/icons/clock.mjs';
import copier from 'lucide/dist/esm/icons/copy.mjs';
import couronne from 'lucide/dist/esm/icons/crown.mjs';
import externe from 'lucide/dist/esm/icons/external-link.mjs';
import oeil from 'lucide/dist/esm/icons/eye.mjs';
import drapeau from 'lucide/dist/esm/icons/flag-triangle-right.mjs';
import flamme from 'lucide/dist/esm/icons/flame.mjs';
import cadeau from 'lucide/dist/esm/icons/gift.mjs';
import accueil from 'lucide/dist/esm/icons/house.mjs';
import info from 'lucide/dist/esm/icons/info.mjs';
import grille from 'lucide/dist/esm/icons/layout-grid.mjs';
import liste from 'lucide/dist/esm/icons/list.mjs';
import filtre from 'lucide/dist/esm/icons/list-filter.mjs';
import cadenas from 'lucide/dist/esm/icons/lock.mjs';
import sortie from 'lucide/dist/esm/icons/log-out.mjs';
import mail from 'lucide/dist/esm/icons/mail.mjs';
import carte from 'lucide/dist/esm/icons/map.mjs';
import bulle from 'lucide/dist/esm/icons/message-circle.mjs';
import moins from 'lucide/dist/esm/icons/minus.mjs';
import lune from 'lucide/dist/esm/icons/moon.mjs';
import ajouter from 'lucide/dist/esm/icons/plus.mjs';
import rafraichir from 'lucide/dist/esm/icons/rotate-cw.mjs';
import recherche from 'lucide/dist/esm/icons/search.mjs';
import serveur from 'lucide/dist/esm/icons/server.mjs';
import reglages from 'lucide/dist/esm/icons/settings-2.mjs';
import partager from 'lucide/dist/esm/icons/share.mjs';
import bouclier from 'lucide/dist/esm/icons/shield.mjs';
import nouveau from 'lucide/dist/esm/icons/sparkle.mjs';
import etoile from 'lucide/dist/esm/icons/star.mjs';
import soleil from 'lucide/dist/esm/icons/sun.mjs';
import epees from 'lucide/dist/esm/icons/swords.mjs';
import alerte from 'lucide/dist/esm/icons/triangle-exclamation-point.mjs';
import trophee from 'lucide/dist/esm/icons/trophy.mjs';
import moi from 'lucide/dist/esm/icons/user-round.mjs';
import amis from 'lucide/dist/esm/icons/users-round.mjs';
import fermer from 'lucide/dist/esm/icons/x.mjs';

/**
 * One shape of an icon, as a pair of tag and attributes. `carte` serves as a sample: the module
 * declaration gives the same type to each icon file.
 */
type Noeud = (typeof carte)[number];

/**
 * Rewrites one shape as path data that draws the same outline. It begins with its own move, except
 * for a path, whose data is passed on as it stands.
 */
function tracer([forme, attributs]: Noeud): string {
  // Attributes arrive as strings; without the conversion, `n('x') + r` would glue digits together
  // instead of adding. A missing attribute counts as 0, as SVG has it for these positions.
  const n = (nom: string) => Number(attributs[nom] ?? 0);
  switch (forme) {
    // Two half circles, because an arc that ends where it starts draws nothing. With a centre of
    // 12, 12 and a radius of 3 it starts at 9, 12, goes 6 to the right, then 6 back.
    case 'circle': {
      const r = n('r');
      return `M${n('cx') - r} ${n('cy')}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
    }
    case 'line':
      return `M${n('x1')} ${n('y1')}L${n('x2')} ${n('y2')}`;
    // Goes clockwise from the left end of the top edge, with `rx` as the radius of the corners in
    // both directions.
    case 'rect': {
      const r = n('rx');
      // Lengths of the straight edges, without the corners: a width of 18 and a height of 11 with
      // a radius of 2 leave 14 and 7.
      const [l, h] = [n('width') - 2 * r, n('height') - 2 * r];
      // The start of a quarter turn; the end point that follows, relative to the current one, sets
      // which corner it is. With a radius of 0 the arc has no length and the corner stays square.
      const coin = `a${r} ${r} 0 0 1 `;
      return `M${n('x') + r} ${n('y')}h${l}${coin}${r} ${r}v${h}${coin}${-r} ${r}h${-l}${coin}${-r} ${-r}v${-h}${coin}${r} ${-r}z`;
    }
    // A path already has its data in `d`. A shape of another kind without `d` adds nothing to the
    // outline.
    default:
      return attributs.d ?? '';
  }
}

/**
 * Joins the shapes of an icon in one outline: one view to draw, and no darker spots where lines of a
 * translucent colour cross. "M0 0" because a shape may begin with a relative move.
 */
const joindre = (noeuds: Noeud[]) => noeuds.map((noeud) => `M0 0${tracer(noeud)}`).join('');

/** The outline of every icon on a grid of 24, to be stroked. */
export const TRACES = {
  composer: 'M10.5 8.65 6.9 14.15M13.5 8.65l3.6 5.5',
  fosse:
    'M12 2.5c3 2.9 4.7 5.4 4.7 7.9a4.7 4.7 0 0 1-9.4 0c0-1.5.6-2.9 1.7-4.1.4 1.2 1 1.9 1.8 2.3 0-2.2.3-4.2 1.2-6.1zM3 15c1.4 4 4.9 6.5 9 6.5s7.6-2.5 9-6.5',
  carte: joindre(carte),
  moi: joindre(moi),
  plus: 'M4 6h16M4 12h16M4 18h10',
  accueil: joindre(accueil),
  chevronD: joindre(chevronD),
  chevronG: joindre(chevronG),
  chevronB: joindre(chevronB),
  chevronH: joindre(chevronH),
  fermer: joindre(fermer),
  coche: joindre(coche),
  ajouter: joindre(ajouter),
  moins: joindre(moins),
  fleche: joindre(fleche),
  recherche: joindre(recherche),
  cloche: joindre(cloche),
  reglages: joindre(reglages),
  soleil: joindre(soleil),
  lune: joindre(lune),
  appareil: 'M8 2h8a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM11 18h2',
  langue:
    'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0zM12 2a14.5 14.5 0 0 0 0 20 14.5 14.5 0 0 0 0-20M2.9 8.5h18.2M2.9 15.5h18.2',
  copier: joindre(copier),
  partager: joindre(partager),
  externe: joindre(externe),
  horloge: joindre(horloge),
  cadeau: joindre(cadeau),
  couronne: joindre(couronne),
  trophee: joindre(trophee),
  etoile: joindre(etoile),
  bouclier: joindre(bouclier),
  flamme: joindre(flamme),
  graphique: 'M4 20v-6M9.3 20V9M14.7 20v-8M20 20V4',
  livre: joindre(livre),
  bulle: joindre(bulle),
  coffre:
    'M3 11V9a5 5 0 0 1 5-5h8a5 5 0 0 1 5 5v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM3 11h6.5M14.5 11H21M9.5 9.5h5v3a2.5 2.5 0 0 1-5 0z',
  epees: joindre(epees),
  grille: joindre(grille),
  liste: joindre(liste),
  serveur: joindre(serveur),
  drapeau: joindre(drapeau),
  info: joindre(info),
  alerte: joindre(alerte),
  sortie: joindre(sortie),
  rafraichir: joindre(rafraichir),
  mail: joindre(mail),
  cadenas: joindre(cadenas),
  oeil: joindre(oeil),
  filtre: joindre(filtre),
  tri: joindre(tri),
  nouveau: joindre(nouveau),
  document:
    'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h8l6 6v12a2 2 0 0 1-2 2zM14 2v5a1 1 0 0 0 1 1h5M8 13h8M8 17h5',
  amis: joindre(amis),
};

/**
 * Follows the keys of `TRACES`, so a misspelt or removed icon name is a type error where it is
 * used.
 */
export type NomIcone = keyof typeof TRACES;

/**
 * The names in the order of `TRACES`. The cast is needed because `Object.keys` is typed as plain
 * strings.
 */
export const ICONES = Object.keys(TRACES) as NomIcone[];
