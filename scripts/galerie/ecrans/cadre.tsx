/*
 * Tries the page frame under different props: a button picks an entry of FORMES, which is spread
 * onto Page while the content stays the same. The key changes with the form, so React mounts a
 * fresh page each time and no inner state passes from one form to the next.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, Card, Press, Section, Txt } from '@/ui';
import { Page } from '../Page';

/**
 * Each key is at once a button's label, the value of forme and part of the subtitle, so a new
 * entry needs no other change.
 */
const FORMES = {
  héros: {
    entete: (
      <View style={{ height: 220, justifyContent: 'flex-end', padding: 16, backgroundColor: '#7A5A1C' }}>
        <Txt c="blanc">Une image sur toute la largeur</Txt>
      </View>
    ),
  },
  'sans marge': { marge: 0 },
  fixe: { defile: false },
  fermer: { fermer: true, retour: true },
  'sans retour': { retour: false },
};

export default function Cadre() {
  const [forme, setForme] = useState<keyof typeof FORMES>('héros');
  // The inner button's handler is empty, so a count that rises when it is pressed means the press
  // also reached the card. Held above the keyed Page, the count survives a change of form.
  const [appuis, setAppuis] = useState(0);
  return (
    <Page
      key={forme}
      eyebrow="Screen"
      title="Un titre assez long pour passer à la ligne"
      sous={`Forme : ${forme}`}
      {...FORMES[forme]}
    >
      {(Object.keys(FORMES) as (keyof typeof FORMES)[]).map((nom) => (
        <Button key={nom} label={nom} variante="contour" bloc onPress={() => setForme(nom)} />
      ))}
      <Section titre="Un appui dans un autre">
        <Press conteneur onPress={() => setAppuis(appuis + 1)}>
          <Card style={{ gap: 12 }}>
            <Txt>{`${appuis} appuis sur la carte`}</Txt>
            <Button label="Ne compte pas" taille="s" onPress={() => {}} />
          </Card>
        </Press>
      </Section>
      {Array.from({ length: 20 }, (_, i) => `Ligne ${i + 1}`).map((ligne) => (
        <Txt key={ligne}>{ligne}</Txt>
      ))}
    </Page>
  );
}
