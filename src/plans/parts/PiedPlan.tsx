import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Press, Sheet, Txt } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import type { PropsPlan } from '../usePlan';

export function PiedPlan({ ctl: { t, rep, suppression, supprimer } }: PropsPlan) {
  const [question, setQuestion] = useState(false);
  if (!rep.mien) return null;
  const fermer = () => setQuestion(false);
  return (
    <View style={styles.pied}>
      <Press onPress={() => setQuestion(true)} style={styles.lien}>
        <Txt v="small" c="faint" style={styles.souligne}>
          {t('plans.supprimerPlan')}
        </Txt>
      </Press>
      {!!suppression.echec && <Erreur>{suppression.echec}</Erreur>}
      <Sheet
        ouvert={question}
        onClose={fermer}
        titre={t('plans.supprimerQ')}
        pied={
          <View style={styles.boutons}>
            <Button
              bloc
              variante="danger"
              label={t('plans.supprimerPlan')}
              onPress={() => {
                fermer();
                supprimer();
              }}
            />
            <Button bloc variante="contour" label={t('plans.annuler')} onPress={fermer} />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pied: { alignItems: 'center' },
  lien: { minHeight: 44, justifyContent: 'center' },
  souligne: { textDecorationLine: 'underline' },
  boutons: { gap: 8 },
});
