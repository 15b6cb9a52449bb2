import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useT } from '@/i18n/intl';
import { adresseIcone, nivColor } from '@/map/lieux';
import { Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Image } from '@/ui/Image';
import { Point } from '@/ui/Point';
import { type Jetons, R, useTheme } from '@/ui/theme';
import { BLANC, ENCRE, ICONE_LIEU, iconeSiege } from '../carte/symboles';
import { BOUTS } from '../fiche/Itineraire';
import type { NumeroLegende } from '../listes';
import { ACTION_COULEUR, ACTION_EMOJI, ACTIONS, type Niveau } from '../modele';
import type { Traduire } from '../ordres';
import { Disque } from './Disque';

/** A text, and the symbol that it explains. */
type Lignes = { texte: string; symbole: ReactNode }[];

const [BLEU, VERT] = ['#039BE5', '#7CB342'];

const ligne = (texte: string, symbole: ReactNode) => ({ texte, symbole });

const echantillon = (dessin: ReactNode) => (
  <Svg width={26} height={16}>
    {dessin}
  </Svg>
);

const pilule = (texte: string, encre: string, fond: string, bord: string, points: string[] = []) => (
  <View style={[styles.pilule, { backgroundColor: fond, borderColor: bord }]}>
    <Txt v="label" size={11} color={encre}>
      {texte}
    </Txt>
    {points.map((couleur) => (
      <Point key={couleur} couleur={couleur} taille={8} />
    ))}
  </View>
);

const icone = (nom: string) => (
  <Image
    source={{ uri: adresseIcone(nom) }}
    accessible={false}
    contentFit="contain"
    cachePolicy="memory-disk"
    style={styles.icone}
  />
);

const CADRE = { x: 1, y: 1, width: 24, height: 14, rx: 3, strokeWidth: 2 };

const enGeneral = (t: Traduire, { ink, surface, hx }: Jetons): Lignes => [
  ligne(t('plans.legende.numero'), pilule('3 ⚔️', ink, surface, BLEU)),
  ligne(t('plans.legende.plusieurs'), pilule('2 🚩', ink, surface, BLEU, [BLEU, VERT])),
  ligne(
    t('plans.legende.zone'),
    echantillon(
      <>
        <Rect {...CADRE} fill="#B5D68C" />
        <Path d="M2 9l5 5M3 2l12 12M11 2l12 12M19 2l5 5" stroke={VERT} strokeWidth={3} />
        <Rect {...CADRE} fill="none" stroke={hx('3E6B1E')} />
      </>,
    ),
  ),
  ligne(
    t('plans.legende.paix'),
    echantillon(
      <Rect {...CADRE} fill={hx('F6F1E7')} stroke={ACTION_COULEUR.paix} strokeDasharray={[4, 3]} />,
    ),
  ),
  ligne(
    t('plans.legende.tirets'),
    echantillon(<Path d="M0 8h6m4 0h6m4 0h6" stroke={ACTION_COULEUR.defense} strokeWidth={4} />),
  ),
  ligne(t('plans.legende.etapes'), <Disque texte={2} fond={BLEU} cote={18} taille={10} />),
  ligne(t('plans.legende.groupe'), pilule('🔍 2', BLANC, ENCRE, ENCRE)),
];

const enDetail = (t: Traduire, { ink, surface }: Jetons): Lignes => [
  ligne(t('plans.legende.siege'), icone(iconeSiege(3))),
  ...(['castle', 'town', 'harbor', 'bridge', 'tunnel', 'dragonsanctum'] as const).map((lieu) =>
    ligne(
      t(`carte.cat.${lieu}`) + (lieu === 'harbor' ? ` / ${t('carte.cat.crossing')}` : ''),
      icone(ICONE_LIEU[lieu]),
    ),
  ),
  ligne(
    t('plans.legende.niveau'),
    [1, 2, 3, 4, 5].map((n) => (
      <Disque key={n} texte={n} fond={nivColor(n)} encre={BLANC} cote={15} taille={9} />
    )),
  ),
  ligne(
    `${t('plans.itin.depart')} · ${t('plans.itin.arrivee')}`,
    Object.values(BOUTS).map((bout) => <Disque key={bout.texte} {...bout} cote={18} taille={8} />),
  ),
  ligne(
    t('plans.legende.position'),
    <View style={[styles.position, { borderColor: ink, backgroundColor: surface }]}>
      <Point couleur={ink} taille={6} />
    </View>,
  ),
  ligne(
    t('plans.legende.eau'),
    echantillon(
      <>
        <Rect width={26} height={16} rx={3} fill="#C9A66B" />
        <Rect x={7.8} width={10.4} height={16} fill="#1B3550" />
      </>,
    ),
  ),
  ligne(
    t('plans.legende.grise'),
    echantillon(<Rect {...CADRE} fill="#E2DDD3" stroke="#B9B2A4" strokeWidth={1} />),
  ),
];

type Props = { niveau: Niveau; numeros: NumeroLegende[]; compacte?: boolean };

export function PlanLegende({ niveau, numeros, compacte = false }: Props) {
  const { t } = useT();
  const theme = useTheme();
  const actions = ACTIONS.filter((action) => action !== 'autre').map((action) =>
    ligne(
      t(`plans.act.${action}`),
      <Disque
        texte={ACTION_EMOJI[action]}
        fond={theme.surface}
        encre={theme.ink}
        cote={22}
        taille={10}
        style={{ borderWidth: 2, borderColor: ACTION_COULEUR[action] }}
      />,
    ),
  );
  return (
    <View style={styles.legende}>
      {numeros.length > 0 && (
        <View style={styles.section}>
          <Etiquette style={styles.titre}>{t('plans.legende.numeros')}</Etiquette>
          {numeros.map(({ n, color, emoji, label, qui }) => (
            <View key={n} style={styles.ligne}>
              <Disque texte={n} fond={color} cote={22} taille={n > 99 ? 9 : 11} style={styles.numero} />
              <View style={styles.texte}>
                <Txt v="label">{`${emoji} ${label}`}</Txt>
                {!!qui && (
                  <Txt v="caption" size={11.5}>
                    {qui}
                  </Txt>
                )}
              </View>
            </View>
          ))}
        </View>
      )}
      <Section titre={t('plans.legende.ordres')} lignes={actions} compacte={compacte} />
      <Section
        titre={t('plans.legende.carte')}
        lignes={(niveau === 'general' ? enGeneral : enDetail)(t, theme)}
        compacte={compacte}
      />
    </View>
  );
}

function Section({ titre, lignes, compacte }: { titre: string; lignes: Lignes; compacte: boolean }) {
  return (
    <View style={styles.section}>
      <Etiquette style={styles.titre}>{titre}</Etiquette>
      <View style={[styles.section, compacte && styles.colonnes]}>
        {lignes.map(({ texte, symbole }) => (
          <View key={texte} style={[styles.ligne, compacte && styles.demie]}>
            <View style={styles.symbole}>{symbole}</View>
            <Txt v="small" size={12.5} style={styles.texte}>
              {texte}
            </Txt>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  legende: { gap: 12 },
  section: { gap: 6 },
  titre: { fontSize: 10.5, lineHeight: 14 },
  colonnes: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  demie: { flexBasis: '46%', flexGrow: 1 },
  symbole: { minWidth: 26, flexDirection: 'row', justifyContent: 'center', gap: 2 },
  texte: { flex: 1, lineHeight: 16 },
  numero: { borderWidth: 2, borderColor: BLANC, boxShadow: '0 0 0 1px rgba(26,23,18,.2)' },
  pilule: {
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 5,
    borderWidth: 2,
    borderRadius: R.pill,
  },
  icone: { width: 24, height: 22 },
  position: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2.5,
  },
});
