import { nombreOuNul, objets, parmi, texte, textes } from '@/core/lecture';
import { lireJson, lireTexte, tenterTexte } from '@/core/store';
import { findDragon } from '@/data/dragons';
import { CODES_TROUPE, type CodeTroupe } from '@/data/troupes';
import { TR } from '../formats';
import { CASES, type CaseArmee, type Cases, lireCases } from './protocole';

const CLE = 'df_assistant_armees_v1';
const LIGNES_MAX = 15;

export const LIB_CASE = {
  left: 'common.position.flancGauche',
  vanguard: 'as.avantGarde',
  right: 'common.position.flancDroit',
} as const;

/** A lineup being edited. It stays on this device. */
export type LigneAssistant = {
  armee: Cases;
  troupe: CodeTroupe;
  suivis: string[];
  note?: number | null;
  /** Whose dragons earned the note; empty when the record doesn't say. */
  compte?: string;
  /** Whether they earned it at level 50; absent when the record doesn't say. */
  niveau50?: boolean;
  /** What stands for the player's records that they earned it with; empty when the record doesn't say. */
  empreinte?: string;
};

/** What a note was earned with. */
type Origine = Pick<LigneAssistant, 'compte' | 'niveau50' | 'empreinte'>;

export const ligneNeuve = (): LigneAssistant => ({ armee: lireCases({}), troupe: 'Cavalry', suivis: [] });

export const places = (armee: Partial<Cases>) => CASES.flatMap((place) => armee[place] ?? []);

export const armeesPermises = (dragons: number) => Math.max(1, Math.min(LIGNES_MAX, Math.floor(dragons / 3)));

/** A slot whose dragon the catalogue lacks reads as empty. */
export function lireConnus(valeur: unknown): Cases {
  const armee = lireCases(valeur);
  for (const place of CASES) if (!findDragon(armee[place] ?? '')) armee[place] = null;
  return armee;
}

export function lireLignes(): LigneAssistant[] {
  const lignes = objets(
    lireJson<unknown>(CLE, []),
    ({ armee, troupe, suivis, suivi, note, compte, niveau50, empreinte }) => ({
      armee: lireConnus(armee),
      troupe: parmi(CODES_TROUPE, troupe) ?? 'Cavalry',
      suivis: textes(suivis ?? [suivi]),
      note: nombreOuNul(note),
      compte: texte(compte),
      niveau50: parmi([true, false], niveau50) ?? undefined,
      empreinte: texte(empreinte),
    }),
  );
  return lignes.length > 0 ? lignes : [ligneNeuve()];
}

/** Gives the text that the store then holds: a full one keeps the former. */
export function ecrireLignes(lignes: LigneAssistant[]) {
  tenterTexte(CLE, JSON.stringify(lignes));
  return texteDesLignes();
}

export const texteDesLignes = () => lireTexte(CLE);

/** Whether two records hold the same lineups, whatever their notes. */
export function memesArmees(a: LigneAssistant[], b: LigneAssistant[]) {
  const armees = (lignes: LigneAssistant[]) =>
    JSON.stringify(
      lignes.map(({ armee, troupe, suivis }) => [CASES.map((place) => armee[place]), troupe, suivis]),
    );
  return armees(a) === armees(b);
}

/** The lineups as a player sees them: without the notes that another's dragons earned, or theirs as they aren't now. */
export const vuesPar = (lignes: readonly LigneAssistant[], present: Origine): LigneAssistant[] =>
  lignes.map((ligne) =>
    (ligne.compte && ligne.compte !== present.compte) ||
    (ligne.niveau50 ?? present.niveau50) !== present.niveau50 ||
    (ligne.empreinte && ligne.empreinte !== present.empreinte)
      ? { ...ligne, note: null }
      : ligne,
  );

/** A lineup with a dragon always follows one. */
export function suivisDe({ armee, suivis }: Pick<LigneAssistant, 'armee' | 'suivis'>) {
  const ids = places(armee);
  const presents = suivis.filter((id) => ids.includes(id));
  return presents.length > 0 ? presents : ids.slice(0, 1);
}

/** Follows a dragon, two at most, or stops following it. */
export function suivre(ligne: LigneAssistant, id: string): LigneAssistant {
  const suivis = suivisDe(ligne);
  if (!suivis.includes(id)) return { ...ligne, suivis: [...suivis, id].slice(-2) };
  return suivis.length > 1 ? { ...ligne, suivis: suivis.filter((autre) => autre !== id) } : ligne;
}

/** The first dragon of a lineup is followed, and brings a troop that it leads well. */
export function placer(ligne: LigneAssistant, place: CaseArmee, id: string | null): LigneAssistant {
  const armee = { ...ligne.armee, [place]: id };
  if (!id || places(ligne.armee).length > 0) return { ...ligne, armee };
  const verte = CODES_TROUPE.find((code) => findDragon(id)?.green.includes(TR[code]));
  return { ...ligne, armee, troupe: verte ?? ligne.troupe, suivis: [id] };
}

export const permuter = (ligne: LigneAssistant, de: CaseArmee, vers: CaseArmee): LigneAssistant => ({
  ...ligne,
  armee: { ...ligne.armee, [de]: ligne.armee[vers], [vers]: ligne.armee[de] },
});

/** Which other lineup holds each dragon. */
export const tenusAilleurs = (lignes: readonly LigneAssistant[], n: number) =>
  new Map(lignes.flatMap(({ armee }, i) => (i === n ? [] : places(armee).map((id) => [id, i] as const))));
