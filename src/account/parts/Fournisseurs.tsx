/*
 * Offers one button for each outside sign-in provider that is both configured and has a mark to
 * draw. A tap reports the provider to the parent, which says through enCours which one is under
 * way. Legal links and an "or" divider close the card, leading over to another way of signing in.
 */
import { StyleSheet, View } from 'react-native';
import { AUTH_FOURNISSEURS } from '@/core/config';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Card, Press, Trait, Txt } from '@/ui';
import { relief } from '@/ui/Surfaces';
import { F, R, useTheme } from '@/ui/theme';
import type { Fournisseur } from '../fournisseur';
import { LiensLegaux } from './LiensLegaux';
import { MARQUES_OAUTH, Marque } from './Marque';

/**
 * Worked out once, when the module loads. Object.hasOwn looks only at the marks' own keys, so an
 * inherited name such as "toString" doesn't pass, and the type guard narrows the configured names
 * to Fournisseur.
 */
const OFFERTS = AUTH_FOURNISSEURS.filter((nom): nom is Fournisseur => Object.hasOwn(MARQUES_OAUTH, nom));

/**
 * A null enCours means that no sign-in is running; any other value disables all the buttons, not
 * just its own.
 */
type Props = { enCours: Fournisseur | null; onChoix: (fournisseur: Fournisseur) => void };

/** Signing in with an account that the player has elsewhere. */
export function Fournisseurs({ enCours, onChoix }: Props) {
  const theme = useTheme();
  const { t } = useT();
  // Without a provider the whole card goes, so no divider is left with nothing above it.
  if (!OFFERTS.length) return null;
  return (
    <Card style={styles.carte}>
      {OFFERTS.map((nom) => {
        // satisfies has the compiler check that every provider has a key in the catalogue, so a
        // new one without a translation fails to compile.
        const label = t(`connexion.oauth.${nom}` satisfies Cle);
        // While its sign-in runs, a button shows "…" but keeps its accessibility label, so a
        // screen reader still names the provider and hears that it is busy.
        return (
          <Press
            key={nom}
            accessibilityLabel={label}
            accessibilityState={{ busy: enCours === nom }}
            disabled={enCours !== null}
            onPress={() => onChoix(nom)}
            style={[
              styles.bouton,
              {
                backgroundColor: theme.verrePlus,
                borderColor: theme.trait,
                boxShadow: relief(theme, [2, 8, 0.06]),
              },
            ]}
          >
            <Marque de={nom} />
            <Txt style={styles.label}>{enCours === nom ? '…' : label}</Txt>
          </Press>
        );
      })}
      <View style={styles.legal}>
        <Txt v="caption">{t('connexion.oauth.legal')}</Txt>
        <LiensLegaux />
      </View>
      <View style={styles.ou}>
        <Trait style={styles.trait} />
        <Txt v="caption">{t('connexion.oauth.or')}</Txt>
        <Trait style={styles.trait} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 10 },
  bouton: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  label: { flexShrink: 1, fontFamily: F.sb },
  legal: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  ou: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  trait: { flex: 1 },
});
