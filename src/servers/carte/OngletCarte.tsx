import { StyleSheet, View } from 'react-native';
import { SITE_PUBLIC } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { useChargement } from '@/core/useChargement';
import { carteDe } from '@/data/regnes';
import { RegneChoix } from '@/game/choix';
import { useT } from '@/i18n/intl';
import { carteRegne, nomsSieges } from '@/map/fichiers';
import { Button, EnAttente, Txt } from '@/ui';
import { Encart } from '@/ui/Encart';
import { LienOr } from '@/ui/LienOr';
import { R, useTheme } from '@/ui/theme';
import { ecrireDate } from '../dates';
import { LienSouligne } from '../parts/LienSouligne';
import { styles } from '../parts/styles';
import type { ServeurJeu } from '../serveur';
import type { Vue } from '../useVueServeur';
import { finDuJour } from './historique';
import { ServeurCarte } from './ServeurCarte';
import { ServeurHistorique } from './ServeurHistorique';

const PERSONNE = {};

export function OngletCarte({ vue, serveur }: { vue: Vue; serveur: ServeurJeu }) {
  const { t } = useT();
  const { n, regneMontre: regne, passe } = vue;
  const royaume = useChargement(regne ? `${regne}` : null, () => carteRegne(regne ?? 0));
  const carte = royaume.valeur;
  const noms = useChargement(regne ? `${regne}` : null, nomsSieges).valeur ?? null;
  return (
    <>
      {!serveur.aAmbassadeur && (
        <SansAmbassadeur enAttente={serveur.candidatureEnAttente} membre={vue.donnees.d?.membre} />
      )}
      {serveur.peutModifier && <CarteAJour vue={vue} />}
      {!serveur.regne && (
        <View style={styles.pile}>
          <Txt v="small" c="dim">
            {t('serveurs.regneInconnuCarte')}
          </Txt>
          <Txt v="smallB">{t('serveurs.voirRegne')}</Txt>
          <RegneChoix compact value={regne} onChange={vue.voirRegne} />
        </View>
      )}
      {regne && !carte && <EnAttente de={royaume} />}
      {regne && carte && (
        <ServeurCarte
          key={regne}
          regne={regne}
          carte={carte}
          etat={passe?.etat ?? (serveur.regne ? serveur.carte : PERSONNE)}
          jour={passe?.jour}
          peutModifier={serveur.peutModifier && serveur.regne !== null && !passe}
          noms={noms}
          serveur={n}
          occupe={vue.carteOccupee}
          onChange={vue.changer}
          bandeau={passe && <Bandeau jour={passe.jour} onRetour={() => vue.montrerJour(null, null)} />}
        />
      )}
      {regne && (
        <LienOr
          label={`🗺️ ${t('serveurs.carteDetaillee', { n: carteDe(regne) })} ›`}
          onPress={() => ouvrir(`/carte?regne=${carteDe(regne)}`)}
        />
      )}
      {serveur.regne && carte && serveur.aAmbassadeur && (
        <ServeurHistorique
          n={n}
          regne={serveur.regne}
          carte={carte}
          etat={serveur.carte}
          noms={noms}
          jour={passe?.jour ?? null}
          onJour={vue.montrerJour}
        />
      )}
      {serveur.regne && (
        <Button
          taille="s"
          variante="contour"
          label={t('serveurs.exporter')}
          onPress={() => ouvrir(`${SITE_PUBLIC}/api/serveurs/${n}/export`)}
        />
      )}
    </>
  );
}

function SansAmbassadeur({ enAttente, membre }: { enAttente: boolean; membre?: boolean }) {
  const { t } = useT();
  return (
    <Encart>
      <Txt v="small" c="dim">
        {t(enAttente ? 'serveurs.candidatureEnAttente' : 'serveurs.pasEncore')}
      </Txt>
      {membre && !enAttente && (
        <LienSouligne
          label={`${t('serveurs.amb.title')} ›`}
          onPress={() => ouvrir('/serveurs#ambassadeur')}
        />
      )}
    </Encart>
  );
}

function CarteAJour({ vue: { confirmation, confirmer } }: { vue: Vue }) {
  const { t } = useT();
  const { vert } = useTheme();
  return (
    <View style={styles.rang}>
      <Txt v="smallB" c="pos" style={propres.role}>
        {t('serveurs.tuEsAmbassadeur')}
      </Txt>
      {confirmation.faite ? (
        <Txt v="smallB" c="pos">{`✓ ${t('serveurs.carteOk.fait')}`}</Txt>
      ) : (
        <View>
          <Button
            taille="s"
            variante="contour"
            label={t('serveurs.carteOk.bouton')}
            accessibilityHint={t('serveurs.carteOk.aide')}
            occupe={confirmation.occupe}
            onPress={confirmer}
            style={{ borderColor: vert }}
          />
        </View>
      )}
    </View>
  );
}

function Bandeau({ jour, onRetour }: { jour: number; onRetour: () => void }) {
  const { t, locale } = useT();
  const { ink, bg } = useTheme();
  const date = ecrireDate(finDuJour(jour), 'jourPasse', locale);
  return (
    <View style={[styles.ligne, propres.bandeau, { backgroundColor: ink }]}>
      <Txt v="smallB" color={bg} style={styles.reste}>{`🕰️ ${t('serveurs.histo.carteAu', { date })}`}</Txt>
      <View>
        <Button taille="s" label={t('serveurs.histo.retour')} onPress={onRetour} />
      </View>
    </View>
  );
}

const propres = StyleSheet.create({
  role: { flexGrow: 1, flexShrink: 1, flexBasis: 170 },
  // As high for a date on one line as on two: the page holds still while the days go by
  bandeau: { minHeight: 56, paddingLeft: 14, paddingRight: 10, borderRadius: R.row },
});
