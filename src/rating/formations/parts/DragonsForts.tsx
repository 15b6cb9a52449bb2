import { StyleSheet, View } from 'react-native';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { espace, lister } from '@/i18n/typographie';
import { Card, Txt } from '@/ui';
import { encreSur, encreTexte } from '@/ui/encre';
import { F, R, useTheme } from '@/ui/theme';
import type { DragonFort } from '../classement';
import { nomTroupe, trioTexte } from '../questions';
import { LienDragon } from './LienDragon';

const TEINTES = { S: '#B8862F', A: '#7A4FD0', B: '#3B6FD4' };

export function BandeauTier({ tier }: Pick<DragonFort, 'tier'>) {
  const { t } = useT();
  const { sombre } = useTheme();
  const teinte = TEINTES[tier];
  return (
    <View style={styles.bandeau}>
      <View aria-hidden style={[styles.disque, { backgroundColor: teinte }]}>
        <Txt v="label" color={encreSur(teinte)} style={styles.lettre}>
          {tier}
        </Txt>
      </View>
      <Txt
        v="eyebrow"
        accessibilityRole="header"
        aria-level={3}
        color={encreTexte(teinte, sombre)}
        style={styles.label}
      >
        {t(`formations.tier.${tier}`)}
      </Txt>
    </View>
  );
}

export function CarteDragonFort({ dragon }: { dragon: DragonFort }) {
  const { id, green, ordreName, ordreText, paliers, meilleurTrio } = dragon;
  const { t, tc, locale } = useT();
  const { sombre, goldSoft } = useTheme();
  const nom = useNomDragon();
  return (
    <Card style={styles.carte}>
      <LienDragon id={id} taille={44}>
        <Txt v="serif" size={18}>
          {nom(id)}
        </Txt>
        <Txt v="eyebrow" c="faint" size={10}>
          {t(`common.rarity.${dragon.rarity}`)} · {t(`common.breed.${dragon.breed}`)}
        </Txt>
      </LienDragon>
      {green.length > 0 && (
        <Txt v="small" c="dim">
          <Txt v="smallB">{t('formations.card.troops')}</Txt>
          {espace(locale)}
          {green.map((troupe) => nomTroupe(t, troupe)).join(' · ')}
        </Txt>
      )}
      {!!ordreName && (
        <Txt v="small" c="dim">
          <Txt v="smallB" c="gold">
            {tc(`dragon.${id}.ordreName`, ordreName)}
          </Txt>
          {` — ${tc(`dragon.${id}.ordreText`, ordreText)}`}
        </Txt>
      )}
      {paliers.length > 0 && (
        <Txt v="smallB" color={sombre ? goldSoft : '#9A6B1F'}>
          {t('formations.card.stars', {
            stars: lister(
              paliers.map((etoiles) => `${etoiles}★`),
              locale,
            ),
          })}
        </Txt>
      )}
      {meilleurTrio.length === 3 && (
        <Txt v="caption">
          {t('formations.card.best', {
            trio: trioTexte(meilleurTrio, nom),
            troop: nomTroupe(t, dragon.meilleureTroupe),
          })}
        </Txt>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  bandeau: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 8 },
  disque: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: R.pill },
  lettre: { fontFamily: F.xb },
  label: { flex: 1, letterSpacing: 0.8 },
  carte: { gap: 8 },
});
