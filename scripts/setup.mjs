// What the commands share. It runs before anything is installed, so it keeps to what Node 20 has.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  cpSync,
  existsSync,
  readdirSync,
  readFileSync,
  rmSync,
  statfsSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

/** The project's own tools come first, Node 24 among them. */
export const env = {
  ...process.env,
  PATH: `${join(root, 'node_modules/.bin')}${delimiter}${process.env.PATH}`,
  EXPO_NO_TELEMETRY: '1',
};

/** Ends the command with one sentence that says what to do. */
export function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

/** Runs a command to its end and keeps what it printed. `minutes` ends one that hangs. */
export function run(command, args, { env: own = env, cwd = root, minutes = 20 } = {}) {
  return new Promise((done) => {
    const child = spawn(command, args, { env: own, cwd, stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    const hear = (piece) => {
      output += piece;
    };
    child.stdout.setEncoding('utf8').on('data', hear);
    child.stderr.setEncoding('utf8').on('data', hear);
    const clock = setTimeout(() => {
      output += `\n${command} was ended after ${minutes} minutes.`;
      child.kill();
    }, minutes * 60_000);
    const end = (ok) => {
      clearTimeout(clock);
      done({ ok, output });
    };
    child.on('error', (error) => {
      output += error.code === 'ENOENT' ? `The command "${command}" is not installed.` : error.message;
      end(false);
    });
    child.on('close', (code) => end(code === 0));
  });
}

const CAUSES = [
  [/ENOSPC|no space left/i, 'The disk is full: free some space, then try again.'],
  [/EACCES|EROFS/, 'This folder cannot be written: check its rights, then try again.'],
  [
    /ENOTFOUND|EAI_AGAIN|ETIMEDOUT|ECONNREFUSED|ECONNRESET/,
    'The packages cannot be fetched: check the connection, then try again.',
  ],
  [/The command "(\w+)" is not installed/, 'npm is missing: install Node.js with npm, then try again.'],
];

/** The sentence for a failure that a person can mend; else the end of what was printed. */
export function explain(output, otherwise) {
  const known = CAUSES.find(([sign]) => sign.test(output));
  return known ? known[1] : `${output.trim().split('\n').slice(-30).join('\n')}\n${otherwise}`;
}

/** Whether node_modules holds what the lock file asks for; npm writes its own list when it has finished. */
function installed() {
  const read = (path) => JSON.parse(readFileSync(path, 'utf8')).packages;
  if (!existsSync('node_modules/.package-lock.json')) return false;
  const present = read('node_modules/.package-lock.json');
  return Object.entries(read('package-lock.json')).every(
    ([path, { version, optional }]) =>
      path === '' || (present[path] ? present[path].version === version : optional),
  );
}

export async function install() {
  if (!installed()) {
    const { bavail, bsize } = statfsSync('.');
    // npm would go on for minutes on a full disk
    if (bavail * bsize < 2e9)
      stop('The disk is full: the packages need 2 GB. Free some space, then try again.');
    console.log('Installing the packages…');
    // npm itself runs on the machine's Node: the project's is replaced meanwhile
    const { ok, output } = await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund'], {
      env: process.env,
    });
    if (!ok) stop(explain(output, 'The packages could not be installed.'));
  }
  const { output } = await run('node', ['--version']);
  if (Number(/^v(\d+)/.exec(output)?.[1]) < 24)
    stop('Korvane runs on Node 24, which comes with the packages on x86-64 Linux only: install it here.');
}

function files(path) {
  return readdirSync(path, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
    .map((entry) => join(entry.parentPath ?? entry.path, entry.name));
}

/** Changes with anything that goes into the web build. */
function fingerprint() {
  const hash = createHash('sha1');
  const own = readdirSync('.').filter((name) =>
    /^\.env|\.config\.js$|^(app|package-lock|tsconfig)\.json$/.test(name),
  );
  // metro.config.js puts it in the place of libraries
  own.push('scripts/unused-clients.js');
  for (const path of [...own, ...['src', 'assets', 'public'].filter(existsSync).flatMap(files)].sort())
    hash.update(path).update('\0').update(readFileSync(path));
  const settings = Object.entries(env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

// Inside the build's folder, which every export empties: a build made by hand is never taken for this one
const STAMP = 'dist/web/.sources';

const OLDER = 'dist/older';
const KEPT = 7 * 24 * 3600_000;

/**
 * Keeps what a build is about to replace, for the tabs that stay open meanwhile: they go on fetching texts and
 * pictures by names that only their own build has. The first script they have already.
 */
export function keepOlder() {
  for (const folder of ['_expo', 'assets'].filter((name) => existsSync(`dist/web/${name}`)))
    cpSync(`dist/web/${folder}`, `${OLDER}/${folder}`, {
      recursive: true,
      filter: (path) => !/\/main-\w+\.js$/.test(path),
    });
  for (const path of existsSync(OLDER) ? files(OLDER) : [])
    if (statSync(path).mtimeMs < Date.now() - KEPT) rmSync(path);
}

/** Exports the app for the browser unless nothing changed since the last time. */
export async function buildWeb() {
  const now = fingerprint();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === now) return;
  console.log('Building the app…');
  keepOlder();
  const { ok, output } = await run('npm', ['run', '-s', 'web']);
  if (!ok) {
    rmSync('dist/web', { recursive: true, force: true });
    stop(explain(output, 'The app could not be built.'));
  }
  writeFileSync(STAMP, now);
}
