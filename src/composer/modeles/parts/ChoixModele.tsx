import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Badge, Card, Icon, Press, Trait, Txt } from '@/ui';
import { alpha, useTheme } from '@/ui/theme';
import { LABEL, MODELES, type Modele } from '../../modele';
import { Point } from '../../parts/Point';
import { COULEUR_ETAT } from '../../parts/teintes';
import { type EtatModele, type Peremption, TEXTE_PEREMPTION } from '../resultats';

type Props = {
  objective: Modele;
  etatDe: (modele: Modele) => EtatModele;
  raisonDe: (modele: Modele) => Peremption | false;
  /** The models that a journey is computing. */
  enCours: readonly Modele[];
  /** Also called for the chosen model. */
  onChoisir: (modele: Modele) => void;
};

/** The models to choose from, and what is kept of each. */
export function ChoixModele({ objective, etatDe, raisonDe, enCours, onChoisir }: Props) {
  const { t } = useT();
  const { hx, gold, orVoile, rgb } = useTheme();
  const vide = alpha(rgb.ink, 0.22);
  const couleurs = { none: vide, ready: COULEUR_ETAT.pret, stale: COULEUR_ETAT.perime };
  return (
    <Card pad={0} accessibilityRole="radiogroup" style={styles.carte}>
      {MODELES.map((modele, i) => {
        const etat = etatDe(modele);
        const raison = raisonDe(modele);
        const choisi = modele === objective;
        return (
          <Fragment key={modele}>
            {i > 0 && <Trait retrait={16} />}
            <Press
              retour="selection"
              echelle={0.99}
              accessibilityRole="radio"
              accessibilityState={{ checked: choisi }}
              onPress={() => onChoisir(modele)}
              style={[styles.modele, choisi && { backgroundColor: orVoile }]}
            >
              <Point taille={10} couleur={couleurs[etat]} bat={enCours.includes(modele)} />
              <View style={styles.texte}>
                <View style={styles.nom}>
                  <Txt v="bodyB" color={choisi ? hx('7A5A1C') : undefined}>
                    {t(`reco.controls.obj${LABEL[modele]}`)}
                  </Txt>
                  {modele === 'arbitre' && <Badge label={t('reco.controls.objBest')} />}
                </View>
                <Txt v="caption">
                  {t(
                    raison
                      ? TEXTE_PEREMPTION[raison]
                      : etat === 'none'
                        ? 'reco.state.none'
                        : 'reco.state.ready',
                  )}
                </Txt>
              </View>
              <View
                style={[
                  styles.marque,
                  { borderColor: choisi ? gold : vide, backgroundColor: choisi ? gold : undefined },
                ]}
              >
                {choisi && <Icon name="coche" size={13} stroke={3} color="#FFFFFF" />}
              </View>
            </Press>
          </Fragment>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { overflow: 'hidden' },
  modele: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  texte: { flex: 1 },
  nom: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  marque: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 11,
  },
});
