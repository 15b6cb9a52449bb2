import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import type { Demande } from '../echange';
import { repondreDuSite } from './application';

test('a tab that stays open over an upgrade still finds the texts of its own build', async () => {
  const dossier = mkdtempSync(join(tmpdir(), 'korvane-'));
  const web = join(dossier, 'dist/web');
  const exporter = (texte: string) => {
    const fichier = `/_expo/static/js/web/en-${texte.repeat(32)}.js`;
    mkdirSync(dirname(web + fichier), { recursive: true });
    writeFileSync(web + fichier, texte);
    return fichier;
  };
  const garder = `import('${join(__dirname, '../../scripts/setup.mjs')}').then((m) => (process.chdir('${dossier}'), m.keepOlder()))`;
  try {
    const builds = ['a', 'b', 'c'].map((texte) => {
      const fichier = exporter(texte);
      execFileSync(process.execPath, ['-e', garder]);
      rmSync(web, { recursive: true });
      return fichier;
    });
    for (const fichier of [...builds, exporter('d')]) {
      const demande = { url: new URL(`http://localhost${fichier}`), entetes: {} } as Demande;
      expect(await repondreDuSite(demande, web, true)).toMatchObject({ statut: 200 });
    }
  } finally {
    rmSync(dossier, { recursive: true });
  }
});
