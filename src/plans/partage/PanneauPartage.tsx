import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Press, Txt } from '@/ui';
import { Nuit, R } from '@/ui/theme';
import { ENCRE, OR } from '../carte/symboles';
import type { PropsPlan } from '../usePlan';
import { Alerte } from './parts/Alerte';
import { LiaisonBot } from './parts/LiaisonBot';
import { OffreWebhook } from './parts/OffreWebhook';
import { Publication } from './parts/Publication';
import { Touche } from './parts/Touche';
import { LIMITE_DISCORD, texteDiscord } from './texteDiscord';

/** Takes the plan out of the app. The card is dark in both themes. */
export function PanneauPartage({ ctl }: PropsPlan) {
  const { t, locale, p, alliances, nomC, lien, edit, rep, copie } = ctl;
  const discord = useMemo(
    () => texteDiscord({ p, alliances, t, locale, nomC }, lien),
    [p, alliances, t, locale, nomC, lien],
  );
  const duPlan = alliances.filter(({ id }) => p.alliances.includes(id));
  return (
    <Nuit>
      <View style={styles.carte}>
        <Txt v="eyebrow" color={OR} accessibilityRole="header">
          {t('plans.partager')}
        </Txt>
        <Touche
          ton="plein"
          label={copie === 'discord' ? `✓ ${t('plans.copieDiscord')}` : t('plans.copierDiscord')}
          onPress={() => ctl.copier(discord, 'discord')}
        />
        {edit && <Publication ctl={ctl} alliances={duPlan} />}
        {edit && rep.botDispo && <LiaisonBot ctl={ctl} alliances={duPlan.filter(({ bot }) => !bot)} />}
        {edit && !rep.botDispo && (
          <OffreWebhook ctl={ctl} alliances={duPlan.filter((une) => une.branchable && !une.discord)} />
        )}
        <Actions ctl={ctl} />
        {copie === 'imageErreur' && <Alerte>{t('plans.erreur')}</Alerte>}
        <ApercuMessage ctl={ctl} message={discord} />
        {discord.length > LIMITE_DISCORD && <Alerte>{t('plans.tropLong', { n: discord.length })}</Alerte>}
      </View>
    </Nuit>
  );
}

function Actions({ ctl }: PropsPlan) {
  const { t, copie, imagesEnCours } = ctl;
  return (
    <View style={styles.actions}>
      <Touche ton="discret" label={`📤 ${t('plans.partagerBouton')}`} onPress={() => ctl.partager()} />
      <Touche
        ton="discret"
        label={imagesEnCours ? '…' : `${copie === 'image' ? '✓' : '🖼️'} ${t('plans.image')}`}
        disabled={imagesEnCours}
        onPress={() => ctl.telecharger()}
      />
      <Touche
        ton="discret"
        label={`${copie === 'lien' ? '✓' : '🔗'} ${t('plans.lien')}`}
        onPress={() => ctl.copier(ctl.lien, 'lien')}
      />
    </View>
  );
}

function ApercuMessage({ ctl: { t }, message }: PropsPlan & { message: string }) {
  const [apercu, setApercu] = useState(false);
  return (
    <>
      <Press
        retour="selection"
        hitSlop={10}
        accessibilityState={{ expanded: apercu }}
        onPress={() => setApercu(!apercu)}
      >
        <Txt v="small" c="dim" center style={styles.lien}>
          {t(apercu ? 'plans.masquerApercu' : 'plans.voirApercu')}
        </Txt>
      </Press>
      {apercu && (
        <ScrollView nestedScrollEnabled style={styles.apercu}>
          <Txt v="small" selectable color="#DBDEE1" style={styles.message}>
            {message}
          </Txt>
        </ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  carte: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: 'rgba(217,164,65,.25)',
    borderRadius: R.card,
    backgroundColor: ENCRE,
  },
  actions: { flexDirection: 'row', gap: 8 },
  lien: { textDecorationLine: 'underline' },
  apercu: { maxHeight: 288, borderRadius: R.tuile, backgroundColor: '#2B2D31' },
  message: { padding: 12 },
});
