import { setStringAsync } from 'expo-clipboard';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Badge, Icon, Press, Txt, toast } from '@/ui';
import { Point } from '@/ui/Point';
import { MONO } from '@/ui/texte/Riche';
import { R, useTheme } from '@/ui/theme';
import type { CodeActif } from '../etat';
import { rewardsText } from '../recompenses';

export function CodesActifs({ codes }: { codes: readonly CodeActif[] }) {
  const { t } = useT();
  const { pos } = useTheme();
  return (
    <View style={styles.bloc}>
      <View style={styles.entete}>
        <Point couleur={pos} taille={8} />
        <Txt v="h2" accessibilityRole="header">
          {t('codes.active')}
        </Txt>
        <Badge ton="vert" label={t('codes.activeNote')} />
      </View>
      {codes.map(({ code, rewards }, rang) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the site may list a code twice
        <LigneCode key={`${rang} ${code}`} code={code} rewards={rewards} />
      ))}
      {codes.length > 0 ? (
        <Txt v="caption">{t('codes.oncePerAccount')}</Txt>
      ) : (
        <Txt c="dim">{t('codes.none')}</Txt>
      )}
    </View>
  );
}

const DUREE_COPIE = 1800;

function LigneCode({ code, rewards }: Omit<CodeActif, 'since'>) {
  const { t, locale } = useT();
  const { gold, vert, surOr, orBord, orVoile } = useTheme();
  // counted, so that a second copy starts the delay anew
  const [copies, setCopies] = useState(0);
  useEffect(() => {
    if (copies === 0) return;
    const fin = setTimeout(() => setCopies(0), DUREE_COPIE);
    return () => clearTimeout(fin);
  }, [copies]);

  async function copier() {
    // a browser that refuses answers false
    if (!(await setStringAsync(code).catch(() => false))) return;
    setCopies((n) => n + 1);
    toast(t('codes.copied'));
  }

  const [fond, encre] = copies > 0 ? [vert, '#FFFFFF'] : [gold, surOr];
  return (
    <View style={[styles.ligne, { borderColor: orBord, backgroundColor: orVoile }]}>
      <View style={styles.textes}>
        <Txt selectable style={styles.code}>
          {code}
        </Txt>
        {rewards.length > 0 && (
          <Txt v="small" c="dim">
            {t('codes.reward', { list: rewardsText(rewards, locale) })}
          </Txt>
        )}
      </View>
      <Press
        retour="aucun"
        accessibilityLabel={`${t('codes.copy')} ${code}`}
        onPress={copier}
        style={[styles.copier, { backgroundColor: fond }]}
      >
        <Icon name={copies > 0 ? 'coche' : 'copier'} size={16} stroke={2.2} color={encre} />
        <Txt v="smallB" color={encre}>
          {t(copies > 0 ? 'codes.copied' : 'codes.copy')}
        </Txt>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  bloc: { gap: 10 },
  entete: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  ligne: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: R.row,
    borderWidth: 1,
  },
  textes: { flex: 1, gap: 3 },
  code: { fontFamily: MONO, fontWeight: '800', fontSize: 17, letterSpacing: 2 },
  copier: {
    minWidth: 98,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: R.pill,
  },
});
