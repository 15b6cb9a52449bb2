/*
 * Gathers what is drawn over a page: two sheets, the toasts and the save bar. They sit beside
 * Page, not in it, within a View that fills the screen. One state names the open sheet and another
 * the bar's situation, and the rows of the page set them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, Field, Group, Row, Sheet, ToastHost, Txt, toast } from '@/ui';
import { BarreSauvegarde } from '@/ui/page/SaveBar';
import { Page } from '../Page';

/**
 * Only what differs from COMPTE, which is spread first: 'saving' turns on dirty and saving and
 * leaves the other flags down. Each key also becomes a row of the list. Unlike the flags, cedees
 * is a string of names joined by commas.
 */
const ETATS = {
  rien: {},
  dirty: { dirty: true },
  saving: { dirty: true, saving: true },
  flash: { flash: true },
  pulled: { pulled: true },
  echec: { dirty: true, echec: true },
  refus: { refus: true },
  nonLu: { nonLu: true },
  cedees: { cedees: 'df_player_v1,df_heirloom_v1' },
  finie: { finie: true },
  reste: { reste: true },
};
/**
 * The save bar's props at rest: a user, every flag down, and functions that do nothing. saveNow is
 * not among them because it needs setEtat, so it is given where the bar is drawn.
 */
const COMPTE = {
  user: { id: 'u', created_at: '' },
  dirty: false,
  saving: false,
  flash: false,
  pulled: false,
  echec: false,
  refus: false,
  nonLu: false,
  pullFromCloud: async () => false,
  cedees: '',
  oublierCedees() {},
  finie: false,
  reste: false,
  openAuth() {},
};

export default function Calques() {
  // The empty string means that no sheet is open. As one value names the sheet, the two can't be
  // open together.
  const [feuille, setFeuille] = useState('');
  // Saving moves it to 'flash', where dirty is false again. No timer moves it on, so it stays
  // there until another row is pressed.
  const [etat, setEtat] = useState<keyof typeof ETATS>('dirty');
  const fermer = () => setFeuille('');
  return (
    <View style={{ flex: 1 }}>
      <Page title="Calques">
        <Group titre="Feuilles">
          <Row titre="Courte" onPress={() => setFeuille('courte')} />
          <Row titre="Longue" sous="Avec un pied" onPress={() => setFeuille('longue')} />
        </Group>
        <Group titre="Messages">
          <Row titre="Réussi" onPress={() => toast('Copié dans le presse-papiers')} />
          <Row titre="Raté" onPress={() => toast("L'enregistrement a échoué, réessaie", 'erreur')} />
          <Row titre="Neutre" onPress={() => toast('Rien à enregistrer', 'info')} />
        </Group>
        <Group titre="Barre de sauvegarde">
          {(Object.keys(ETATS) as (keyof typeof ETATS)[]).map((nom) => (
            <Row key={nom} titre={nom} onPress={() => setEtat(nom)} />
          ))}
        </Group>
      </Page>
      <BarreSauvegarde {...COMPTE} {...ETATS[etat]} saveNow={async () => setEtat('flash')} />
      <Sheet ouvert={feuille === 'courte'} onClose={fermer} titre="Renommer la formation">
        <Field label="Nom" defaultValue="Siège du soir" />
      </Sheet>
      <Sheet
        ouvert={feuille === 'longue'}
        onClose={fermer}
        titre="Choisir un dragon"
        pied={<Button label="Valider" bloc onPress={fermer} />}
      >
        {Array.from({ length: 30 }, (_, i) => `Dragon ${i + 1}`).map((nom) => (
          <Txt key={nom} style={{ paddingVertical: 10 }}>
            {nom}
          </Txt>
        ))}
      </Sheet>
      <ToastHost />
    </View>
  );
}
