import type { BilanKpi, MembreKpi } from '@/alliance/kpi/bilan';
import { somme } from '@/core/somme';
import type { Releve } from './journees';

type Nomme = Pick<MembreKpi, 'id' | 'pseudo' | 'groupe'>;

const ACTIF = 50;
const A_RELANCER = { participation: 25, absences: 3 };
const PLUS_ACTIFS = 5;

export const pourcent = (part: number, tout: number) => (tout > 0 ? Math.round((100 * part) / tout) : null);

function participationDe(lignes: { participation: number | null }[]) {
  const notes = lignes.flatMap(({ participation }) => participation ?? []);
  return notes.length > 0 ? Math.round(somme(notes) / notes.length) : null;
}

function chiffresDuMembre({ id, pseudo, groupe }: Nomme, releves: Releve[]): MembreKpi {
  const compter = (compte: (releve: Releve) => boolean) => releves.filter(compte).length;
  // Whoever was excused has broken no word
  const promis = ({ dit, absence }: Releve) => dit === 'ok' && absence !== 'excuse';
  return {
    id,
    pseudo,
    groupe,
    participation: participationDe(releves),
    teleOk: compter(({ teleporte }) => teleporte === true),
    teleDemande: compter(({ teleporte }) => teleporte !== null),
    jours: releves.length,
    absences: compter(({ absence }) => absence === 'absent'),
    excuses: compter(({ absence }) => absence === 'excuse'),
    tenu: compter((releve) => promis(releve) && (releve.participation ?? 0) > 0),
    ditPresent: compter(promis),
  };
}

/** The figures of these members, from the days recorded for them; the most active come first. */
export function chiffrer(
  fiches: Nomme[],
  releves: Releve[],
): Omit<BilanKpi, 'debut' | 'fin' | 'jours' | 'plans' | 'precedent'> {
  const parMembre = new Map(fiches.map(({ id }): [number, Releve[]] => [id, []]));
  for (const releve of releves) parMembre.get(releve.membre)?.push(releve);
  const membres = fiches
    .map((fiche) => chiffresDuMembre(fiche, parMembre.get(fiche.id) ?? []))
    .sort((a, b) => (b.participation ?? -1) - (a.participation ?? -1));
  const presents = membres.filter(({ participation }) => (participation ?? 0) > 0);
  const total = (de: 'teleOk' | 'teleDemande' | 'tenu' | 'ditPresent') => somme(membres.map((m) => m[de]));
  const classe = ({ pseudo, participation }: MembreKpi) => ({ pseudo, participation });
  return {
    joursPointes: new Set(releves.map(({ jour }) => jour)).size,
    par: [...new Set(releves.map(({ par }) => par))].sort(),
    participation: participationDe(membres),
    teleport: pourcent(total('teleOk'), total('teleDemande')),
    presents: presents.length,
    total: membres.length,
    participationPresents: participationDe(presents),
    actifs: presents.filter(({ participation }) => (participation ?? 0) >= ACTIF).length,
    fiabilite: pourcent(total('tenu'), total('ditPresent')),
    top: presents.slice(0, PLUS_ACTIFS).map(classe),
    aRelancer: membres
      .filter((m) => (m.participation ?? 100) < A_RELANCER.participation || m.absences >= A_RELANCER.absences)
      .map(classe),
    absents: membres.filter((m) => m.absences > 0).map(({ pseudo, absences }) => ({ pseudo, absences })),
    excuses: membres.filter((m) => m.excuses > 0).map(({ pseudo }) => ({ pseudo })),
    nonTenus: membres.filter((m) => m.tenu < m.ditPresent).map(({ pseudo }) => ({ pseudo })),
    membres,
  };
}
