/*
 * Draws the wide pill button shared by the steps of the faction page, and holds the colours that
 * set allies apart from members. Callers that pass no colours get white on violet.
 */
import { StyleSheet } from 'react-native';
import { Press, Txt } from '@/ui';
import { LogoDiscord, VIOLET } from '@/ui/LogoDiscord';
import { R } from '@/ui/theme';

/** The allies' side. */
export const JAUNE = { vif: '#FADB14', fonce: '#C9A400', encre: '#3A2E00', voile: 'rgba(250,219,20,.2)' };
/**
 * The violet at 12% opacity, for a backdrop that lets the card show through.
 */
export const VOILE_VIOLET = 'rgba(88,101,242,.12)';

/**
 * `encre` colours the label and the logo alike, so it must stand out against `fond`.
 */
type Props = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  fond?: string;
  encre?: string;
  logo?: boolean;
};

export function Grand({ label, onPress, disabled, fond = VIOLET, encre = '#FFFFFF', logo }: Props) {
  return (
    <Press
      retour="moyen"
      disabled={disabled}
      onPress={onPress}
      style={[styles.bouton, { backgroundColor: fond }]}
    >
      {logo && <LogoDiscord couleur={encre} />}
      <Txt v="h3" color={encre}>
        {label}
      </Txt>
    </Press>
  );
}

/**
 * A minimum and not a fixed height, so that enlarged text can stretch the button.
 */
const styles = StyleSheet.create({
  bouton: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: R.pill,
  },
});
