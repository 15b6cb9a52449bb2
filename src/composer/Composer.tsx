import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { EcranNonLu } from '@/ui';
import { Balayage } from '@/ui/Balayage';
import { ComposeurAssistant } from './manuel/ComposeurAssistant';
import { ChoixComposeur } from './parts/ChoixComposeur';
import { EcranComposeur, type Rendu } from './parts/EcranComposeur';
import { ComposeurComplet } from './presentoir/ComposeurComplet';
import { useMode } from './useMode';

/** The composer's tab: the engine composes everything, or assists a player who composes by hand. */
export function Composer() {
  const { t } = useT();
  const { user, nonLu } = useAuth();
  const { mode, choisirMode } = useMode();
  const liste = useRef<ScrollViewInstance>(null);
  const titres = { title: t('composeurs.titre'), eyebrow: t('composeurs.eyebrow') };
  if (nonLu) return <EcranNonLu {...titres} />;

  const entete = <ChoixComposeur mode={mode} onChoisir={choisirMode} />;
  const rendu: Rendu = (blocs, dessus, vers) => (
    <EcranComposeur {...titres} entete={entete} blocs={blocs} dessus={dessus} vers={vers} liste={liste} />
  );
  return (
    <Balayage onBalayer={(vers) => choisirMode(vers === 'gauche' ? 'manuel' : 'auto')}>
      {mode === 'manuel' ? (
        // Keyed, so that nothing measured for one account shows under the next
        <ComposeurAssistant key={user?.id} rendu={rendu} remonter={() => liste.current?.scrollTo({ y: 0 })} />
      ) : (
        <ComposeurComplet rendu={rendu} />
      )}
    </Balayage>
  );
}
