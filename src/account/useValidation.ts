import { useRef, useState } from 'react';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { signaler, useStocke } from '@/core/store';
import { useRegarde } from '@/core/visibilite';
import { vibrer } from '@/ui';
import {
  isValidated,
  JOURNEY,
  lienParcours,
  nextSection,
  readProgress,
  type SectionId,
  validateSection,
} from './parcours';

/** Confirms a section from its screen, and in the guided journey leads on to the next one. */
export function useValidation(section: SectionId) {
  const { user, saveNow } = useAuth();
  const parcours = useParametres().parcours === '1';
  const regarde = useRegarde();
  const progres = useStocke(readProgress);
  const [busy, setBusy] = useState(false);
  const enCours = useRef(false);

  async function valider() {
    if (enCours.current) return;
    enCours.current = true;
    setBusy(true);
    validateSection(section);
    signaler();
    signaler('df-progress');
    vibrer('succes');
    await saveNow().catch(() => {});
    enCours.current = false;
    setBusy(false);
    // a slow upload must not carry off a player who has moved on meanwhile
    if (!parcours || !regarde.current) return;
    const suivante = nextSection();
    ouvrir(suivante ? lienParcours(suivante) : '/reco');
  }

  return {
    visible: user !== null,
    parcours,
    done: isValidated(section, progres),
    busy,
    valider,
    step: JOURNEY.indexOf(section) + 1,
    total: JOURNEY.length,
  };
}

/** What the button that confirms a section says. */
export function cleValider({ parcours, done }: { parcours: boolean; done: boolean }) {
  if (parcours) return 'sectionValidate.btnContinue';
  return done ? 'sectionValidate.btnRevalidate' : 'sectionValidate.btnValidate';
}
