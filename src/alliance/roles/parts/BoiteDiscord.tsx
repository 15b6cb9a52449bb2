import { StyleSheet } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { Boite } from '../../parts/Boite';
import { Bouton } from '../../parts/Bouton';
import { Cadre } from '../../parts/Cadre';
import { Interrupteur } from '../../parts/Interrupteur';
import { type Brouillon, regler } from '../brouillon';
import type { EditionRoles } from '../useEditionRoles';

/** What the bot can do with the roles on the chat server, and what it lacks for that. */
export function BoiteDiscord({
  brouillon: { reglages, lu },
  edition,
  botDispo,
}: {
  brouillon: Brouillon;
  edition: EditionRoles;
  botDispo: boolean;
}) {
  const { t, locale } = useT();
  const { relie, icones, droits, pseudos, ordre, reinviter } = lu.discord;
  if (!relie)
    return (
      <Cadre>
        <Txt v="small" c="dim">
          {t(botDispo ? 'roles.pasRelie' : 'bot.site.indisponible')}
        </Txt>
      </Cadre>
    );
  return (
    <Cadre style={styles.boite}>
      <Txt v="small" c="dim">
        {icones ? `✅ ${t('roles.iconesOui')}` : `ℹ️ ${t('roles.iconesNon')}`}
      </Txt>
      {lu.peutModifier && (
        <Interrupteur
          titre={t('roles.pseudoEmoji')}
          aide={t('roles.pseudoEmojiAide')}
          value={reglages.pseudoEmoji}
          onChange={(pseudoEmoji) => edition.modifier((b) => regler(b, { pseudoEmoji }))}
        />
      )}
      {reglages.pseudoEmoji && droits && !pseudos && !!reinviter && (
        <Boite ton="or">
          <Txt v="smallB">🔑 {t('roles.pseudosTitre')}</Txt>
          <Txt v="small">{t('roles.pseudosTexte')}</Txt>
          <Bouton label={`🤖 ${t('sal.droitsBouton')}`} onPress={() => ouvrir(reinviter)} />
        </Boite>
      )}
      {droits && !ordre && (
        <Boite ton="or">
          <Txt v="smallB">↕️ {t('roles.ordreTitre')}</Txt>
          <Txt v="small">{t('roles.ordreTexte')}</Txt>
        </Boite>
      )}
      {!droits && !!reinviter && (
        <Txt v="smallB" c="gold">
          🔑 {t('roles.discordDroits')}
          {espace(locale)}
          <Txt
            v="smallB"
            c="gold"
            accessibilityRole="link"
            onPress={() => ouvrir(reinviter)}
            style={styles.lien}
          >
            {t('sal.droitsBouton')}
          </Txt>
        </Txt>
      )}
      {lu.peutModifier && (
        <Bouton
          ton="contour"
          label={`↻ ${t('roles.discordMaintenant')}`}
          occupe={edition.enCours === 'synchroniser'}
          disabled={edition.occupe}
          onPress={edition.synchroniser}
        />
      )}
    </Cadre>
  );
}

const styles = StyleSheet.create({ boite: { gap: 12 }, lien: { textDecorationLine: 'underline' } });
