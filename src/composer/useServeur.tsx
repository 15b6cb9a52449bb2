import { useState } from 'react';
import { useAuth } from '@/core/auth';
import { lireFaction, lireRegne, lireServeur } from '@/core/serveur';
import { ServeurModal } from '@/game/ServeurModal';

/** What the player put off until the app starts again. */
const reportes = new Set<string>();
const SERVEUR = 'df_serveur_plus_tard';

/**
 * The gate in front of what the engine computes: it first asks a signed-in player where they play, once.
 * An action that needs the answer (`obligatoire`) doesn't run without it.
 */
export function useServeur() {
  const { user } = useAuth();
  const [demande, setDemande] = useState<{ apres: () => void; obligatoire: boolean } | null>(null);

  function demander(apres: () => void, obligatoire = false) {
    const connu = lireServeur() && lireRegne() && lireFaction();
    if (!user || connu || (!obligatoire && reportes.has(SERVEUR))) apres();
    else setDemande({ apres, obligatoire });
  }

  function fermer(enregistre: boolean) {
    setDemande(null);
    if (enregistre || !demande?.obligatoire) demande?.apres();
  }

  const element = demande && (
    <ServeurModal
      obligatoire={demande.obligatoire}
      onFerme={fermer}
      onPlusTard={() => {
        reportes.add(SERVEUR);
        fermer(false);
      }}
    />
  );
  return { demander, element };
}
