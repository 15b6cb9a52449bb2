import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TagAlliance } from '@/servers/widgets/TagAlliance';
import { Card, Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Point } from '@/ui/Point';
import { Rang } from '@/ui/Rang';
import { R, useTheme } from '@/ui/theme';
import { ENCRE, OR } from '../carte/symboles';
import { enteteEquipe } from '../listes';
import { type EquipePlan, type OrdrePlan, phaseDe } from '../modele';
import { classerParEquipe, couleurOrdre, ligneElement } from '../ordres';
import type { Controleur, PropsPlan } from '../usePlan';
import { Disque } from './Disque';

export function PanneauOrdres({ ctl }: PropsPlan) {
  const { t, p, edit } = ctl;
  const groupes = classerParEquipe(p.els, p.equipes);
  const numeros = new Map(p.els.map((ordre, rang) => [ordre, rang + 1]));
  return (
    <Card style={styles.carte}>
      <Etiquette>{t('plans.ordres', { n: p.els.length })}</Etiquette>
      {p.els.length === 0 && (
        <Txt v="small" c="dim">
          {edit ? t('plans.vide') : '—'}
        </Txt>
      )}
      {(groupes ?? [{ q: null, els: p.els }]).map(({ q, els }) => (
        <View key={q?.id ?? ''}>
          {groupes && <Entete {...enteteEquipe(ctl, q)} />}
          {els.map((ordre) => (
            <Rangee
              key={ordre.id}
              ordre={ordre}
              numero={numeros.get(ordre) ?? 0}
              choisi={ordre.id === ctl.choisi}
              pale={ctl.attenues(ordre)}
              recent={ctl.recents.has(ordre.id)}
              avecPhase={ctl.phases.length > 1}
              equipes={p.equipes}
              alliances={ctl.alliances}
              t={t}
              locale={ctl.locale}
              nomPoint={ctl.nomPoint}
              choisirOrdre={ctl.choisirOrdre}
            />
          ))}
        </View>
      ))}
    </Card>
  );
}

function Entete({ texte, color }: { texte: string; color: string }) {
  return (
    <View style={styles.entete}>
      <Point couleur={color} taille={12} cerne />
      <Txt v="smallB" style={styles.texte}>
        {texte}
      </Txt>
    </View>
  );
}

type PropsRangee = Pick<Controleur, 't' | 'locale' | 'alliances' | 'nomPoint' | 'choisirOrdre'> & {
  ordre: OrdrePlan;
  numero: number;
  choisi: boolean;
  pale: boolean;
  recent: boolean;
  avecPhase: boolean;
  equipes: EquipePlan[];
};

/** Drawn again only when its own order changes: a plan has up to 120 of them. */
const Rangee = memo(function Rangee(props: PropsRangee) {
  const { ordre, numero, choisi, pale, recent, avecPhase, equipes, alliances, t } = props;
  const { orVoile } = useTheme();
  const siennes = ordre.al.flatMap((id) => alliances.find((alliance) => alliance.id === id) ?? []);
  const ligne = ligneElement(ordre, numero, props, props.nomPoint, equipes).replaceAll('**', '');
  return (
    <Press
      retour="selection"
      echelle={0.99}
      accessibilityState={{ selected: choisi }}
      onPress={() => props.choisirOrdre(ordre)}
      style={[styles.appui, choisi && { backgroundColor: orVoile }]}
    >
      <View style={[styles.rangee, pale && styles.pale]}>
        <Disque
          texte={numero}
          fond={couleurOrdre(ordre, alliances, equipes)}
          cote={24}
          taille={11}
          style={styles.numero}
        />
        <View style={styles.texte}>
          <Txt v="small">
            {avecPhase && (
              <Txt v="smallB" c="faint">{`${t('plans.phaseCourt', { n: phaseDe(ordre) })} · `}</Txt>
            )}
            {ligne.slice(`${numero}. `.length)}
          </Txt>
          <Rang gap={5}>
            {siennes.map((alliance) => (
              <TagAlliance key={alliance.id} a={alliance} petit />
            ))}
            {recent && (
              <Txt v="label" size={11} color={ENCRE} style={styles.nouveau}>
                {t('plans.nouveau2')}
              </Txt>
            )}
          </Rang>
        </View>
      </View>
    </Press>
  );
});

const styles = StyleSheet.create({
  carte: { gap: 6 },
  entete: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 8,
    paddingBottom: 2,
    paddingLeft: 6,
  },
  appui: { marginHorizontal: -8, borderRadius: R.tuile },
  rangee: { minHeight: 44, flexDirection: 'row', gap: 10, padding: 8 },
  pale: { opacity: 0.4 },
  numero: { boxShadow: '0 0 0 1px rgba(140,130,110,.35)' },
  texte: { flex: 1, gap: 3, paddingTop: 2 },
  nouveau: { paddingHorizontal: 7, paddingVertical: 1, borderRadius: R.pill, backgroundColor: OR },
});
