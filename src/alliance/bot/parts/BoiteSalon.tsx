import { StyleSheet } from 'react-native';
import { couper } from '@/core/texte';
import { useT } from '@/i18n/intl';
import { Field, Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { alpha, useTheme } from '@/ui/theme';
import { Boite } from '../../parts/Boite';
import { Coche } from '../../parts/Coche';
import { PuceGestion } from '../../parts/PuceGestion';
import {
  type AccesSalon,
  AUTEURS,
  type CleSalon,
  type ConfigSalons,
  LECTEURS,
  NOM_SALON_MAX,
  nomDeSalon,
} from '../salons';

const SIGNES = { guide: '📖', plans: '📣', pointage: '🗓️', bilans: '📊' };

type Props = {
  cle: CleSalon;
  salon: AccesSalon;
  config: ConfigSalons;
  changer: (champs: Partial<AccesSalon>) => void;
};

export function BoiteSalon({ cle, salon: { creer, nom, voir, ecrit }, config, changer }: Props) {
  const { t } = useT();
  const { rgb } = useTheme();
  const titre = t(`sal.${cle}.titre`);
  const existant = config.existants[cle];
  return (
    <Boite style={[styles.boite, !creer && styles.ecartee, { borderColor: alpha(rgb.ink, 0.18) }]}>
      <Rang>
        <Coche label={titre} value={creer} onChange={(oui) => changer({ creer: oui })} />
        <Txt c="dim"> {SIGNES[cle]} #</Txt>
        <Field
          accessibilityLabel={titre}
          value={nom}
          editable={creer}
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(saisi) => changer({ nom: couper(saisi, NOM_SALON_MAX) })}
          onBlur={() => changer({ nom: nomDeSalon(nom) })}
          conteneur={styles.nom}
        />
      </Rang>
      <Txt v="caption" c="dim">
        {t(`sal.${cle}.role`)}
      </Txt>
      {existant && (
        <Txt v="caption">
          {existant.dansGroupe ? `✓ ${t('sal.existe')}` : t('sal.ailleurs', { nom: existant.nom })}
        </Txt>
      )}
      {creer && cle === 'bilans' && (
        <Txt v="caption" c="dim">
          🔒 {t('sal.bilans.prive')}
        </Txt>
      )}
      {creer && cle !== 'bilans' && (
        <>
          <Txt v="label">👁️ {t('sal.quiVoit')}</Txt>
          <Rang>
            {LECTEURS.map((qui) => (
              <PuceGestion
                key={qui}
                label={t(`sal.voir.${qui}`)}
                on={voir === qui}
                onPress={() => changer({ voir: qui })}
              />
            ))}
          </Rang>
          <Txt v="label">✍️ {t('sal.quiEcrit')}</Txt>
          <Rang>
            {AUTEURS.map((qui) => (
              <PuceGestion
                key={qui}
                label={t(`sal.ecrit.${qui}`)}
                on={ecrit === qui}
                onPress={() => changer({ ecrit: qui })}
              />
            ))}
          </Rang>
          {cle === 'pointage' && voir !== 'tous' && (
            <Txt v="caption" c="dim">
              🖊️ {t('sal.pointeurs', { n: config.relies.pointeurs })}
            </Txt>
          )}
          <Txt v="caption">{t('sal.boutons')}</Txt>
        </>
      )}
    </Boite>
  );
}

const styles = StyleSheet.create({
  boite: { borderWidth: 1, backgroundColor: 'transparent' },
  ecartee: { borderStyle: 'dashed', opacity: 0.7 },
  nom: { flex: 1 },
});
