import { useState } from 'react';
import { lireServeur } from '@/core/serveur';
import { useStocke } from '@/core/store';
import { ServeurModal } from '@/game/ServeurModal';
import { useT } from '@/i18n/intl';
import { Group, Row } from '@/ui';

/** Where the servers' pages send a player to name their server, or to change it. */
export function RangeeServeur() {
  const { t } = useT();
  const serveur = useStocke(lireServeur);
  const [ouvert, setOuvert] = useState(false);
  const fermer = () => setOuvert(false);
  return (
    <>
      <Group>
        <Row
          icone="drapeau"
          titre={t('compte.serveur')}
          sous={serveur ? t('serveurs.n', { n: serveur }) : undefined}
          valeur={t('compte.serveurModifier')}
          onPress={() => setOuvert(true)}
        />
      </Group>
      {ouvert && <ServeurModal obligatoire={false} onPlusTard={fermer} onFerme={fermer} />}
    </>
  );
}
