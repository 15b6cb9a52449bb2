import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { Card, Icon, Press, Trait, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { F, R, useTheme } from '@/ui/theme';
import { CAT_ORDER, type CategorieLieu, type EconTerritoire, type PoiCarte, RES_ORDER } from '../lieux';
import { compter, type NomLieu, totalDe } from '../selection';
import { LigneLieu } from './LigneLieu';

export type PropsTerritoire = {
  /** Its places, but for the selected one. */
  membres: readonly PoiCarte[];
  econ: EconTerritoire | undefined;
  cat: CategorieLieu | null;
  onCat: (cat: CategorieLieu | null) => void;
  onPick: (lieu: PoiCarte) => void;
  nomDe: NomLieu;
};

function Categories({ membres, cat, onCat }: Pick<PropsTerritoire, 'membres' | 'cat' | 'onCat'>) {
  const { t } = useT();
  const { gold, trait, verre } = useTheme();
  const comptes = compter(membres);
  return (
    <View style={styles.puces}>
      {CAT_ORDER.filter((categorie) => comptes.has(categorie)).map((categorie) => {
        const choisie = categorie === cat;
        return (
          <Press
            key={categorie}
            retour="selection"
            accessibilityState={{ selected: choisie }}
            onPress={() => onCat(choisie ? null : categorie)}
            style={[
              styles.puce,
              {
                borderColor: choisie ? gold : trait,
                backgroundColor: choisie ? 'rgba(184,134,47,.2)' : verre,
              },
            ]}
          >
            <Txt v="small" c="gold" style={styles.gras}>
              {totalDe(comptes, categorie)}
            </Txt>
            <Txt v="small">{t(`carte.cat.${categorie}`)}</Txt>
          </Press>
        );
      })}
    </View>
  );
}

function Ressources({ econ }: { econ: EconTerritoire }) {
  const { t, locale } = useT();
  const { trait } = useTheme();
  const ecrire = (n = 0) => nombre(n, locale);
  return (
    <Card plat pad={14} radius={R.row} style={[styles.ressources, { borderColor: trait }]}>
      <View style={styles.rangee}>
        <Etiquette>{t('carte.res.title')}</Etiquette>
        <Txt v="caption" style={styles.chiffre}>
          {t('carte.tiles', { n: ecrire(econ.t) })}
        </Txt>
      </View>
      {RES_ORDER.filter((ressource) => econ.r[ressource]).map((ressource) => (
        <View key={ressource} style={styles.rangee}>
          <Txt v="small" c="dim">
            {t(`carte.res.${ressource}`)}
          </Txt>
          <Txt v="smallB" style={styles.chiffre}>
            {ecrire(econ.r[ressource])}
            {!!econ.h[ressource] && (
              <Txt v="caption" c="gold">{`  ${ecrire(econ.h[ressource])} ${t('carte.res.high')}`}</Txt>
            )}
          </Txt>
        </View>
      ))}
      {econ.d > 0 && (
        <>
          <Trait />
          <View style={styles.rangee}>
            <Txt v="small" c="dim">
              {t('carte.garrison')}
            </Txt>
            <Txt v="smallB" c="ember" style={styles.chiffre}>
              {ecrire(econ.d)}
            </Txt>
          </View>
        </>
      )}
    </Card>
  );
}

/** What else stands in a place's territory, and what it yields. Folded, unless a category is chosen. */
export function Territoire({ membres, econ, cat, onCat, onPick, nomDe }: PropsTerritoire) {
  const { t } = useT();
  const { inkDim } = useTheme();
  const [ouvert, setOuvert] = useState(cat !== null);
  return (
    <View>
      <Trait />
      <Press
        echelle={0.99}
        voile={0.7}
        retour="selection"
        accessibilityState={{ expanded: ouvert }}
        onPress={() => setOuvert(!ouvert)}
        style={[styles.rangee, styles.entete]}
      >
        <Txt
          v="eyebrow"
          style={styles.titre}
        >{`${t('carte.territory')} · ${t('carte.places', { n: membres.length })}`}</Txt>
        <Icon name={ouvert ? 'chevronH' : 'chevronB'} size={18} stroke={2} color={inkDim} />
      </Press>
      {ouvert && (
        <>
          <Categories membres={membres} cat={cat} onCat={onCat} />
          {econ && <Ressources econ={econ} />}
          {membres
            .filter((lieu) => lieu[4])
            .map((lieu) => (
              <LigneLieu
                key={`${lieu[0]}/${lieu[1]}`}
                lieu={lieu}
                nom={nomDe(lieu)}
                onPick={onPick}
                style={styles.membre}
              />
            ))}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  entete: { minHeight: 48 },
  titre: { flex: 1 },
  puces: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  puce: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  gras: { fontFamily: F.b },
  ressources: { gap: 8, marginTop: 12, marginBottom: 4 },
  chiffre: { fontVariant: ['tabular-nums'] },
  membre: { minHeight: 44, paddingHorizontal: 0 },
});
