// `npm test`: installs what is missing, then runs every check. The last line counts them all.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const env = {
  ...process.env,
  CI: '1',
  PATH: `${join(process.cwd(), 'node_modules/.bin')}${delimiter}${process.env.PATH}`,
};
const run = (command, ...args) => {
  const { stdout, status } = spawnSync(command, args, {
    env,
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  process.stdout.write(stdout ?? '');
  return { ok: status === 0, stdout: stdout ?? '' };
};

if (!existsSync('node_modules/.bin/expo') && !run('npm', 'ci', '--no-audit', '--no-fund').ok) {
  console.log('The packages could not be installed.\n0 passed, 1 failed');
  process.exit(1);
}

let passed = 0;
let failed = 0;
for (const step of [
  ['biome', 'check', '.'],
  ['npm', 'run', '-s', 'types'],
  ['npm', 'run', '-s', 'web'],
]) {
  if (run(...step).ok) passed++;
  else failed++;
}
const tests = JSON.parse(run('jest', '--json', '--passWithNoTests').stdout || '{"numFailedTests":1}');
passed += tests.numPassedTests ?? 0;
failed += tests.numFailedTests + (tests.numRuntimeErrorTestSuites ?? 0);

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
