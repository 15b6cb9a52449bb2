import { hexRgb, melange, type Rgb } from '@/core/couleur';
import { LIBRE, MER, TERRE } from '@/map/imagerie/couleurs';
import { pngRetouchable } from '@/map/imagerie/ecrirePng';
import { EAU, HORS_TERRITOIRE, type IndexTerritoires } from '@/map/imagerie/territoires';
import { palette } from './palette';

/** The colour of the faction that holds each territory on the plan's server. */
export type Teintes = ReadonlyMap<number, string>;

/** What is painted over the factions' tints. Of two zones on one territory the later one shows. */
export type Motifs = {
  zones: { pts: readonly number[]; col: string }[];
  /** In ink without a colour. */
  fronts: { pts: readonly number[]; col: string | null }[];
  /** The zone being drawn. */
  enCours: readonly number[];
};

/** All that decides how one territory looks. A zone's `pts` are those that no later zone has taken. */
type Habit = { zone?: Motifs['zones'][number]; fronts: Motifs['fronts']; enCours: boolean };

const BORD: Rgb = [170, 158, 134];
const NOIR: Rgb = [0, 0, 0];
const BLANC: Rgb = [255, 255, 255];
const ENCRE: Rgb = [26, 23, 18];
const NU: Habit = { fronts: [], enCours: false };

function habiller({ zones, fronts, enCours }: Motifs): Map<number, Habit> {
  const habits = new Map<number, Habit>();
  const de = (territoire: number) => habits.get(territoire) ?? NU;
  for (const { pts, col } of [...zones].reverse()) {
    const zone = { col, pts: pts.filter((territoire) => !habits.has(territoire)) };
    for (const territoire of zone.pts) habits.set(territoire, { ...NU, zone });
  }
  for (const front of fronts)
    for (const territoire of front.pts)
      habits.set(territoire, { ...de(territoire), fronts: [...de(territoire).fronts, front] });
  for (const territoire of enCours) habits.set(territoire, { ...de(territoire), enCours: true });
  return habits;
}

/** 1 for each value of the index picture that is among them. */
function ensemble(valeurs: readonly number[]) {
  const membres = new Uint8Array(256);
  for (const valeur of valeurs) if (valeur < 256) membres[valeur] = 1;
  return membres;
}

/** Whether the square around a pixel holds a value from outside a set. */
function deborde({ w, h, px }: IndexTerritoires, x: number, y: number, rayon: number, dedans: Uint8Array) {
  const [gauche, droite] = [Math.max(0, x - rayon), Math.min(w - 1, x + rayon)];
  for (let rang = Math.max(0, y - rayon), fin = Math.min(h - 1, y + rayon); rang <= fin; rang++)
    for (let colonne = gauche; colonne <= droite; colonne++)
      if (!dedans[px[rang * w + colonne] as number]) return true;
  return false;
}

/** A picture of the kingdom in its holders' tints, on which a territory can be painted anew. */
function creerToile(index: IndexTerritoires, teintes: Teintes) {
  const { w, h, px, bord, segments } = index;
  const { de, pleine, couleurs } = palette();
  const [mer, terre, limite] = [de(MER), de(TERRE), de(BORD)];
  const teinte = (territoire: number) => {
    const faction = teintes.get(territoire);
    return faction ? melange(LIBRE, hexRgb(faction), 0.32) : LIBRE;
  };
  const entrees = Uint8Array.from({ length: 256 }, (_, valeur) =>
    valeur === EAU ? mer : valeur === HORS_TERRITOIRE ? terre : de(teinte(valeur)),
  );
  const lignes = new Uint8Array(h * (w + 1));
  for (let y = 0, pixel = 0; y < h; y++)
    for (let x = 0; x < w; x++, pixel++)
      lignes[pixel + y + 1] = bord[pixel] ? limite : (entrees[px[pixel] as number] as number);
  const image = pngRetouchable(w, h, lignes);

  function peindre(territoire: number, { zone, fronts, enCours }: Habit) {
    const vive = zone && hexRgb(zone.col);
    const memeZone = ensemble(zone?.pts ?? []);
    // A pixel is plain, a border, hatching, or the zone's edge
    const tons = [teinte(territoire), BORD].map((ton) => (vive ? melange(ton, vive, 0.5) : ton));
    if (vive) tons.push(melange(vive, NOIR, 0.12), melange(vive, NOIR, 0.3));
    const aplats = tons.map((ton) => de(enCours ? melange(ton, BLANC, 0.3) : ton));
    const [encre, blanc] = [de(ENCRE), de(BLANC)];
    // A coast is no front
    const traits = fronts.map(({ pts, col }) => ({
      dedans: ensemble([EAU, ...pts]),
      trait: col ? de(hexRgb(col)) : encre,
    }));

    const suites = segments.get(territoire) ?? [];
    for (let i = 0; i < suites.length; i += 3) {
      const [y = 0, debut = 0, longueur = 0] = suites.slice(i, i + 3);
      image.touchee(y);
      for (let x = debut; x < debut + longueur; x++) {
        let ton = bord[y * w + x] as number;
        if (vive) ton = deborde(index, x, y, 1, memeZone) ? 3 : (x + y) % 7 < 2 ? 2 : ton;
        let entree = enCours && (x + y) % 6 < 3 ? encre : (aplats[ton] as number);
        for (let front = traits.length - 1; front >= 0; front--) {
          const { dedans, trait } = traits[front] as (typeof traits)[number];
          if (!deborde(index, x, y, 2, dedans)) continue;
          entree = (x + y) % 10 < 7 ? trait : blanc;
          break;
        }
        lignes[y * (w + 1) + x + 1] = entree;
      }
    }
  }

  return {
    peindre,
    pleine,
    ecrire: () => image.ecrire(couleurs),
    portes: new Map<number, string>(),
    adresse: '',
  };
}

/** Gives a plan's background as a data address. Only the territories that look different are painted again. */
export function creerPeintre(index: IndexTerritoires, teintes: Teintes) {
  let toile = creerToile(index, teintes);

  return function peindrePlan(motifs: Motifs): string {
    const habits = habiller(motifs);
    const neuve = toile.adresse === '';
    let changee = neuve;
    for (const territoire of new Set([...toile.portes.keys(), ...habits.keys()])) {
      const habit = habits.get(territoire);
      const allure = JSON.stringify(habit);
      if (toile.portes.get(territoire) === allure) continue;
      changee = true;
      toile.peindre(territoire, habit ?? NU);
      if (habit) toile.portes.set(territoire, allure);
      else toile.portes.delete(territoire);
    }
    // Colours that are no longer shown have used the palette up
    if (changee && !neuve && toile.pleine()) {
      toile = creerToile(index, teintes);
      return peindrePlan(motifs);
    }
    if (changee) toile.adresse = toile.ecrire();
    return toile.adresse;
  };
}

let dernier: { index: IndexTerritoires; teintes: Teintes; peindre: (motifs: Motifs) => string } | undefined;

/** The page, the full screen and the boards share one painter. */
export function peindrePlan(index: IndexTerritoires, teintes: Teintes, motifs: Motifs): string {
  if (dernier?.index !== index || dernier.teintes !== teintes)
    dernier = { index, teintes, peindre: creerPeintre(index, teintes) };
  return dernier.peindre(motifs);
}
