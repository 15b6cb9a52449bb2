/*
 * Holds the visual blocks of the composer's cards: figure colours, a dimming wrapper, a titled
 * card, a tinted row, a pair of changes, a gauge and a figure tile. They take their layout from
 * the one style sheet `forme`, which is exported for others to use too. Colours that depend on the
 * theme can't live in that static sheet, so each block reads them while rendering and lays them
 * over the shared style.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { pc } from '../../formats';
import { encre, SousTitre, useSigne } from '../../parts/Petits';

/** A figure has the same colour wherever it shows. */
export function useCouleurs() {
  const { sombre, orTexte, posTexte } = useTheme();
  return {
    frappe: sombre ? '#F0905E' : '#C2410C',
    vitesse: orTexte,
    tenue: posTexte,
    victoires: sombre ? '#8FB0F0' : '#3B6FD4',
  };
}

/** Advice that is being replaced stays in sight, dimmed and out of reach. */
export const Perime = ({ oui, children }: { oui: boolean; children: ReactNode }) => (
  <View aria-busy={oui} pointerEvents={oui ? 'none' : 'auto'} style={oui && forme.perime}>
    {children}
  </View>
);

/**
 * The `!!` matters: with a plain `titre &&`, an empty title would leave a bare string among the
 * card's children, which React Native does not accept outside a text element.
 */
export const Carte = ({ titre, children }: { titre?: string; children: ReactNode }) => (
  <Card style={forme.carte}>
    {!!titre && <SousTitre>{titre}</SousTitre>}
    {children}
  </Card>
);

/** A row on a wash; in gold for the one that is in use. */
export function Rangee({ dore = false, children }: { dore?: boolean; children: ReactNode }) {
  const theme = useTheme();
  // A plain row keeps a transparent border instead of none, so the 1 point width from
  // `forme.rangee` is always there and a row does not change size when it turns gold.
  const teinte = {
    backgroundColor: dore ? theme.orVoile : encre(theme),
    borderColor: dore ? theme.orBord : 'transparent',
  };
  return <View style={[forme.rangee, teinte]}>{children}</View>;
}

type PropsEcarts = { frappe: number; tenue: number; enLigne?: boolean };

/** A change of strike, and of troops kept. */
export function Ecarts({ frappe, tenue, enLigne = false }: PropsEcarts) {
  // In line, `rowGap: 0` comes after `forme.flot` and cancels its gap of 6, so the two texts sit
  // close when they wrap. Otherwise they are stacked against the right edge. Each takes its colour
  // from its own value, so a gain can stand beside a loss.
  const { t, locale } = useT();
  const signe = useSigne();
  return (
    <View style={enLigne ? [forme.flot, { rowGap: 0 }] : forme.droite}>
      <Txt v="label" color={signe(frappe)}>
        {t('as.frappeGain', { v: pc(frappe, locale, 1) })}
      </Txt>
      <Txt v="caption" color={signe(tenue)}>
        {t('as.tenueGain', { v: pc(tenue, locale, 1) })}
      </Txt>
    </View>
  );
}

/**
 * `pourcent` is on a scale of 0 to 100, not a share: 40 fills 40 % of the track. The caller keeps
 * it in that range, as it goes into the width as it is.
 */
export function Jauge({ pourcent }: { pourcent: number }) {
  const { gold, trait } = useTheme();
  return (
    <View style={[forme.jauge, { backgroundColor: trait }]}>
      <View style={[forme.jauge, { width: `${pourcent}%`, backgroundColor: gold }]} />
    </View>
  );
}

type PropsTuile = {
  label: string;
  valeur: string;
  sous?: string;
  couleur?: string;
  taille?: number;
  annonce?: string;
};

export function Tuile({ label, valeur, sous, couleur, taille = 24, annonce }: PropsTuile) {
  // `useTheme` is a hook although it is called inside the style, so this element must be rendered
  // unconditionally.
  return (
    <View
      accessible
      accessibilityLabel={annonce}
      style={[forme.tuile, { backgroundColor: encre(useTheme()) }]}
    >
      <Txt v="eyebrow" c="faint" size={9.5} numberOfLines={1} style={forme.etiquette}>
        {label}
      </Txt>
      <Txt v="num" size={taille} color={couleur} numberOfLines={1}>
        {valeur}
      </Txt>
      {!!sous && <Txt v="caption">{sous}</Txt>}
    </View>
  );
}

export const forme = StyleSheet.create({
  plein: { flex: 1 },
  perime: { opacity: 0.35 },
  carte: { gap: 10 },
  pile: { gap: 8 },
  serre: { gap: 3 },
  suite: { marginTop: 8 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tuiles: { flexDirection: 'row', gap: 8 },
  flot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 6 },
  droite: { alignItems: 'flex-end' },
  debut: { alignSelf: 'flex-start' },
  rangee: { gap: 6, padding: 10, borderWidth: 1, borderRadius: R.row },
  tuile: { flex: 1, gap: 4, padding: 10, paddingRight: 4, borderRadius: R.tuile },
  etiquette: { letterSpacing: 0.4 },
  jauge: { height: 4, borderRadius: 2 },
});
