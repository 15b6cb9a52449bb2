import type { Traduction } from '@/i18n/intl';
import { toast } from '@/ui';

/** Says that a plan without a page isn't saved. */
export const annoncer = (t: Traduction['t'], titre: string) =>
  toast(t('plans.attente', { titre: titre || t('plans.sansTitre') }), 'erreur');
