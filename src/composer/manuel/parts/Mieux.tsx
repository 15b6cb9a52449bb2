import { View } from 'react-native';
import { motEntier } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { BoutonDoux } from '../../parts/Boutons';
import { places } from '../lignes';
import { EGAL } from '../protocole';
import { Carte, Rangee } from './Carte';
import { Ecarts } from './Ecarts';
import { forme } from './forme';
import { useMots } from './mots';
import type { PropsEvaluation } from './Note';
import { Pastille } from './Pastille';
import { Tete } from './Tete';
import { FaceAFace } from './Troupes';

const MONTRES = 6;

export function Placements({ assistant, aj }: PropsEvaluation) {
  const { t } = useMots();
  return (
    <Carte titre={t('as.placements')}>
      {aj.ajustement.variantes.slice(0, MONTRES).map(({ armee, ...variante }) => (
        <Rangee key={places(armee).join()} dore={variante.actuelle}>
          <View style={forme.ligne}>
            <Txt v="small" style={forme.plein}>
              {places(armee)
                .map((id) => motEntier(assistant.nom(id)))
                .join(' · ')}
            </Txt>
            <FaceAFace {...variante} />
          </View>
          {!variante.actuelle && variante.dFrappe >= EGAL && (
            <Pastille
              label={t('as.appliquer')}
              onPress={() => assistant.poserPlusieurs(armee, 'placement')}
              style={forme.debut}
            />
          )}
        </Rangee>
      ))}
    </Carte>
  );
}

export function Echanges({
  assistant: { nom, poser },
  aj: {
    ajustement: { echanges },
  },
}: PropsEvaluation) {
  const { t, tag } = useMots();
  return (
    <Carte titre={t('as.echanges')}>
      {echanges.map(({ entre, sort, raisons, dFrappe, dTenue, case: place }) => (
        <Rangee key={entre + place}>
          <View style={forme.ligne}>
            <Tete id={entre} taille={28} anneau={2} />
            <View style={[forme.plein, forme.serre]}>
              <Txt v="smallB">{t('as.echange', { entre: nom(entre), sort: nom(sort) })}</Txt>
              <Ecarts enLigne frappe={dFrappe} tenue={dTenue} />
            </View>
            <Pastille label={t('as.appliquer')} onPress={() => poser(place, entre)} />
          </View>
          {raisons.length > 0 && (
            <Txt v="caption">
              {raisons
                .map(({ de, effet, pour }) => t('as.raison', { de: nom(de), e: tag(effet), pour: nom(pour) }))
                .join(' · ')}
            </Txt>
          )}
        </Rangee>
      ))}
      {echanges.length === 0 && <Txt v="caption">{t('as.aucunEchange')}</Txt>}
    </Carte>
  );
}

export function Habitudes({ assistant: { habs, calcul, nom, habitudes } }: PropsEvaluation) {
  const mots = useMots();
  const { t } = mots;
  const occupe = calcul === 'habitudes';
  return (
    <Carte titre={t('as.habitudesAMonter')}>
      {!habs && (
        <BoutonDoux
          label={t(occupe ? 'as.calculCourt' : 'as.calculerHabitudes')}
          occupe={occupe}
          onPress={habitudes}
        />
      )}
      {habs?.length === 0 && <Txt v="caption">{t('as.aucuneHabitude')}</Txt>}
      {habs?.slice(0, MONTRES).map(({ id, habitude, rang, gain, tenue }) => (
        <View key={id + habitude} style={forme.ligne}>
          <Tete id={id} taille={26} anneau={2} />
          <Txt v="small" style={forme.plein}>
            {t('as.habitude', { nom: nom(id), hab: mots.habitude(id, habitude), rang })}
          </Txt>
          <Ecarts frappe={gain} tenue={tenue} />
        </View>
      ))}
    </Carte>
  );
}
