/*
 * Runs one sample guide through MarkdownLite, whole and then shortened in its dense form, and
 * tries Riche and Puces on their own.
 */
import { Card, Txt } from '@/ui';
import { MarkdownLite } from '@/ui/texte/MarkdownLite';
import { Puces, Riche } from '@/ui/texte/Riche';
import { Page } from '../Page';

/**
 * Packs the cases to look at into one text: marks within a line, three heading levels, a long
 * bullet, an item written '10)' after '2.', an empty table cell, tables of three and five columns,
 * and indented code. Backticks are escaped because the text is itself a template literal.
 */
const GUIDE = `# Le siège, pas à pas
Un siège se gagne **avant** le premier coup : *prépare* tes dragons, lis [le guide des habitudes](/guide) et garde \`12\` unités.
Écris « siège ! » dans le canal.
## Ce qu’il te faut
- Un dragon **légendaire** de niveau 40 au moins, avec ses cinq habitudes montées avant la fin de la saison
- Trois compagnies

1. Ouvre la carte
2. Choisis ton camp : [Dorne](/factions) ou le Val
10) Attends le signal

| Dragon | Rôle | Troupes |
|---|---|---|
| Le plus lent | Siège | 12 000 |
| Le plus rapide | **Appui** ||

| Dragon | Rôle | Troupes | Vitesse | Notes |
|---|---|---|---|---|
| Le plus lent | Siège | 12 000 | 40 | Lent mais très solide |

\`\`\`
/siege lancer
  --camp dorne
\`\`\`
### Et ensuite ?
Repose-toi.`;

/**
 * The dense card cuts GUIDE by characters, not by blocks, so an edit within its first 420 moves
 * the place where that card ends.
 */
export default function Lecture() {
  return (
    <Page title="Lecture" eyebrow="MarkdownLite, Puces, Riche">
      <MarkdownLite text={GUIDE} />
      <Card>
        <MarkdownLite dense text={GUIDE.slice(0, 420)} />
      </Card>
      <Txt>
        <Riche grasHerite email texte="Une question ? **Écris-nous** à {email}." />
      </Txt>
      <Puces items={['Une puce seule, avec *son* texte']} riche={{ grasHerite: true }} />
    </Page>
  );
}
