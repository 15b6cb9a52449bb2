/*
 * Shows grouped rows in their variants, then cards and glass surfaces, on a page with a footer
 * that can be refreshed. The refresh is the one thing that changes state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, Card, Glass, Group, Row, Toggle, Trait, Txt } from '@/ui';
import { Page } from '../Page';

/**
 * Gives a row an onPress without any effect, to compare with rows that have none, such as 'Une
 * valeur longue'. The toggle takes it too and its value is fixed, so it stays on.
 */
const rien = () => {};

/**
 * The null among the rows of the first group is what a condition that fails would leave there, so
 * the page shows how Group treats an empty child.
 */
export default function Listes() {
  const [rafraichit, setRafraichit] = useState(false);
  return (
    <Page
      title="Listes"
      sous="Groupes, rangées et surfaces."
      refreshing={rafraichit}
      onRefresh={() => {
        setRafraichit(true);
        // Nothing is loaded: a timer stands for the wait and lowers the flag after 1.5 seconds.
        // Without it, refreshing would stay true after the first pull.
        setTimeout(() => setRafraichit(false), 1500);
      }}
      pied={<Button label="Un pied de page" bloc />}
    >
      <Group titre="Compte" pied="Tes réglages te suivent d'un appareil à l'autre.">
        <Row icone="moi" titre="Profil" sous="Serveur 112, le Nord" onPress={rien} />
        <Row icone="langue" titre="Langue" valeur="Français" onPress={rien} />
        {null}
        <Row icone="cloche" titre="Alertes" droite={<Toggle label="Alertes" value onChange={rien} />} />
        <Row
          icone="etoile"
          teinte="#3B6FD4"
          titre="Une valeur longue"
          valeur="Une valeur vraiment très longue"
        />
        <Row icone="sortie" titre="Se déconnecter" danger onPress={rien} chevron={false} />
        <Row icone="cadenas" titre="Pas encore" disabled onPress={rien} />
      </Group>
      <Group>
        <Row titre="Sans icône" chevron />
      </Group>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <Card style={{ flex: 1 }}>
          <Txt v="num">1 284</Txt>
          <Txt v="caption">puissance</Txt>
        </Card>
        <Card or style={{ flex: 1 }}>
          <Txt v="num">46</Txt>
          <Txt v="caption">dragons</Txt>
        </Card>
      </View>
      <Card plat>
        <Txt>Plate</Txt>
        <Trait style={{ marginVertical: 12 }} />
        <Txt c="dim">Sans ombre portée.</Txt>
      </Card>
      <Glass style={{ padding: 16 }}>
        <Txt>Verre</Txt>
      </Glass>
      <Glass modal style={{ padding: 16 }}>
        <Txt>Verre d'une fenêtre</Txt>
      </Glass>
    </Page>
  );
}
