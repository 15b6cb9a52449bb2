import type { BilanKpi, MembreKpi } from '@/alliance/kpi/bilan';
import { moyenne, somme } from '@/core/somme';
import type { Releve } from './journees';

type Nomme = Pick<MembreKpi, 'id' | 'pseudo' | 'groupe'>;

const ACTIF = 50;
const A_RELANCER = { participation: 25, absences: 3 };
const PLUS_ACTIFS = 5;

export const pourcent = (part: number, tout: number) => (tout > 0 ? Math.round((100 * part) / tout) : null);

/** Rounded, and null when there is nothing to count. */
function moyenneDe(notes: (number | null)[]) {
  const comptees = notes.filter((note) => note !== null);
  return comptees.length > 0 ? Math.round(moyenne(comptees)) : null;
}

/** An absence counts as 0, an excused day not at all. */
const note = ({ absence, participation }: Releve) => (absence === 'absent' ? 0 : participation);

/** One for each day. */
const notes = (releves: Releve[], noter: (releve: Releve) => number | null) =>
  releves.flatMap((releve) => Array<number | null>(releve.fois).fill(noter(releve)));

function chiffresDuMembre({ id, pseudo, groupe }: Nomme, releves: Releve[]): MembreKpi {
  const compter = (compte: (releve: Releve) => boolean) =>
    somme(releves.filter(compte).map(({ fois }) => fois));
  // Whoever was excused has broken no word
  const tenable = ({ promis, absence }: Releve) => promis && absence !== 'excuse';
  return {
    id,
    pseudo,
    groupe,
    participation: moyenneDe(notes(releves, note)),
    teleOk: compter(({ teleporte }) => teleporte === true),
    teleDemande: compter(({ teleporte }) => teleporte !== null),
    jours: compter(({ absence }) => absence !== 'excuse'),
    absences: compter(({ absence }) => absence === 'absent'),
    excuses: compter(({ absence }) => absence === 'excuse'),
    tenu: compter((releve) => tenable(releve) && (releve.participation ?? 0) > 0),
    ditPresent: compter(tenable),
  };
}

/** The figures of these members, from what was recorded of them; the most active come first. */
export function chiffrer(
  fiches: Nomme[],
  releves: Releve[],
): Omit<BilanKpi, 'debut' | 'fin' | 'jours' | 'joursPointes' | 'plans' | 'par' | 'precedent'> {
  const parMembre = Map.groupBy(releves, ({ membre }) => membre);
  const siens = ({ id }: { id: number }) => parMembre.get(id) ?? [];
  const membres = fiches
    .map((fiche) => chiffresDuMembre(fiche, siens(fiche)))
    .sort((a, b) => (b.participation ?? -1) - (a.participation ?? -1));
  const horsAbsences = (m: MembreKpi) => moyenneDe(notes(siens(m), ({ participation }) => participation));
  const presents = membres.filter((m) => siens(m).some(({ participation }) => participation));
  const aRelancer = membres.filter(
    (m) => (horsAbsences(m) ?? 100) < A_RELANCER.participation || m.absences >= A_RELANCER.absences,
  );
  const actifs = presents.filter(({ participation }) => (participation ?? 0) >= ACTIF);
  const total = (de: 'teleOk' | 'teleDemande' | 'tenu' | 'ditPresent') => somme(membres.map((m) => m[de]));
  const classe = ({ pseudo, participation }: MembreKpi) => ({ pseudo, participation });
  return {
    participation: moyenneDe(membres.map(({ participation }) => participation)),
    teleport: pourcent(total('teleOk'), total('teleDemande')),
    presents: presents.length,
    total: membres.length,
    participationPresents: moyenneDe(presents.map(horsAbsences)),
    actifs: actifs.length,
    fiabilite: pourcent(total('tenu'), total('ditPresent')),
    // In a small alliance nobody is praised and reproached at once
    top: actifs
      .filter((m) => !aRelancer.includes(m))
      .slice(0, PLUS_ACTIFS)
      .map(classe),
    aRelancer: aRelancer.map(classe),
    absents: membres.filter((m) => m.absences > 0).map(({ pseudo, absences }) => ({ pseudo, absences })),
    excuses: membres.filter((m) => m.excuses > 0).map(({ pseudo }) => ({ pseudo })),
    nonTenus: membres.filter((m) => m.tenu < m.ditPresent).map(({ pseudo }) => ({ pseudo })),
    membres,
  };
}
