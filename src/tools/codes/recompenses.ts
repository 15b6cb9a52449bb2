/*
 * Turns the rewards of a code into one line of text in the reader's language. Each reward becomes
 * a number and a name, the name coming from the table when its sku is there and from the reward
 * itself otherwise. The lines are then joined by lister, which is given the locale too.
 */
import type { Locale } from '@/i18n/locale';
import { lister } from '@/i18n/typographie';
import type { RecompenseCode } from './etat';

/** The names of the usual rewards, by sku in lower case. The tips and guides call them the same. */
const NOMS_RECOMPENSES = new Map<string, Record<Locale, string>>(
  Object.entries({
    curr_runicfragments_1: {
      fr: 'Fragments runiques',
      en: 'Runic Fragments',
      it: 'Frammenti di rune',
      de: 'Runenfragmente',
      es: 'Fragmentos rúnicos',
      'es-419': 'Fragmentos rúnicos',
      'pt-BR': 'Fragmentos Rúnicos',
      ru: 'Фрагменты рун',
      tr: 'Rünik Parçalar',
      ja: 'ルーンの破片',
    },
    item_shard_generic_vesper: {
      fr: 'Relique de Vespérale',
      en: 'Vesper Relic',
      it: 'Reliquia di Vesper',
      de: 'Relikt: Vesper',
      es: 'Reliquia de Vespertina',
      'es-419': 'Reliquia de Víspera',
      'pt-BR': 'Relíquia de Vesper',
      ru: 'Реликвия Веспер',
      tr: 'Vesper Eseri',
      ja: 'ヴェスパーの遺物',
    },
    curr_key_standard_1: {
      fr: "Clé d'os de dragon",
      en: 'Dragonbone Key',
      it: 'Chiave di osso di drago',
      de: 'Drachenknochenschlüssel',
      es: 'Llave de huesodragón',
      'es-419': 'Llave de huesodragón',
      'pt-BR': 'Chave de Osso de Dragão',
      ru: 'Ключ из драконьей кости',
      tr: 'Ejderha Kemiği Anahtarı',
      ja: 'ドラゴンボーンの鍵',
    },
    curr_dragon_food: {
      fr: 'Viande',
      en: 'Meat',
      it: 'Carne',
      de: 'Fleisch',
      es: 'Carne',
      'es-419': 'Carne',
      'pt-BR': 'Carne',
      ru: 'Мясо',
      tr: 'Et',
      ja: '肉',
    },
    curr_gold: {
      fr: "Pièces d'or",
      en: 'Gold',
      it: 'Oro',
      de: 'Gold',
      es: 'Oro',
      'es-419': 'Oro',
      'pt-BR': 'Ouro',
      ru: 'Золото',
      tr: 'Altın',
      ja: 'ゴールド',
    },
  }),
);

/** "1,000 Gold, 3 Dragonbone Key". */
export function rewardsText(rewards: readonly RecompenseCode[], locale: Locale): string {
  // One formatter serves the whole list. Under es-MX 1500 reads 1,500, and under de 1.500.
  const format = new Intl.NumberFormat(locale === 'es-419' ? 'es-MX' : locale);
  // Table keys are in lower case, so CURR_GOLD has to be lowered to find curr_gold. A Map has no
  // inherited keys: a sku such as "constructor" finds nothing and keeps its own name. Names don't
  // change with the quantity.
  const lignes = rewards.map(
    ({ sku, name, quantity }) =>
      `${format.format(quantity)} ${NOMS_RECOMPENSES.get(sku.toLowerCase())?.[locale] ?? name}`,
  );
  return lister(lignes, locale);
}
