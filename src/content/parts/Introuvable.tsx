import { Card, Screen, Txt } from '@/ui';

/** In place of a page whose address names no text. */
export const Introuvable = ({ titre, texte }: { titre: string; texte: string }) => (
  <Screen title={titre} retour>
    <Card>
      <Txt c="dim">{texte}</Txt>
    </Card>
  </Screen>
);
