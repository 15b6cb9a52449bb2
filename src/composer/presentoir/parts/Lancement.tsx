import { StyleSheet, View } from 'react-native';
import { DRAGONS_MIN } from '@/data/limites';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { Avancement, Button, Toggle, Txt } from '@/ui';
import type { Avance } from '../atelier';
import { horodater } from '../lecture';
import type { PresentoirOuvert } from '../usePresentoir';

/** Says that the calculation goes on only while the engine answers so. */
function progres({ fait, total, place, joint }: Avance, { t, locale }: ReturnType<typeof useT>) {
  if (joint === null) return [];
  if (!joint) return [t('perso.muet')];
  const compte = { fait: nombre(fait, locale), total: nombre(total, locale) };
  return [
    total > 0 ? t('presentoir.attente', compte) : t('presentoir.quitter'),
    place > 0 && t('presentoir.place', { n: place }),
  ];
}

/** The button that starts a run, and where the showcase stands. */
export function Lancement({ presentoir }: { presentoir: PresentoirOuvert }) {
  const textes = useT();
  const { t, locale } = textes;
  const { user, avance, perime } = presentoir;
  const { courant } = presentoir.creations;

  function statut() {
    if (avance) return [t('presentoir.enCours'), ...progres(avance, textes)];
    if (!courant) return [t('presentoir.etat.aucune')];
    return [
      t('presentoir.etat.pret', { date: horodater(courant.date, locale) }),
      perime && t('presentoir.compteChange'),
    ];
  }

  return (
    <View style={styles.lancement}>
      <Button
        bloc
        taille="l"
        label={t(avance ? 'presentoir.enCours' : courant ? 'presentoir.recomposer' : 'presentoir.composer')}
        occupe={avance !== null}
        disabled={!user || presentoir.possedes < DRAGONS_MIN}
        onPress={() => void presentoir.composer()}
      />
      {avance && (
        <Avancement label={t('presentoir.enCours')} part={avance.fait / Math.max(1, avance.total)} />
      )}
      <Txt v="small" c="dim">
        {statut().filter(Boolean).join(' · ')}
      </Txt>
      {user && (
        <View>
          <Button
            variante="texte"
            taille="s"
            icone="rafraichir"
            label={t('presentoir.actualiser')}
            disabled={presentoir.actualise}
            onPress={presentoir.actualiser}
            style={styles.actualiser}
          />
          <View style={styles.mail}>
            <View style={styles.adresse}>
              <Txt v="smallB">{t('presentoir.mail')}</Txt>
              {!!user.email && (
                <Txt v="caption" numberOfLines={1}>
                  {user.email}
                </Txt>
              )}
            </View>
            <Toggle label={t('presentoir.mail')} value={presentoir.mail} onChange={presentoir.choisirMail} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lancement: { gap: 10 },
  actualiser: { alignSelf: 'flex-start', marginLeft: -6 },
  mail: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  adresse: { flex: 1 },
});
