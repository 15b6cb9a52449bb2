import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { findDragon } from '@/data/dragons';
import { ARMEES_MAX } from '@/data/limites';
import { useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { Button, EcranNonLu, EnVue, Press, Screen, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { complete, type RefEmplacement } from './armees';
import { CarteArmee } from './parts/CarteArmee';
import { ChoixDragon } from './parts/ChoixDragon';
import { CarteComposeur, CarteInvite } from './parts/Encarts';
import { FicheDragon } from './parts/FicheDragon';
import { useArmees } from './useArmees';
import { useNotation } from './useNotation';

export function Noter() {
  const { t, locale } = useT();
  const { gold } = useTheme();
  const { ready, nonLu } = useAuth();
  const { compte, armees, etatDe, connu, ...actions } = useArmees();
  const { etat, notes, lancer } = useNotation({ compte, armees, etatDe });
  const [choix, setChoix] = useState<RefEmplacement | null>(null);
  const [fiche, setFiche] = useState<RefEmplacement | null>(null);
  const toucher = useCallback(
    (a: number, s: RefEmplacement['s'], rempli: boolean) => (rempli ? setFiche : setChoix)({ a, s }),
    [],
  );
  const regle = fiche && findDragon(armees[fiche.a]?.ids[fiche.s] ?? '');

  const titres = { title: t('noter.title'), eyebrow: t('noter.eyebrow') };
  if (nonLu) return <EcranNonLu {...titres} />;
  return (
    <Screen {...titres} sous={t('noter.lead')}>
      {ready && !compte && <CarteInvite />}
      {!!compte && (
        <Txt v="small" c="dim">
          {t('noter.account.body')}
        </Txt>
      )}
      {armees.map((armee, i) => (
        <CarteArmee
          // biome-ignore lint/suspicious/noArrayIndexKey: an army is its place, and its card holds no state
          key={i}
          index={i}
          armee={armee}
          note={notes?.[i]}
          retirable={armees.length > 1}
          etatDe={etatDe}
          onRetirer={actions.retirer}
          onEmplacement={toucher}
          onTroupe={actions.choisirTroupe}
        />
      ))}
      {armees.length < ARMEES_MAX && (
        <Press onPress={actions.ajouter} style={[styles.ajouter, { borderColor: gold }]}>
          <Txt v="smallB" c="gold">
            + {t('noter.add')}
          </Txt>
        </Press>
      )}
      <Button
        bloc
        taille="l"
        label={t(etat === 'calcul' ? 'noter.submitting' : 'noter.submit')}
        disabled={etat === 'calcul' || !armees.some(complete)}
        onPress={lancer}
      />
      {(etat === 'panne' || etat === 'trop') && (
        <EnVue texte={etat}>
          <Txt v="smallB" c="neg" center>
            {t(etat === 'trop' ? 'noter.err.tooMany' : 'noter.err.down')}
          </Txt>
        </EnVue>
      )}
      {notes && (
        <>
          <Txt v="caption">{t('noter.scale')}</Txt>
          <Txt v="caption">{t('noter.reference') + espace(locale) + t('noter.mesure')}</Txt>
          <Txt v="caption">{t('noter.duelGagne')}</Txt>
          <CarteComposeur />
        </>
      )}
      <ChoixDragon
        place={choix}
        armees={armees}
        connu={connu}
        etatDe={etatDe}
        onChoisir={(place, id) => {
          actions.choisir(place, id);
          setChoix(null);
        }}
        onClose={() => setChoix(null)}
      />
      {regle && (
        <FicheDragon
          place={fiche}
          d={regle}
          etat={etatDe(regle.id)}
          onChange={actions.regler}
          onClose={() => setFiche(null)}
          onChanger={() => {
            setFiche(null);
            setChoix(fiche);
          }}
          onRetirer={() => {
            actions.vider(fiche);
            setFiche(null);
          }}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  ajouter: {
    minHeight: 44,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: R.pill,
    borderWidth: 1,
  },
});
