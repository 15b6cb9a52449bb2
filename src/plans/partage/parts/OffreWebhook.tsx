import { useState } from 'react';
import type { AllianceServeur } from '@/servers/alliances';
import { FormAlliance } from '@/servers/widgets/FormAlliance';
import { Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import type { PropsPlan } from '../../usePlan';
import { PucePlan } from '../../widgets/PucePlan';

/** Where there is no bot: connects the channel of one of these alliances. */
export function OffreWebhook({ ctl, alliances }: PropsPlan & { alliances: AllianceServeur[] }) {
  const { t, p } = ctl;
  const [brancher, setBrancher] = useState<number | null>(null);
  const ouverte = alliances.find(({ id }) => id === brancher);
  if (alliances.length === 0) return null;

  function finir(faite: AllianceServeur | null) {
    // The form sets neither the bot nor the players, who may have changed since it was sent
    if (faite)
      ctl.setAlliances((toutes) =>
        toutes.map((une) => (une.id === faite.id ? { ...faite, bot: une.bot, joueurs: une.joueurs } : une)),
      );
    // Another may have been opened while this one was saved
    setBrancher((id) => (id === brancher ? null : id));
  }

  return (
    <>
      <Txt v="caption">{t('plans.publierAide2')}</Txt>
      <Rang>
        {alliances.map(({ id, tag }) => (
          <PucePlan
            key={id}
            ton="sombre"
            label={`🔗 ${t('plans.brancherDiscord', { tag })}`}
            actif={id === brancher}
            accessibilityState={{ expanded: id === brancher }}
            onPress={() => setBrancher(id === brancher ? null : id)}
          />
        ))}
      </Rang>
      {ouverte && (
        <FormAlliance
          key={ouverte.id}
          avecDiscord
          n={p.serveur}
          regne={p.regne}
          initial={ouverte}
          onFini={finir}
          relire={ctl.relireAlliances}
        />
      )}
    </>
  );
}
