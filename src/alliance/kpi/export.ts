import { tableur } from '@/core/tableur';
import type { Traduction } from '@/i18n/intl';
import type { BilanKpi } from './bilan';

const COLONNES = [
  'gest.f.pseudo',
  'gest.f.groupe',
  'pt.k.participation',
  'pt.k.teleport',
  'pt.k.joursCol',
  'pt.absent',
  'pt.excuse',
  'pt.k.fiabilite',
] as const;

const sur = (n: number, total: number) => (total > 0 ? `${n}/${total}` : '');

/** The members' figures, for a spreadsheet. */
export const fichierDuBilan = ({ debut, fin, membres }: BilanKpi, t: Traduction['t']) => ({
  nom: `kpi-${debut}-${fin}.csv`,
  type: 'text/csv',
  contenu: tableur([
    COLONNES.map((cle) => t(cle)),
    ...membres.map((m) => [
      m.pseudo,
      m.groupe ?? '',
      m.participation ?? '',
      sur(m.teleOk, m.teleDemande),
      m.jours,
      m.absences,
      m.excuses,
      sur(m.tenu, m.ditPresent),
    ]),
  ]),
});
