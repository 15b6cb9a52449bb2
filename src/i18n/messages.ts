import { propre } from '@/core/lecture';

export type Valeurs = Record<string, unknown>;

const CHOICE = /^([A-Za-z0-9_][A-Za-z0-9_-]*)\s*,\s*(plural|select|selectordinal)\s*,\s*([\s\S]*)$/;

/** The locale that the platform's own services know ours by. */
export const intlLocale = (locale: string) => (locale === 'es-419' ? 'es' : locale);

/** The place of the "}" that closes a brace opened just before `from`; the end of the text when none does. */
function closing(text: string, from: number): number {
  let depth = 1;
  for (let i = from; i < text.length; i++) {
    if (text[i] === '{') depth++;
    else if (text[i] === '}' && --depth === 0) return i;
  }
  return text.length;
}

/** Writes a message with its values. Never fails: what is malformed or missing becomes nothing. */
export function resolve(message: string, values: Valeurs, locale: string): string {
  let out = '';
  let at = 0;
  while (at < message.length) {
    const open = message.indexOf('{', at);
    if (open < 0) return out + message.slice(at);
    const close = closing(message, open + 1);
    out += message.slice(at, open) + resolveToken(message.slice(open + 1, close), values, locale);
    at = close + 1;
  }
  return out;
}

const written = (value: unknown) => (value === undefined || value === null ? '' : String(value));

function resolveToken(token: string, values: Valeurs, locale: string): string {
  const [, name = '', kind, rest = ''] = CHOICE.exec(token) ?? [];
  if (!kind) return written(propre(values, token.trim()));
  const options = parseOptions(rest);
  const value = propre(values, name);
  if (kind === 'select') {
    const body = (value == null ? undefined : options.get(String(value))) ?? options.get('other') ?? '';
    return resolve(body, values, locale);
  }
  const n = value == null ? Number.NaN : Number(value);
  const body =
    options.get(`=${n}`) ??
    options.get(pluralCategory(n, locale)) ??
    options.get('other') ??
    options.get('one') ??
    '';
  return resolve(body.replaceAll('#', String(n)), values, locale);
}

function parseOptions(text: string): Map<string, string> {
  const options = new Map<string, string>();
  let at = 0;
  for (let open = text.indexOf('{'); open >= 0; open = text.indexOf('{', at)) {
    const close = closing(text, open + 1);
    options.set(text.slice(at, open).trim(), text.slice(open + 1, close));
    at = close + 1;
  }
  return options;
}

const rules = new Map<string, Intl.PluralRules | null>();

function pluralCategory(n: number, locale: string): string {
  if (Number.isNaN(n)) return 'other';
  let rule = rules.get(locale);
  if (rule === undefined) {
    try {
      rule = new Intl.PluralRules(intlLocale(locale));
    } catch {
      rule = null;
    }
    rules.set(locale, rule);
  }
  return rule ? rule.select(n) : n === 1 ? 'one' : 'other';
}
