/*
 * Two cards put an evaluated lineup into words: one explains which states its dragons cause and
 * what they bring, the other lists the abilities with the change each one makes. Both receive the
 * assistant, for names and the lineup, and the evaluation, which already holds the effects and
 * changes. The thresholds here decide only which text, colour or figure is shown.
 */
import { View } from 'react-native';
import { VANGUARD_LEVEL, vanguardOf } from '@/data/avantGardes';
import { findDragon } from '@/data/dragons';
import { espace, lister } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { Item } from '@/ui/texte/Puce';
import { pc, pct, TR, VISIBLE } from '../../formats';
import type { CapaciteArmee } from '../protocole';
import { Carte } from './Carte';
import { Ecarts } from './Ecarts';
import { forme } from './forme';
import { useMots } from './mots';
import type { PropsEvaluation } from './Note';
import { Tete } from './Tete';

/** The states that a dragon gives to its own side; it lays all others on the enemy. */
const BIENFAITS = ['advantage', 'firststrike', 'resistance'];

/**
 * The effect is a ratio, so the limit is half a percent in either direction: -0.004 counts as too
 * weak to show, -0.006 does not.
 */
const sensible = (effet: number) => Math.abs(effet) >= 0.005;

/**
 * Each state gets a title, a line for each source, then its effect or a note that it is faint. The
 * closing note needs several sources, a noticeable total and no source whose `seul` is noticeable:
 * a total of 0.03 with 0.002 and 0.001 shows it, but with 0.01 among the sources it does not.
 */
export function Pourquoi({ assistant: { armee, ids, nom, niv, troupe }, aj: { pourquoi } }: PropsEvaluation) {
  const mots = useMots();
  const { t, locale, tag, avantGarde } = mots;
  // Builds the key from the noun and its form. Only 1 takes the singular, so 0 uses the same text
  // as 2: one round gives `as.n.manches.un`.
  const compter = (quoi: 'allies' | 'ennemis' | 'manches' | 'dragons', n: number) =>
    t(`as.n.${quoi}.${n === 1 ? 'un' : 'n'}`, { n });
  const chef = armee.vanguard ?? '';
  // The vanguard's paragraph needs both an entry here and the required level. Its `flank` picks
  // the neighbour that is named: `gauche` means the left slot, any other value the right one.
  const sienne = vanguardOf(chef);
  // An id that is not found gives undefined and is filtered out, so it does not count as a match.
  const verts = ids.filter((id) => findDragon(id)?.green.includes(TR[troupe])).length;
  return (
    <Carte titre={t('as.pourquoi')}>
      {sienne && niv(chef) >= VANGUARD_LEVEL && (
        <Item>
          <Txt v="small">
            {t('as.why.vg', {
              nom: nom(chef),
              cap: avantGarde(sienne.key, 'name'),
              txt: avantGarde(sienne.key, 'text'),
              flanc: nom(armee[sienne.flank === 'gauche' ? 'left' : 'right'] ?? ''),
            })}
          </Txt>
        </Item>
      )}
      {pourquoi.map(({ etat, pour, effet, sources }) => (
        <Item key={etat + pour}>
          <Txt v="smallB">{t('as.why.titre', { e: tag(etat), pour: nom(pour) })}</Txt>
          {sources.map(({ de, chance, cibles, duree, manches }) => (
            <Txt key={de} v="small" c="dim">
              {t('as.why.etat', {
                de: nom(de),
                chance: pct(chance),
                e: tag(etat),
                cibles: compter(BIENFAITS.includes(etat) ? 'allies' : 'ennemis', cibles),
                duree: compter('manches', duree),
              })}
              {manches.length > 0 && espace(locale) + t('as.why.manches', { m: lister(manches, locale) })}
            </Txt>
          ))}
          {sensible(effet) ? (
            <Txt v="smallB" c={effet > 0 ? 'pos' : 'neg'}>
              {t('as.why.effet', { pour: nom(pour), v: pc(effet, mots.locale, 1) })}
            </Txt>
          ) : (
            <Txt v="caption">{t('as.why.faible', { pour: nom(pour) })}</Txt>
          )}
          {sources.length > 1 && sensible(effet) && !sources.some(({ seul }) => sensible(seul)) && (
            <Txt v="caption">{t('as.why.couvrent')}</Txt>
          )}
        </Item>
      ))}
      {pourquoi.length === 0 && (
        <Item>
          <Txt v="small" c="faint">
            {t('as.why.aucun')}
          </Txt>
        </Item>
      )}
      <Item>
        <Txt v="small">
          {t('as.why.affinite', { n: compter('dragons', verts), troupe: mots.troupe(troupe) })}
        </Txt>
      </Item>
    </Carte>
  );
}

export function Capacites({ assistant, aj }: PropsEvaluation) {
  const { t, tc, avantGarde, habitude, locale } = useMots();
  // The evaluation numbers habits from 1 while `habitude` of `useMots` counts from 0, hence the
  // minus one: number 1 reads index 0. An order's name falls back to the dragon's data and then to
  // the id, and a vanguard ability without an entry gets the general label.
  function nommer({ id, type, habitude: numero }: CapaciteArmee) {
    if (type === 'ordre') return tc(`dragon.${id}.ordreName`, findDragon(id)?.ordre.name ?? id);
    if (type !== 'avantGarde') return habitude(id, numero - 1);
    const sienne = vanguardOf(id);
    return sienne ? avantGarde(sienne.key, 'name') : t('as.avantGarde');
  }
  return (
    <Carte titre={t('as.capacites')}>
      <Txt v="caption">{t('as.capNote')}</Txt>
      {aj.capacites.map((capacite) => {
        const { id, type, frappe, tenue, chance, manches } = capacite;
        // Both changes must be too small to show. Such a row is dimmed and gets an explanation in
        // place of its figures; one visible change is enough to keep both figures.
        const nulle = Math.max(Math.abs(frappe), Math.abs(tenue)) < VISIBLE;
        // Conditions that fail leave `false` in the list, which is filtered out before joining. A
        // chance of 0.999 or more is left out as good as certain, and so is a list of ten or more
        // rounds. A vanguard ability whose dragon is not in the vanguard slot has its own
        // explanation.
        const details = [
          t(`as.cap.${type}`),
          chance < 0.999 && t('as.capChance', { n: pct(chance) }),
          manches.length > 0 && manches.length < 10 && t('as.why.manches', { m: lister(manches, locale) }),
          nulle &&
            t(type === 'avantGarde' && assistant.armee.vanguard !== id ? 'as.capVg' : 'as.capNonIsolable'),
        ];
        // The habit number is part of the key because one dragon can have several abilities of the
        // same type.
        return (
          <View key={id + type + capacite.habitude} style={[forme.ligne, nulle && { opacity: 0.55 }]}>
            <Tete id={id} taille={26} anneau={2} />
            <View style={forme.plein}>
              <Txt v="small">
                {assistant.nom(id)} · <Txt v="smallB">{nommer(capacite)}</Txt>
              </Txt>
              <Txt v="caption">{details.filter(Boolean).join(' · ')}</Txt>
            </View>
            {!nulle && <Ecarts frappe={frappe} tenue={tenue} />}
          </View>
        );
      })}
    </Carte>
  );
}
