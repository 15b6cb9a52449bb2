import type { ComponentProps } from 'react';
import { Card, EnAttente } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';

/** Stands for a card whose first read has failed, and offers another. */
export function CarteNonLue({ titre, de }: { titre: string; de: ComponentProps<typeof EnAttente>['de'] }) {
  return (
    <Card>
      <Etiquette>{titre}</Etiquette>
      <EnAttente de={de} />
    </Card>
  );
}
