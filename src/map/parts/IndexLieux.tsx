import { Fragment, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/intl';
import { Card, Trait } from '@/ui';
import { DUREE, F, useTheme } from '@/ui/theme';
import type { PoiCarte } from '../lieux';
import { indexDe, type NomLieu } from '../selection';
import { LigneLieu } from './LigneLieu';

/** More than a sheet shows at once. */
const PREMIERES = 24;

type Props = {
  pois: readonly PoiCarte[];
  sel: PoiCarte | null;
  nomDe: NomLieu;
  onPick: (lieu: PoiCarte) => void;
};

export function IndexLieux({ pois, sel, nomDe, onPick }: Props) {
  const { locale } = useT();
  const { orVoile, trait } = useTheme();
  const lieux = useMemo(() => indexDe(pois, nomDe, locale), [pois, nomDe, locale]);
  // the sheet rises at once with its first rows; the others follow when it stands
  const [entier, setEntier] = useState(false);
  useEffect(() => {
    const attente = setTimeout(() => setEntier(true), DUREE.lent);
    return () => clearTimeout(attente);
  }, []);

  if (!lieux.length) return null;
  return (
    <Card pad={0} plat style={[styles.liste, { borderColor: trait }]}>
      {(entier ? lieux : lieux.slice(0, PREMIERES)).map((lieu, rang) => (
        <Fragment key={`${lieu[0]}/${lieu[1]}`}>
          {rang > 0 && <Trait retrait={16} />}
          <LigneLieu
            lieu={lieu}
            nom={nomDe(lieu)}
            police={lieu[5] === 'capital' ? F.b : F.m}
            onPick={onPick}
            style={[styles.ligne, lieu === sel && { backgroundColor: orVoile }]}
          />
        </Fragment>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ liste: { overflow: 'hidden' }, ligne: { minHeight: 46 } });
