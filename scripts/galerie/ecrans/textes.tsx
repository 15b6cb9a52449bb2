/*
 * Prints a sample line in each text variant, then one in each colour, with its name in the line.
 */
import { Card, Txt } from '@/ui';
import { Page } from '../Page';

const VARIANTES = [
  'display',
  'serif',
  'h1',
  'h2',
  'h3',
  'body',
  'bodyB',
  'small',
  'smallB',
  'caption',
  'eyebrow',
  'label',
  'num',
] as const;
/**
 * The page's subtitle gives the length of both lists in words, so a name added to either means
 * editing it too.
 */
const TEINTES = [
  'ink',
  'dim',
  'faint',
  'gold',
  'ember',
  'pos',
  'neg',
  'surOr',
  'blanc',
  'eyebrow',
  'pill',
] as const;

export default function Textes() {
  return (
    <Page title="Textes" eyebrow="Txt" sous="Treize variantes et onze teintes.">
      <Card style={{ gap: 10 }}>
        {VARIANTES.map((v) => (
          <Txt key={v} v={v}>{`${v} 1 234 dragons`}</Txt>
        ))}
      </Card>
      <Card style={{ gap: 6 }}>
        {TEINTES.map((c) => (
          <Txt key={c} c={c}>{`${c} : la fosse est prête`}</Txt>
        ))}
      </Card>
    </Page>
  );
}
