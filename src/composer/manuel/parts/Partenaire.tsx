import { StyleSheet, View } from 'react-native';
import { track } from '@/core/api';
import { findDragon } from '@/data/dragons';
import { lister } from '@/i18n/typographie';
import { Icon, Press, Txt } from '@/ui';
import { Jauge } from '@/ui/etats/Jauge';
import { useTheme } from '@/ui/theme';
import { pc, pct, TR } from '../../formats';
import type { PartenaireAide } from '../protocole';
import type { Assistant } from '../useAssistant';
import { Carte } from './Carte';
import { useSigne } from './couleurs';
import { Ecarts } from './Ecarts';
import { forme } from './forme';
import { LigneDragon } from './LigneDragon';
import { useMots } from './mots';
import { Pastille } from './Pastille';
import { Tete } from './Tete';

type Props = {
  assistant: Assistant;
  partenaire: PartenaireAide;
  /** The most that any partner brings the followed dragons. */
  record: number;
  compare: boolean;
  onComparer: () => void;
};

export function Partenaire({ assistant, partenaire, record, compare, onComparer }: Props) {
  const { t, placeEnPhrase, troupe, tag, chiffre, locale } = useMots();
  const { gold, inkFaint } = useTheme();
  const signe = useSigne();
  const { nom } = assistant;
  const { id, duels, nDuels, detruit, garde, complete } = partenaire;
  const poser = () => {
    track('cm_applique', { source: 'partenaire', dragons: id });
    assistant.poser(partenaire.case, id);
  };
  return (
    <Carte>
      <View style={forme.ligne}>
        <Tete id={id} taille={38} anneau={2} />
        <View style={forme.plein}>
          <LigneDragon id={id} nom={nom(id)} niveau={assistant.niv(id)} etoiles={assistant.etat(id).stars} />
        </View>
        <Press
          retour="selection"
          hitSlop={10}
          accessibilityRole="checkbox"
          accessibilityLabel={t('as.comparer')}
          accessibilityState={{ checked: compare }}
          onPress={onComparer}
          style={[
            styles.coche,
            compare ? { borderColor: gold, backgroundColor: gold } : { borderColor: inkFaint },
          ]}
        >
          {compare && <Icon name="coche" size={16} color="#FFFFFF" />}
        </Press>
      </View>
      {!findDragon(id)?.green.includes(TR[assistant.troupe]) && (
        <Txt v="caption" c="neg">
          {t('as.pasVert', { t: troupe(assistant.troupe) })}
        </Txt>
      )}
      <View style={forme.flot}>
        <Ecarts enLigne frappe={partenaire.gainFrappe} tenue={partenaire.gainTenue} />
        <Txt v="caption">{t('as.note', { n: chiffre(partenaire.note, 3) })}</Txt>
      </View>
      {assistant.armee[partenaire.case] === null && (
        <Pastille
          label={t('as.placerA', { place: placeEnPhrase(partenaire.case) })}
          onPress={poser}
          style={forme.debut}
        />
      )}
      <View style={forme.serre}>
        {partenaire.parSuivi.map((suivi) => (
          <Txt key={suivi.id} v="caption">
            {nom(suivi.id)}{' '}
            <Txt v="label" color={signe(suivi.gain)}>
              {pc(suivi.gain, locale, 1)}
            </Txt>
          </Txt>
        ))}
        <Jauge pct={Math.max(3, (100 * partenaire.gain) / record)} couleur={gold} h={4} />
      </View>
      <Txt v="caption">
        {t('as.detailPartenaire', { duels, n: nDuels, tues: pct(detruit), garde: pct(garde) })}
        {partenaire.raisons
          .filter(({ pour }) => assistant.suivis.includes(pour))
          .map(({ effet, pour }) => (
            <Txt
              key={effet + pour}
              v="caption"
              c="gold"
            >{` · ${t('as.poseQuilFaut', { e: tag(effet), nom: nom(pour) })}`}</Txt>
          ))}
        {complete.length > 0 && `\n${t('as.complete', { noms: lister(complete.map(nom), locale) })}`}
      </Txt>
    </Carte>
  );
}

const styles = StyleSheet.create({
  coche: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 8,
  },
});
