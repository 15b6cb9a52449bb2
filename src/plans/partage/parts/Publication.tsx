/*
 * Lets the viewer publish the plan to Discord, through an alliance's bot or its connected channel.
 * The targets and reminders live in the controller and are shared by all the buttons, while each
 * button keeps the progress and outcome of its own sending. A press goes through `useEnvoi` to
 * `ctl.publier`, and the label then shows the failure or the success.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AllianceServeur } from '@/servers/alliances';
import { Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { R } from '@/ui/theme';
import { useEnvoi } from '@/ui/useEnvoi';
import type { PropsPlan } from '../../usePlan';
import { PucePlan } from '../../widgets/PucePlan';
import type { Publiee } from '../usePartage';
import { ROUGE_CLAIR } from './Alerte';
import { Touche } from './Touche';

/**
 * Each name is a key of `ctl.envoi` and also the end of a message key, so a new target needs both.
 */
const CIBLES = [
  ['salon', '💬'],
  ['prives', '📨'],
  ['chefs', '👑'],
] as const;
/**
 * Minutes before the start, separated by commas; '0' stands for no reminder. The choice is matched
 * as a whole string, so '15,5' and '5,15' would be different choices.
 */
const RAPPELS = ['60,15,5', '30,5', '15,5', '0'];
/**
 * In milliseconds.
 */
const RESULTAT = 5000;

/** One button for each alliance in whose name the viewer may publish, under the bot's options. */
export function Publication({ ctl, alliances }: PropsPlan & { alliances: AllianceServeur[] }) {
  const { rep, compteRendu } = ctl;
  // An ambassador may publish for all these alliances, anyone else for their own alone.
  const siennes = alliances.filter(({ id }) => rep.ambassadeur || id === rep.monAlliance);
  return (
    <>
      {siennes.some(({ bot }) => bot) && <OptionsDuBot ctl={ctl} />}
      {siennes.map(
        (alliance) =>
          (alliance.bot || alliance.discord) && <Publier key={alliance.id} ctl={ctl} alliance={alliance} />,
      )}
      {!!compteRendu && (
        <Txt v="small" selectable style={styles.rapport}>
          {compteRendu}
        </Txt>
      )}
    </>
  );
}

function OptionsDuBot({ ctl: { t, envoi, setEnvoi, rappels, setRappels } }: PropsPlan) {
  return (
    <View style={styles.options}>
      <Txt v="caption" c="dim">{`📣 ${t('plans.bot.ou')}`}</Txt>
      <Rang>
        {CIBLES.map(([cible, signe]) => (
          <PucePlan
            key={cible}
            ton="sombre"
            label={`${envoi[cible] ? '✓ ' : ''}${signe} ${t(`plans.bot.ou.${cible}`)}`}
            actif={envoi[cible]}
            onPress={() => setEnvoi((avant) => ({ ...avant, [cible]: !avant[cible] }))}
          />
        ))}
      </Rang>
      <Txt v="caption" c="dim">{`⏰ ${t('plans.bot.rappels')}`}</Txt>
      <Rang>
        {RAPPELS.map((choix) => (
          <PucePlan
            key={choix}
            ton="sombre"
            label={
              choix === '0'
                ? t('plans.bot.aucun')
                : choix
                    .split(',')
                    .map((n) => t('plans.bot.minutes', { n }))
                    .join(' · ')
            }
            actif={choix === rappels}
            onPress={() => setRappels(choix)}
          />
        ))}
      </Rang>
    </View>
  );
}

function Publier({ ctl, alliance }: PropsPlan & { alliance: AllianceServeur }) {
  const { t } = ctl;
  const { tag, bot } = alliance;
  const { occupe, echec, montrer, envoyer } = useEnvoi<Publiee>({
    sujet: `[${tag}]`,
    // A reply that carries a refusal is a failure even though the server answered; its key is
    // translated for the button.
    refus: ({ refus }) => !!refus && t(refus),
  });
  // The button says for a while what came of it, and until the next try that no answer did
  const [connu, setConnu] = useState(false);
  // An effect event sees the latest `montrer` without being a dependency, so a render does not
  // restart the delay.
  const oublier = useEffectEvent(() => {
    setConnu(false);
    montrer('');
  });
  // The delay starts when an answer is known, and is cancelled if the button goes away or a new
  // try begins.
  useEffect(() => {
    if (!connu) return;
    const oubli = setTimeout(oublier, RESULTAT);
    return () => clearTimeout(oubli);
  }, [connu]);

  function publier() {
    // Ends the previous delay. Otherwise, on a retry after 4 seconds, the old timer would wipe the
    // new outcome one second later.
    setConnu(false);
    envoyer(async () => {
      const reponse = await ctl.publier(alliance);
      // Status 0 means that no answer came: no delay starts, and the failure stays on the button.
      setConnu(reponse.statut !== 0);
      return reponse;
    });
  }

  const repos = bot ? `🤖 ${t('plans.bot.envoyer', { tag })}` : `📣 ${t('plans.publier', { tag })}`;
  // The failure comes first, because `connu` is also true after a refusal.
  const label = echec || (connu ? `✓ ${t('plans.publie', { tag })}` : repos);
  // With a bot, at least one target must be ticked; a channel without a bot does not depend on
  // them.
  return (
    <Touche
      ton="cerne"
      label={occupe ? '…' : label}
      encre={echec ? ROUGE_CLAIR : undefined}
      disabled={occupe || (bot && !Object.values(ctl.envoi).includes(true))}
      onPress={publier}
    />
  );
}

const styles = StyleSheet.create({
  options: { gap: 8 },
  rapport: { padding: 12, borderRadius: R.tuile, backgroundColor: 'rgba(255,255,255,.07)' },
});
