import { globSync, readFileSync } from 'node:fs';

// Hermes lacks these or had none until lately. Browsers and Node have them, so only a phone would crash.
const ABSENTS = [
  /\b(?:Object|Map)\.groupBy\b/,
  /\b(?:Array\.fromAsync|Promise\.try|RegExp\.escape)\b/,
  /\bIntl\.(?:DisplayNames|DurationFormat|Segmenter)\b/,
  /\.toSorted\(/,
  // of sets, and of what iterates without being a list
  /\.(?:union|intersection|difference|symmetricDifference|isSubsetOf|isSupersetOf|isDisjointFrom)\(/,
  /\.(?:values|keys|entries)\(\)\s*\.(?!next\b)\w+\(/,
  /\.matchAll\([^()]*\)\s*\.\w+\(/,
];

test("the app calls nothing that the phone's engine may lack", () => {
  const fichiers = globSync('src/**/*.{ts,tsx}').filter(
    (nom) => !/\.(?:test|jest|phone|web)\.tsx?$/.test(nom),
  );
  expect(fichiers.length).toBeGreaterThan(100);
  const fautes = fichiers.flatMap((nom) => {
    const code = readFileSync(nom, 'utf8');
    return ABSENTS.flatMap((absent) => absent.exec(code)?.[0] ?? []).map((appel) => `${nom}: ${appel}`);
  });
  expect(fautes).toEqual([]);
});
