import { memo, useCallback, useState } from 'react';
import { PorteCompte } from '@/account/widgets/PorteCompte';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { dragonNeuf, usePlayer } from '@/core/player';
import { type DragonCatalogue, findDragon, isAvailable } from '@/data/dragons';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { CompteNonLu, Screen } from '@/ui';
import { LienOr } from '@/ui/LienOr';
import { BandeauCompte } from './parts/BandeauCompte';
import { DragonBanniere } from './parts/BanniereDragon';
import { RelatedDragons } from './parts/DragonsParents';
import { DragonFaq } from './parts/FaqDragon';
import { HabitudesDragon } from './parts/HabitudesDragon';
import { IdentiteDragon } from './parts/IdentiteDragon';
import { DragonNudge } from './parts/NudgeDragon';

/** One dragon: what it is, what the player's own has, and with whom it plays best. */
export function FicheDragon() {
  const { id = '' } = useParametres();
  const d = findDragon(id);
  return d ? <DragonView key={d.id} d={d} /> : <Inconnu />;
}

function Inconnu() {
  const { t } = useT();
  return (
    <Screen title={t('dragon.notFound')}>
      <LienOr chevron taille={14} label={t('dragon.notFoundBack')} onPress={() => ouvrir('/fosse')} />
    </Screen>
  );
}

const NEUF = dragonNeuf();

// nothing of these is the player's own: a held button doesn't draw them again
const Banniere = memo(DragonBanniere);
const Savoir = memo(function Savoir({ d }: { d: DragonCatalogue }) {
  return (
    <>
      <DragonNudge d={d} />
      <DragonFaq d={d} />
      <RelatedDragons d={d} />
    </>
  );
});

function DragonView({ d }: { d: DragonCatalogue }) {
  const { t } = useT();
  const { ready, user, nonLu } = useAuth();
  const { get, set } = usePlayer();
  const [porte, setPorte] = useState(false);
  // before the account has been read, nobody is a guest
  const ouvrirPorte = useCallback(() => setPorte(ready), [ready]);
  const nom = useNomDragon()(d.id);
  const edition = {
    d,
    s: user ? get(d.id) : NEUF,
    set,
    porte: user ? undefined : ouvrirPorte,
    sorti: isAvailable(d),
  };
  return (
    <Screen
      entete={<Banniere d={d} nom={nom} />}
      eyebrow={t('dragon.identity.eyebrow', {
        rarity: t(`common.rarity.${d.rarity}`),
        breed: t(`common.breed.${d.breed}`),
        role: t(`common.breedRole.${d.breed}`),
      })}
      title={nom}
      sous={d.nameEn === nom ? undefined : t('dragon.alsoCalled', { nameEn: d.nameEn })}
    >
      <BandeauCompte texte={t('dragon.gateBanner')} ouvrirPorte={ouvrirPorte} />
      {nonLu ? (
        <CompteNonLu />
      ) : (
        <>
          <IdentiteDragon {...edition} />
          <HabitudesDragon {...edition} />
        </>
      )}
      <Savoir d={d} />
      <PorteCompte
        ouvert={porte}
        onClose={() => setPorte(false)}
        titre={t('dragon.modal.title')}
        corps={t('dragon.modal.body')}
      />
    </Screen>
  );
}
