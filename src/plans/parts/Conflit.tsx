import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, Txt } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import { useEnVue } from '@/ui/page/EnVue';
import { Rang } from '@/ui/Rang';
import { R } from '@/ui/theme';
import { ARRIVEE } from '../carte/symboles';
import type { PropsPlan } from '../usePlan';

/** In milliseconds: nobody has read what a button says before. */
const PAUSE = 700;

/** In milliseconds: longer than a sheet takes to slide away. */
const RETOUR = 300;

/**
 * Somebody else has saved first: nothing is sent or replaced until the player has chosen. A look at the other version leaves
 * the choice.
 */
export function Conflit({ ctl, plein }: PropsPlan & { plein?: boolean }) {
  const { t, conflit, ecartees, sauve, enCharge, erreur, refus } = ctl;
  const ecartee = ecartees.at(-1);
  // Each question is a new one
  const etat = conflit ? 'conflit' : ecartee ? `${ecartee.le}` : null;
  const question = conflit
    ? t('plans.conflit', { qui: conflit.par })
    : t(ecartee?.vue ? 'app.plans.versionGardee' : 'app.plans.autreGardee');
  // What lies over the page keeps the focus, and a browser gives it back to the page once that has slid away
  const couverte = ctl.plein || ctl.el !== null;
  const [devant, setDevant] = useState(!couverte);
  useEffect(() => {
    const retour = setTimeout(() => setDevant(!couverte), RETOUR);
    return () => clearTimeout(retour);
  }, [couverte]);
  // Once: who compares the two versions opens one order after the other
  const demande = etat && `${etat} ${refus}`;
  const [montree, setMontree] = useState<string | null>(null);
  if (montree !== demande && (!demande || (devant && !couverte))) setMontree(demande);
  // The page's fields lie two screens below, and one that keeps the focus would scroll back to itself
  useEffect(() => {
    if (montree) Keyboard.dismiss();
  }, [montree]);
  // On a slow line the second tap for the other version would meet what gives ours up
  const [pose, setPose] = useState(etat);
  useEffect(() => {
    const pause = setTimeout(() => setPose(etat), PAUSE);
    return () => clearTimeout(pause);
  }, [etat]);
  const banniere = useEnVue(montree);
  if (!etat) return null;
  const occupe = enCharge || sauve === 'envoi';
  const bloque = occupe || pose !== etat;
  return (
    <View ref={banniere} role="alert" style={[styles.banniere, plein && styles.plein]}>
      <Txt v="smallB">{`⚠️ ${question}`}</Txt>
      <Rang gap={8} key={etat}>
        <Button
          prudent
          taille="s"
          variante="encre"
          label={t(conflit ? 'plans.conflitVoir' : 'app.plans.garderCelleCi')}
          disabled={bloque}
          onPress={() => (conflit ? ctl.charger(true) : ctl.trancher(false))}
        />
        <Button
          prudent
          taille="s"
          variante="contour"
          label={t(conflit || ecartee?.vue ? 'plans.conflitGarder' : 'app.plans.reprendreAutre')}
          disabled={bloque}
          onPress={() => (conflit ? ctl.enregistrer(true) : ctl.trancher(true))}
        />
      </Rang>
      {!occupe && (erreur || sauve === 'erreur') && <Erreur>{t('plans.erreur')}</Erreur>}
    </View>
  );
}

const styles = StyleSheet.create({
  banniere: {
    gap: 10,
    padding: 12,
    borderRadius: R.row,
    borderWidth: 2,
    borderColor: ARRIVEE,
    backgroundColor: 'rgba(178,58,42,.08)',
  },
  plein: { marginHorizontal: 8, marginTop: 8 },
});
