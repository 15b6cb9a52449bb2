import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { Boite } from '../../parts/Boite';
import { Bouton } from '../../parts/Bouton';
import { Lien } from '../../parts/Lien';
import { PuceGestion } from '../../parts/PuceGestion';
import { type Brouillon, donnerGrade } from '../brouillon';
import type { EditionRoles } from '../useEditionRoles';
import { GRADES } from '../vocabulaire';
import { Blason } from './Blason';

/** The proposal, the legend, and the bar that grades all who are ticked: it is as high with ticks as without. */
export function EnteteGrades({
  brouillon: { membres, lu },
  edition,
}: {
  brouillon: Brouillon;
  edition: EditionRoles;
}) {
  const { t } = useT();
  const { coches, setCoches } = edition;
  const tous = membres.length > 0 && coches.length === membres.length;
  return (
    <>
      {lu.peutModifier && (
        <Bouton
          label={`✨ ${t('roles.proposer')}`}
          occupe={edition.enCours === 'proposerGrades'}
          disabled={edition.occupe}
          onPress={edition.proposer}
        />
      )}
      <Rang style={styles.legende}>
        {GRADES.map((grade) => (
          <Rang key={grade}>
            <Blason k={grade} taille={16} />
            <Txt v="small" c="dim">
              <Txt v="smallB">{t(`role.${grade}`)}</Txt>{' '}
              {membres.filter((m) => (m.grade ?? 'membre') === grade).length}
            </Txt>
          </Rang>
        ))}
      </Rang>
      {lu.peutModifier && (
        <Boite style={styles.barre}>
          <View style={styles.rangee}>
            <Lien
              label={t(tous ? 'roles.toutDecocher' : 'roles.toutCocher')}
              onPress={() => setCoches(tous ? [] : membres.map(({ id }) => id))}
            />
            {coches.length > 0 && (
              <Txt v="label" style={styles.compte}>
                {t('roles.cochesVers', { n: coches.length })}
              </Txt>
            )}
          </View>
          <Rang style={styles.grades}>
            {coches.length > 0 ? (
              GRADES.map((grade) => (
                <PuceGestion
                  key={grade}
                  on
                  avant={<Blason k={grade} taille={15} />}
                  label={t(`role.${grade}`)}
                  onPress={() => {
                    edition.modifier((b) => donnerGrade(b, coches, grade));
                    setCoches([]);
                  }}
                />
              ))
            ) : (
              <Txt v="caption" style={styles.aide}>
                {t('roles.cocheGrades')}
              </Txt>
            )}
          </Rang>
        </Boite>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  legende: { columnGap: 14, rowGap: 4, paddingVertical: 4 },
  barre: { gap: 0, paddingTop: 0 },
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  compte: { flex: 1, textAlign: 'right' },
  grades: { minHeight: 36 },
  aide: { flex: 1 },
});
