/*
 * Shows the settings for the reign, the capitals and level 50 as controlled inputs: the values and
 * their setters come from `r`, and nothing is kept here. Each change is wrapped in a function and
 * handed to `garde`, which decides whether and when it runs, so a control moves only once `r` has
 * changed. The reign in `r` selects the capitals on offer, and those with a `moteur` become
 * choices.
 */
import { StyleSheet, View } from 'react-native';
import { CAPITALES_REGNE } from '@/data/regnes';
import { RegneChoix } from '@/game/choix';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { lister } from '@/i18n/typographie';
import { Toggle, Txt } from '@/ui';
import type { ReglagesComposeur } from '../useReglages';
import { CapitalesCarte } from './CapitalesCarte';
import { Choix } from './Choix';

type Props = {
  /**
   * Two of its fields concern the reign: `regneCompte` is what the reign control displays, with a
   * help line while it is empty, and `regne` is what selects the capitals.
   */
  r: ReglagesComposeur;
  /** Runs each change, or asks first. */
  garde?: (changer: () => void) => void;
  /** Numbers the headings. */
  numerote?: boolean;
  /** The texts of the model composer, not the showcase's. */
  classique?: boolean;
};

/** What changes every composition: the reign, the capitals of the player's faction, and level 50. */
export function ReglagesCommuns({ r, garde = (changer) => changer(), numerote, classique }: Props) {
  const { t, locale } = useT();
  // A reign without an entry gives an empty list, which leaves the choice of no capital as the
  // only one in its row.
  const capitales = CAPITALES_REGNE[r.regne] ?? [];
  // Capitals without a `moteur` cannot be picked; their names go into the sentence that
  // `classique` adds under the choices. The key is built from data, so the cast tells the type
  // checker that it is in the catalogue: a place without a text would not be caught there.
  const lieux = capitales.filter(({ moteur }) => !moteur).map(({ lieu }) => t(`season.place.${lieu}` as Cle));
  return (
    <View style={styles.groupes}>
      <View style={styles.groupe}>
        <Txt v="bodyB">{t('regne.label')}</Txt>
        <RegneChoix compact value={r.regneCompte} onChange={(regne) => garde(() => r.changerRegne(regne))} />
        {!r.regneCompte && <Txt v="caption">{t('regne.aide')}</Txt>}
      </View>

      <View style={styles.groupe}>
        <CapitalesCarte
          regne={r.regne}
          capitales={r.capitales}
          onAppliquer={(tenues) => garde(() => r.setCapitales(tenues))}
        />
        <View style={styles.titre}>
          <Txt v="bodyB">
            {numerote && '1 · '}
            {t('reco.controls.capitals')}
          </Txt>
          <Txt v="caption">{t('reco.controls.capitals.hint')}</Txt>
        </View>
        <View style={styles.choix}>
          <Choix
            label={t('reco.controls.capitals.none')}
            actif={r.capitales.length === 0}
            onPress={() => garde(() => r.setCapitales([]))}
          />
          {capitales.map(
            ({ lieu, bonus, moteur }) =>
              moteur && (
                <Choix
                  key={moteur}
                  label={t(`season.place.${lieu}` as Cle)}
                  sous={t(`season.bonus.${bonus}`)}
                  actif={r.capitales.includes(moteur)}
                  onPress={() => garde(() => r.toggleCapitale(moteur))}
                />
              ),
          )}
        </View>
        <Txt v="caption">{t('reco.controls.capitals.why')}</Txt>
        {classique && (
          <Txt v="caption">{t('reco.controls.capitals.noCombat', { list: lister(lieux, locale) })}</Txt>
        )}
      </View>

      <View style={styles.groupe}>
        <View style={styles.ligne}>
          <Txt v="bodyB" style={styles.texte}>
            {numerote && '2 · '}
            {t('reco.controls.niveau50')}
          </Txt>
          <Toggle
            label={t('reco.controls.niveau50')}
            value={r.niveau50}
            onChange={(oui) => garde(() => r.setNiveau50(oui))}
          />
        </View>
        <Txt v="caption">{t(classique ? 'reco.controls.niveau50Why' : 'presentoir.niveau50Why')}</Txt>
      </View>
    </View>
  );
}

/**
 * `texte` takes the free width of its row, which pushes the toggle to the far end. The choices and
 * the capitals' heading wrap instead, so long translations move to another line.
 */
const styles = StyleSheet.create({
  groupes: { gap: 20 },
  groupe: { gap: 8 },
  titre: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  choix: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texte: { flex: 1 },
});
