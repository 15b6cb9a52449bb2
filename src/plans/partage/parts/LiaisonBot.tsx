/*
 * Asks for an invitation when a card is pressed, then unfolds the card with three steps: invite
 * the bot, copy a command that holds the code, and check the link. The open card is known by the
 * alliance id kept with the invitation, so opening one closes another. The steps share `ctl.copie`
 * for their passing messages, both the tick of the copy and the answer of a check that failed.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { demanderInvitation, type InvitationBot, pasDInvitation } from '@/alliance/bot/invitation';
import { ouvrir } from '@/core/liens';
import type { AllianceServeur } from '@/servers/alliances';
import { Press, Txt } from '@/ui';
import { LienOr } from '@/ui/LienOr';
import { VIOLET } from '@/ui/LogoDiscord';
import { MONO } from '@/ui/texte/Riche';
import { R } from '@/ui/theme';
import { BLANC, ENCRE } from '../../carte/symboles';
import { Disque } from '../../parts/Disque';
import type { PropsPlan } from '../../usePlan';
import { Alerte } from './Alerte';

/**
 * The invitation alone does not say whose it is; `al` ties it to its card.
 */
type Offre = InvitationBot & { al: number };

/** A card for each of these alliances, which leads through linking the bot. One is open at most. */
export function LiaisonBot({ ctl, alliances }: PropsPlan & { alliances: AllianceServeur[] }) {
  const { t } = ctl;
  const [lierBot, setLierBot] = useState<Offre | null>(null);
  // A ref, since counting a request must not render anything and the count must outlast each
  // render.
  const demandes = useRef(0);

  async function demanderCode(al: number) {
    // Each request takes a number, and its answer counts only while that number is the latest. If
    // A is pressed (1) and then B (2), a late answer for A finds 2 and is dropped, so it cannot
    // replace B's card.
    const demande = ++demandes.current;
    const invitation = await demanderInvitation(al);
    if (demande === demandes.current) setLierBot({ ...invitation, al });
  }

  return alliances.map(({ id, tag }) => {
    // The card unfolds when the answer is in, not at the press. An answer without a code unfolds
    // it too, with the reason in place of the steps.
    const offre = lierBot?.al === id ? lierBot : null;
    return (
      <View key={id} style={styles.carte}>
        <Press
          retour="selection"
          echelle={0.99}
          accessibilityState={{ expanded: !!offre }}
          onPress={() => (offre ? setLierBot(null) : demanderCode(id))}
          style={styles.entete}
        >
          <Txt v="smallB" c="blanc" style={styles.souple}>{`🤖 ${t('plans.bot.ajouter', { tag })}`}</Txt>
          <Txt c="dim">{offre ? '▴' : '▾'}</Txt>
        </Press>
        {!offre && <Txt v="caption">{t('plans.bot.pourquoi')}</Txt>}
        {offre &&
          (offre.code ? <Etapes ctl={ctl} offre={offre} /> : <Alerte>{t(pasDInvitation(offre))}</Alerte>)}
      </View>
    );
  });
}

function Etapes({ ctl, offre: { al, code, installation } }: PropsPlan & { offre: Offre }) {
  const { t, copie } = ctl;
  // Built once, so that the text shown and the text copied are the same.
  const commande = t('plans.bot.commande', { code });

  // Once the alliance has its bot, this card is no longer offered
  async function verifier() {
    // A reload that returns nothing counts as not linked, like an alliance still without its bot.
    // The button's label looks for the same word, `pasLie`, in `ctl.copie`.
    if (!(await ctl.relireAlliances())?.some(({ id, bot }) => id === al && bot)) ctl.flash('pasLie');
  }

  return (
    <View style={styles.etapes}>
      <Etape n={1}>
        <Txt v="small">{t('plans.bot.etape1')}</Txt>
        {!!installation && (
          <LienOr label={`${t('plans.bot.inviter')} ↗`} onPress={() => ouvrir(installation)} />
        )}
      </Etape>
      <Etape n={2}>
        <Txt v="small">{t('plans.bot.etape2')}</Txt>
        <Press onPress={() => ctl.copier(commande, 'lier')} style={styles.commande}>
          <Txt v="small" c="blanc" style={[styles.souple, styles.code]}>
            {commande}
          </Txt>
          <Txt v="label" c="gold">
            {copie === 'lier' ? '✓' : t('plans.bot.copier')}
          </Txt>
        </Press>
        <Txt v="caption">{t('plans.bot.valable')}</Txt>
      </Etape>
      <Etape n={3}>
        <Press onPress={verifier} style={styles.fait}>
          <Txt v="smallB" center color={ENCRE}>
            {t(copie === 'pasLie' ? 'plans.bot.pasEncore' : 'plans.bot.fait')}
          </Txt>
        </Press>
      </Etape>
    </View>
  );
}

/**
 * The content takes the width left by the numbered disc, so long texts wrap beside it rather than
 * under it.
 */
function Etape({ n, children }: { n: number; children: ReactNode }) {
  return (
    <View style={styles.etape}>
      <Disque texte={n} fond={VIOLET} cote={22} />
      <View style={[styles.souple, styles.contenu]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  carte: {
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderRadius: R.row,
    backgroundColor: 'rgba(255,255,255,.06)',
  },
  entete: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  souple: { flex: 1 },
  etapes: { gap: 12 },
  etape: { flexDirection: 'row', gap: 10 },
  contenu: { gap: 6 },
  commande: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: R.tuile,
    backgroundColor: 'rgba(0,0,0,.4)',
  },
  code: { fontFamily: MONO },
  fait: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: R.tuile,
    backgroundColor: BLANC,
  },
});
