/*
 * Shows the pieces of a form: segmented choices, toggles, text fields, notices and badges. The
 * first segmented choice and the first toggle follow local state, while the text fields are given
 * no value to follow, only a starting text for some.
 */
import { useState } from 'react';
import { Badge, Field, Icon, Notice, Row, Segmented, Toggle } from '@/ui';
import { Page } from '../Page';

/**
 * Cut by position: slice(0, 4) gives the general tones, 'or' to 'gris', and slice(4) the three
 * rarities. A tone added before 'rare' means moving both cuts.
 */
const TONS = ['or', 'vert', 'braise', 'gris', 'rare', 'epic', 'legend'] as const;
const CHOIX = [
  { value: 1, label: 'Jour' },
  { value: 2, label: 'Semaine' },
  { value: 3, label: 'Saison' },
];

export default function Champs() {
  // Both segmented choices write it but only the first reads it. The second is fixed on 9, a value
  // that no option has; pressing its Jour stores 1, which shows in the first.
  const [choix, setChoix] = useState(2);
  const [allume, setAllume] = useState(true);
  return (
    <Page title="Champs">
      <Segmented options={CHOIX} value={choix} onChange={setChoix} />
      <Segmented options={CHOIX.slice(0, 2)} value={9} onChange={setChoix} />
      <Row
        titre="Alertes"
        sous="Quand un minuteur finit"
        droite={<Toggle label="Alertes" value={allume} onChange={setAllume} />}
      />
      <Row titre="Figé" droite={<Toggle label="Figé" value={false} onChange={() => {}} disabled />} />
      <Field label="Pseudo" placeholder="Ton nom dans le jeu" aide="Visible par ton alliance." />
      <Field label="Adresse" defaultValue="joueur@exemple" erreur="Cette adresse n'est pas complète." />
      <Field label="Recherche" placeholder="Un dragon" droite={<Icon name="recherche" size={18} />} />
      <Field label="Message" multiline numberOfLines={3} defaultValue={'Première ligne\nDeuxième ligne'} />
      {(['info', 'ok', 'erreur', 'or'] as const).map((ton) => (
        <Notice key={ton} ton={ton}>
          Tes dragons sont à jour, tu peux composer ton armée pour le siège de ce soir.
        </Notice>
      ))}
      <Row
        titre="Étiquettes"
        droite={TONS.slice(0, 4).map((ton) => <Badge key={ton} ton={ton} label={ton} />)}
      />
      <Row titre="Raretés" droite={TONS.slice(4).map((ton) => <Badge key={ton} ton={ton} label={ton} />)} />
    </Page>
  );
}
