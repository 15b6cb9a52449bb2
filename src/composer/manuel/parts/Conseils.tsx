import { View } from 'react-native';
import { espace, majuscules, parentheses } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { enPourcent, pc } from '../../formats';
import { Encart } from '../../parts/Encart';
import { places } from '../lignes';
import { type AideAssistant, CASES, type CaseArmee, type PartenaireAide } from '../protocole';
import type { Assistant } from '../useAssistant';
import { Carte, Rangee } from './Carte';
import { useSigne } from './couleurs';
import { Ecarts } from './Ecarts';
import { forme } from './forme';
import { useMots } from './mots';
import { Pastille } from './Pastille';
import { SousTitre } from './SousTitre';
import { Tetes } from './Tete';

type Props = { assistant: Assistant; aide: AideAssistant };

export function MeilleureTroupe({ assistant, aide }: Props) {
  const { t, troupe, locale } = useMots();
  const record = aide.troupes[0]?.frappe;
  return (
    <Carte titre={t('as.meilleureTroupe')}>
      <View style={forme.flot}>
        {aide.troupes.map(({ troop, frappe }, i) => (
          <Pastille
            key={troop}
            label={`${troupe(troop)} ${i > 0 && record ? t('as.frappeGain', { v: pc(frappe / record - 1, locale) }) : `· ${t('as.meilleure')}`}`}
            choisie={troop === assistant.troupe}
            onPress={() => assistant.changerTroupe(troop, 'conseil')}
          />
        ))}
      </View>
    </Carte>
  );
}

type PropsPlace = { nom: string; vers: CaseArmee; gain: number; onDeplacer: () => void };

export function MeilleurePlace({ nom, vers, gain, onDeplacer }: PropsPlace) {
  const { t, place, locale } = useMots();
  return (
    <Encart style={forme.ligne}>
      <Txt v="small" style={forme.plein}>
        {t('as.mieuxPlace', { nom, place: place(vers), v: pc(gain, locale) })}
      </Txt>
      <Pastille label={t('as.deplacer')} onPress={onDeplacer} />
    </Encart>
  );
}

/** What the figures of partners and pairs are measured against. */
function Repere() {
  const { t, locale } = useMots();
  return <Txt v="caption">{`${t('as.repere')}${espace(locale)}${t('as.repereApport')}`}</Txt>;
}

export function Duos({ assistant, aide }: Props) {
  const { t, placeEnPhrase, chiffre, locale } = useMots();
  const signe = useSigne();
  return (
    <Carte titre={t('as.duos')}>
      <Repere />
      {aide.duos.map(({ ids, gain, gainFrappe, gainTenue, note }) => (
        <Rangee key={JSON.stringify(ids)}>
          <View style={forme.ligne}>
            <Tetes ids={places(ids)} taille={32} />
            <Txt v="smallB" style={forme.plein}>
              {CASES.flatMap((sienne) =>
                ids[sienne] ? parentheses(assistant.nom(ids[sienne]), placeEnPhrase(sienne), locale) : [],
              ).join(' + ')}
            </Txt>
          </View>
          <Ecarts enLigne frappe={gainFrappe} tenue={gainTenue} />
          <View style={forme.ligne}>
            <View style={forme.plein}>
              <Txt v="caption" color={signe(gain)}>
                {t('as.pourSuivi', { nom: assistant.nomsSuivis, v: pc(gain, locale, 1) })}
              </Txt>
              <Txt v="caption">{t('as.note', { n: chiffre(note, 3) })}</Txt>
            </View>
            <Pastille label={t('as.placerLesDeux')} onPress={() => assistant.poserPlusieurs(ids, 'duo')} />
          </View>
        </Rangee>
      ))}
    </Carte>
  );
}

export type Tri = 'note' | 'apport';

export function ChoixTri({ noms, tri, onTrier }: { noms: string; tri: Tri; onTrier: (tri: Tri) => void }) {
  const { t } = useMots();
  return (
    <View style={forme.pile}>
      <SousTitre>{t(tri === 'note' ? 'as.quiApporte' : 'as.quiAide', { nom: noms })}</SousTitre>
      <Repere />
      <View style={forme.flot}>
        {(['note', 'apport'] as const).map((sien) => (
          <Pastille
            key={sien}
            label={t(`as.tri.${sien}`)}
            choisie={sien === tri}
            onPress={() => onTrier(sien)}
          />
        ))}
      </View>
    </View>
  );
}

export function Comparaison({ assistant, deux }: { assistant: Assistant; deux: PartenaireAide[] }) {
  const { t, place, chiffre, locale } = useMots();
  const lignes: [string, (partenaire: PartenaireAide) => string][] = [
    ['', ({ id }) => majuscules(assistant.nom(id), locale)],
    [t('as.cmp.apport', { nom: assistant.nomsSuivis }), ({ gain }) => pc(gain, locale, 1)],
    [t('as.cmp.note'), ({ note }) => chiffre(note, 3)],
    [t('as.cmp.duels'), ({ duels, nDuels }) => `${duels}/${nDuels}`],
    [t('as.cmp.tues'), ({ detruit }) => enPourcent(detruit, locale)],
    [t('as.cmp.garde'), ({ garde }) => enPourcent(garde, locale)],
    [t('as.cmp.place'), (partenaire) => place(partenaire.case)],
  ];
  return (
    <Encart style={forme.pile}>
      <SousTitre>{t('as.comparaison')}</SousTitre>
      {lignes.map(([label, valeur], i) => (
        <View key={label} style={forme.ligne}>
          <Txt v="caption" style={forme.plein}>
            {label}
          </Txt>
          {deux.map((partenaire) => (
            <Txt
              key={partenaire.id}
              v={i < 2 ? 'smallB' : 'small'}
              center
              numberOfLines={1}
              style={forme.plein}
            >
              {valeur(partenaire)}
            </Txt>
          ))}
        </View>
      ))}
    </Encart>
  );
}
