/*
 * Puts the tabs, faction pickers, checkboxes, boxed messages and window of the alliance pages on
 * one screen, with sample texts. Four local states make them react to a press, and nothing is
 * fetched or saved.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Txt } from '@/ui';
import { Fenetre } from '@/ui/calques/Fenetre';
import { Encart } from '@/ui/Encart';
import { Etiquette } from '@/ui/Etiquette';
import { Erreur } from '@/ui/etats/Erreur';
import { LienOr } from '@/ui/LienOr';
import { Point } from '@/ui/Point';
import { Case } from '@/ui/saisie/Case';
import { ChoixFaction } from '@/ui/saisie/ChoixFaction';
import { Onglets } from '@/ui/saisie/OngletsEmoji';
import { Page } from '../Page';

const VUES = [
  { value: 'plan', emoji: '🗺️', label: 'Plan' },
  { value: 'roles', emoji: '⚔️', label: 'Rôles' },
  { value: 'membres', emoji: '👥', label: 'Membres' },
];

export default function Alliances() {
  // Moves the active tab only: no content on the page depends on it.
  const [vue, setVue] = useState('plan');
  // Read by the first picker alone. The small one is held on north but calls the same setter, so a
  // choice made there shows in the first picker and not in itself.
  const [faction, setFaction] = useState('vale');
  // One boolean drives both boxes as opposites: Dorne shows !chefs and stores !dorne, so ticking
  // Dorne sets chefs to false and unticks Chefs. The two can't be ticked, or empty, together.
  const [chefs, setChefs] = useState(true);
  // null means no window. 'courte' prints the sentence once and 'longue' forty times, to show how
  // the window holds a long body.
  const [fenetre, setFenetre] = useState<'courte' | 'longue' | null>(null);
  return (
    <Page title="Alliances, plans, serveurs">
      <Onglets options={VUES} actif={vue} onChange={setVue} />
      <Etiquette>Ta faction</Etiquette>
      <ChoixFaction regne={3} value={faction} onChange={setFaction} />
      <ChoixFaction regne={1} value="north" onChange={setFaction} petit />
      <ChoixFaction regne={2} value="north" onChange={setFaction} disabled />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Case label="Chefs" value={chefs} onChange={setChefs} />
        <Case
          label="Dorne"
          value={!chefs}
          onChange={(dorne) => setChefs(!dorne)}
          couleur="#D453C9"
          avant={<Point couleur="#D453C9" cerne />}
        />
      </View>
      <Encart>Ton plan est visible par toute l’alliance dès que tu le partages.</Encart>
      <Encart>
        <Erreur>Le serveur n’a pas répondu.</Erreur>
        <LienOr label="Ouvrir la fenêtre" onPress={() => setFenetre('courte')} />
        <LienOr label="Ouvrir une longue fenêtre" onPress={() => setFenetre('longue')} />
      </Encart>
      {fenetre && (
        <Fenetre onClose={() => setFenetre(null)}>
          <View style={{ gap: 14 }}>
            <Txt v="h2">Quitter ce plan ?</Txt>
            <Txt c="dim">
              {'Tes changements restent sur cet appareil. '.repeat(fenetre === 'longue' ? 40 : 1)}
            </Txt>
            <LienOr label="Rester" onPress={() => setFenetre(null)} />
          </View>
        </Fenetre>
      )}
    </Page>
  );
}
