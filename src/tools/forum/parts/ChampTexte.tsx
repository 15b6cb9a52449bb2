/*
 * A multiline field shared by the question form and the reply form; it keeps no text of its own
 * and passes each input through `couper`, with the limit that `maxLength` has, before its owner
 * stores it.
 */
import { StyleSheet } from 'react-native';
import { couper } from '@/core/texte';
import { Field } from '@/ui';
import { TEXTE_MAX } from '../donnees';

type Props = { invite: string; valeur: string; onChange: (texte: string) => void };

/** The body of a question or of an answer. */
export function ChampTexte({ invite, valeur, onChange }: Props) {
  return (
    <Field
      multiline
      textAlignVertical="top"
      accessibilityLabel={invite}
      placeholder={invite}
      value={valeur}
      maxLength={TEXTE_MAX}
      onChangeText={(saisi) => onChange(couper(saisi, TEXTE_MAX))}
      style={styles.champ}
    />
  );
}

const styles = StyleSheet.create({ champ: { minHeight: 112, maxHeight: 220, fontSize: 15 } });
