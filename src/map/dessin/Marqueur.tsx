import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Txt } from '@/ui';
import { F } from '@/ui/theme';
import { nivColor, type PoiCarte } from '../lieux';
import { Ancre, type StyleAncre } from '../widgets/Ancre';
import { IconeLieu } from '../widgets/IconeLieu';
import { type Eclat, OR, rayonAnneau } from './scene';

/** A marker has units of its own, in which its icon is this wide; `u` of them make a pixel on screen. */
export const REF = 40;

const rond = (r: number, x = 0, y = 0): ViewStyle => ({
  position: 'absolute',
  left: x - r,
  top: y - r,
  width: 2 * r,
  height: 2 * r,
  borderRadius: r,
});

function Disque({ r, couleur }: { r: number; couleur: string }) {
  const backgroundImage = `radial-gradient(circle closest-side, ${couleur}, rgba(240,200,120,0))`;
  return <View style={[rond(r), { backgroundImage }]} />;
}

function Anneau({ r, trait, couleur }: { r: number; trait: number; couleur: string }) {
  return <View style={[rond(r + trait / 2), { borderWidth: trait, borderColor: couleur }]} />;
}

function Pastille({ x, y, u, niveau }: { x: number; y: number; u: number; niveau: number }) {
  return (
    <View
      style={[
        rond(8.25 * u, x, y),
        styles.pastille,
        { borderWidth: 1.5 * u, backgroundColor: nivColor(niveau) },
      ]}
    >
      <Txt
        c="blanc"
        allowFontScaling={false}
        style={{ fontFamily: F.xb, fontSize: 10 * u, lineHeight: 12 * u }}
      >
        {niveau}
      </Txt>
    </View>
  );
}

function Halo({ px, allume }: { px: number; allume: boolean }) {
  const u = REF / px;
  if (!allume) return <Disque r={Math.max(4, 0.22 * px) * u} couleur="rgba(240,200,120,.25)" />;
  const r = Math.max(13, 0.66 * px) * u;
  return (
    <>
      <Disque r={r} couleur="rgba(255,206,110,.9)" />
      <Anneau r={0.82 * r} trait={4 * u} couleur="rgba(40,28,8,.55)" />
      <Anneau r={0.82 * r} trait={2 * u} couleur={OR} />
    </>
  );
}

const OPACITES: Record<Eclat, number> = { normal: 1, allume: 1, eteint: 0.28, filtre: 0.22 };

type Props = {
  lieu: PoiCarte;
  /** The icon's height over its width. */
  aspect: number;
  /** The icon's width on screen at the reported scale. */
  px: number;
  style: StyleAncre;
};

const aHalo = (eclat: Eclat) => eclat === 'allume' || eclat === 'eteint';

export const Marqueur = memo(
  function Marqueur({ lieu: [x, y, icone], aspect, px, style, eclat }: Props & { eclat: Eclat }) {
    return (
      <Ancre x={x} y={y} style={style}>
        {aHalo(eclat) && <Halo px={px} allume={eclat === 'allume'} />}
        {!!icone && <IconeLieu icone={icone} largeur={REF} aspect={aspect} opacite={OPACITES[eclat]} />}
      </Ancre>
    );
  },
  // only a halo depends on the scale: a zoom draws no plain marker again
  (a, b) =>
    a.lieu === b.lieu &&
    a.aspect === b.aspect &&
    a.style === b.style &&
    a.eclat === b.eclat &&
    (a.px === b.px || !aHalo(a.eclat)),
);

/** A match of the filter: in a ring, gold or of its level's colour. */
export const MarqueurRetenu = memo(function MarqueurRetenu(
  props: Props & { plusieurs: boolean; chiffre: boolean },
) {
  const { lieu, aspect, px, style, plusieurs, chiffre } = props;
  const [x, y, icone, , , , niveau] = lieu;
  const u = REF / px;
  const r = rayonAnneau(px) * u;
  return (
    <Ancre x={x} y={y} style={style}>
      <Disque r={1.5 * r} couleur="rgba(255,236,190,.75)" />
      {!!icone && <IconeLieu icone={icone} largeur={REF} aspect={aspect} />}
      <Anneau r={r} trait={3.5 * u} couleur="rgba(20,16,10,.6)" />
      <Anneau r={r} trait={2 * u} couleur={plusieurs ? nivColor(niveau) : OR} />
      {chiffre && niveau > 0 && <Pastille x={0.72 * r} y={-0.72 * r} u={u} niveau={niveau} />}
    </Ancre>
  );
});

const styles = StyleSheet.create({
  pastille: { alignItems: 'center', justifyContent: 'center', borderColor: 'rgba(255,255,255,.9)' },
});
