/*
 * Compares the troops a lineup could lead, one row each, and lets the user switch to a stronger
 * one. A row shows its difference from the present lineup and, below the first place, can ask
 * whether research would close the gap to the best troop. That calculation is started through the
 * assistant, which keeps its progress and result by troop, so the row only displays what it finds
 * there.
 */
import { View } from 'react-native';
import { Etiquette, Lien } from '@/game/article';
import { deuxPoints, espace } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { pc, pct } from '../../formats';
import { Encart } from '../../parts/Encart';
import { EGAL, type TroupeEvaluee } from '../protocole';
import type { Assistant } from '../useAssistant';
import { Carte, Rangee } from './Carte';
import { Ecarts } from './Ecarts';
import { forme } from './forme';
import { useMots } from './mots';
import type { PropsEvaluation } from './Note';
import { Pastille } from './Pastille';

type PropsFace = { actuelle: boolean; dFrappe: number; dTenue: number };

/** How an alternative stands to the lineup as it is. */
export function FaceAFace({ actuelle, dFrappe, dTenue }: PropsFace) {
  // The order of the cases matters. The present lineup has nothing to compare; then a strike
  // within 1 % counts as equal and only the troops kept are shown, so 0.006 gives the text for a
  // tie, while -0.03 shows both changes.
  const { t, locale } = useMots();
  if (actuelle)
    return (
      <Txt v="label" c="faint">
        {t('as.actuelle')}
      </Txt>
    );
  if (Math.abs(dFrappe) < EGAL) return <Txt v="caption">{t('as.egalite', { t: pc(dTenue, locale, 1) })}</Txt>;
  return <Ecarts frappe={dFrappe} tenue={dTenue} />;
}

export function Troupes({
  assistant,
  aj: {
    ajustement: { troupes },
  },
}: PropsEvaluation) {
  // The rows are shown in the order received and the first is treated as the best: it gets the
  // badge and is the reference for the others. The list must therefore arrive sorted.
  const { t, troupe } = useMots();
  const { hx } = useTheme();
  return (
    <Carte titre={t('as.troupesArmee')}>
      {troupes.map((ligne, i) => {
        const { troop, verts, rouges, bonusAtt, bonusDef } = ligne;
        const actuelle = troop === assistant.troupe;
        // The green count always shows, even at 0, whereas a red count of 0 becomes `false` and is
        // filtered out.
        const bilan = [
          t('as.vertsSur3', { n: verts }),
          rouges > 0 && t('as.rougesSur3', { n: rouges }),
          t('as.victoiresCourt', { g: ligne.gagnes, n: ligne.n }),
        ];
        // The button to switch needs a strike at least 1 % higher, the same limit as for a tie, so
        // a troop shown as equal offers none. The question about research is left out for a troop
        // without any green affinity.
        return (
          <Rangee key={troop} dore={actuelle}>
            <View style={forme.ligne}>
              <View style={[forme.plein, forme.flot]}>
                <Txt v="bodyB">{troupe(troop)}</Txt>
                {i === 0 && <Etiquette plein couleur={hx('2E7D4F')} label={t('as.meilleure')} />}
              </View>
              <FaceAFace {...ligne} actuelle={actuelle} />
            </View>
            <Txt v="caption">{bilan.filter(Boolean).join(' · ')}</Txt>
            <Txt v="caption">
              {t('as.bonusCompte', {
                att: pct(bonusAtt),
                def: `${bonusDef > 0 ? '+' : '−'}${Math.abs(pct(bonusDef))}`,
              })}
            </Txt>
            {!actuelle && ligne.dFrappe >= EGAL && (
              <Pastille
                label={t('as.passerEn', { t: troupe(troop) })}
                onPress={() => assistant.changerTroupe(troop, 'passer')}
                style={forme.debut}
              />
            )}
            {i > 0 && verts > 0 && (
              <EtSi assistant={assistant} ligne={ligne} meilleure={troupes[0] ?? ligne} />
            )}
          </Rangee>
        );
      })}
      <Txt v="caption">{t('as.troupesPourquoi')}</Txt>
    </Carte>
  );
}

type PropsEtSi = { assistant: Assistant; ligne: TroupeEvaluee; meilleure: TroupeEvaluee };

/** Whether research would bring a troop up to the best one. */
function EtSi({ assistant, ligne: { troop, dFrappe }, meilleure }: PropsEtSi) {
  const { t, tc, troupe, locale } = useMots();
  // There are three stages: no entry shows the link that starts the calculation, `calcul` shows a
  // waiting text, and a result shows the research lines.
  const amelio = assistant.amelio[troop];
  if (!amelio)
    return (
      <Lien label={t('as.siMontais', { t: troupe(troop) })} onPress={() => assistant.calculerAmelio(troop)} />
    );
  if (amelio === 'calcul')
    return (
      <Txt v="small" c="dim">
        {t('as.calculCourt')}
      </Txt>
    );
  const { lignes, toutes } = amelio;
  // Both strikes are changes from the same present lineup, so they are compared as factors. With
  // -0.05 for this troop, 0.08 from all research and 0.02 for the best: 0.95 × 1.08 / 1.02 - 1 is
  // about 0.006, which counts as drawing level. Without `toutes` the research adds nothing, and
  // the verdict is not shown.
  const ecart = ((1 + dFrappe) * (1 + (toutes?.dFrappe ?? 0))) / (1 + meilleure.dFrappe) - 1;
  // The band between -1 % and 1 % counts as equal. The text receives `-ecart`, so a troop that
  // stays 4 % behind passes a positive 0.04.
  const verdict =
    ecart >= EGAL ? 'as.depasserait' : ecart > -EGAL ? 'as.egaliserait' : 'as.resteraitDerriere';
  return (
    <Encart compact style={forme.pile}>
      {lignes.map(({ noeud, actuel, max, ...ecarts }) => (
        <View key={noeud}>
          <Txt v="small">
            {deuxPoints(
              tc(`research.node.${noeud}.label`, noeud),
              t('as.rangDeA', { de: actuel, a: max }),
              locale,
            )}
          </Txt>
          <Ecarts enLigne frappe={ecarts.dFrappe} tenue={ecarts.dTenue} />
        </View>
      ))}
      {lignes.length === 0 && <Txt v="caption">{t('as.amelioMax')}</Txt>}
      {toutes && (
        <Txt v="small">
          {t('as.toutesMax', { v: pc(toutes.dFrappe, locale, 1) })}
          {espace(locale)}
          <Txt v="smallB">{t(verdict, { t: troupe(meilleure.troop), v: pc(-ecart, locale, 1) })}</Txt>
        </Txt>
      )}
    </Encart>
  );
}
