import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lire } from '@/core/api';
import { lireServeur, useFaction } from '@/core/serveur';
import { useStocke } from '@/core/store';
import type { CapitaleMoteur } from '@/data/regnes';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { lister } from '@/i18n/typographie';
import { Icon, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { type CapitaleTenue, capitalesTenues } from '../capitales';
import { BoutonDoux } from './Boutons';
import { Encart } from './Encart';

type Props = {
  regne: number;
  capitales: readonly CapitaleMoteur[];
  onAppliquer: (capitales: CapitaleMoteur[]) => void;
};

/** Compares the ticked capitals with those that the player's faction holds on its server's map. */
export function CapitalesCarte({ regne, capitales, onAppliquer }: Props) {
  const { t, locale } = useT();
  const { pos, hx } = useTheme();
  const serveur = useStocke(lireServeur);
  const faction = useFaction();
  const [tenues, setTenues] = useState<CapitaleTenue[] | null>(null);

  useEffect(() => {
    setTenues(null);
    if (!serveur || !faction) return;
    let present = true;
    Promise.all([lire(`/api/serveurs/${serveur}`), lire(`/serveurs/regne${regne}.json`)]).then(
      ([etat, royaume]) => present && setTenues(capitalesTenues(regne, faction, etat, royaume)),
    );
    return () => {
      present = false;
    };
  }, [serveur, faction, regne]);

  if (!tenues) return null;
  const ok = tenues.length === capitales.length && tenues.every(({ moteur }) => capitales.includes(moteur));
  const encre = ok ? pos : hx('7A5A1C');
  const liste = lister(
    tenues.map(({ lieu }) => t(`season.place.${lieu}` as Cle)),
    locale,
  );
  const constat = tenues.length
    ? t('reco.carte.tenues', { n: serveur, liste })
    : t('reco.carte.aucune', { n: serveur });
  return (
    <Encart compact ton={ok ? 'vert' : 'orange'} style={styles.carte}>
      <View style={styles.constat}>
        <Icon name={ok ? 'coche' : 'carte'} size={16} stroke={2.1} color={encre} />
        <Txt v="small" style={styles.texte}>
          {ok ? `${constat} · ${t('reco.carte.ok')}` : constat}
        </Txt>
      </View>
      {!ok && (
        <BoutonDoux
          label={t('reco.carte.appliquer')}
          onPress={() => onAppliquer(tenues.map(({ moteur }) => moteur))}
        />
      )}
    </Encart>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 8 },
  constat: { flexDirection: 'row', gap: 8 },
  texte: { flex: 1 },
});
