/*
 * Shows one saved lineup as a card with its portraits, names, troop, date and main figures. The
 * figures come from the evaluation stored in the save, so nothing is calculated again here.
 * Reopening is left to the parent through `onRouvrir`, while deleting goes straight to the
 * assistant with the whole save.
 */
import { View } from 'react-native';
import { motEntier } from '@/i18n/typographie';
import { Card, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { enPourcent } from '../../formats';
import { places } from '../lignes';
import { CASES } from '../protocole';
import type { SauvegardeComposeur } from '../sauvegardes';
import type { Assistant } from '../useAssistant';
import { useCouleurs } from './couleurs';
import { forme } from './forme';
import { useMots } from './mots';
import { Pastille } from './Pastille';
import { Tetes } from './Tete';

type Props = { assistant: Assistant; sauvee: SauvegardeComposeur; onRouvrir: () => void };

export function Sauvegarde({ assistant, sauvee, onRouvrir }: Props) {
  const { t, troupe, date, chiffre, locale } = useMots();
  const { gold } = useTheme();
  const couleurs = useCouleurs();
  const { armee, niveau50, le } = sauvee;
  const { frappe, garde, duels, nDuels, note } = sauvee.aj.ajustement.mesure;
  // `quoi` serves twice, as the key of the colour and as the end of the text key `as.…`, so a
  // figure added to the colours needs a text of the same name before it can be used here.
  const figure = (quoi: keyof typeof couleurs, valeur: string) => (
    <Txt v="label" color={couleurs[quoi]}>{`${t(`as.${quoi}`)} ${valeur}`}</Txt>
  );
  // The gold border marks the save whose key is the assistant's current one. Names run over the
  // three slots in order and an empty slot shows a dash, so a name keeps its position.
  return (
    <Card
      style={[forme.carte, sauvee.cle === assistant.cleCourante && { borderWidth: 2, borderColor: gold }]}
    >
      <View style={forme.ligne}>
        <Tetes ids={places(armee)} taille={36} />
        <Txt v="serif" size={14} style={forme.plein}>
          {CASES.map((place) => (armee[place] ? motEntier(assistant.nom(armee[place])) : '—')).join(' · ')}
        </Txt>
      </View>
      <Txt v="caption">
        {[troupe(sauvee.troupe), niveau50 && t('as.niveau50'), t('as.sauvLe', { d: date(le) })]
          .filter(Boolean)
          .join(' · ')}
      </Txt>
      <View style={forme.flot}>
        {figure('frappe', chiffre(frappe))}
        {figure('tenue', enPourcent(garde, locale))}
        {figure('victoires', `${duels}/${nDuels}`)}
        <Txt v="caption">{t('as.note', { n: chiffre(note, 3) })}</Txt>
      </View>
      <View style={forme.flot}>
        <Pastille label={t('as.rouvrir')} onPress={onRouvrir} />
        <Pastille
          pale
          prudent
          retour="leger"
          label={t('as.sauvSupprimer')}
          onPress={() => assistant.supprimerSauv(sauvee)}
        />
      </View>
    </Card>
  );
}
