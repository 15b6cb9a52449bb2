import { existsSync } from 'node:fs';
import { env, run } from './setup.mjs';

const find = async () =>
  (
    await run('sh', ['-c', 'command -v chromium || command -v chromium-browser || command -v google-chrome'])
  ).output.trim();

/** The browser that CHROMIUM names, else the machine's, else Debian's package; nothing when there is none. */
export async function chromium() {
  const named = process.env.CHROMIUM;
  if (named) {
    if (existsSync(named)) return named;
    console.error(`CHROMIUM names a file that does not exist: ${named}`);
    return;
  }
  const present = await find();
  if (present) return present;

  console.log('Installing Chromium…');
  const apt = (...args) =>
    run(...(process.getuid() === 0 ? ['apt-get', args] : ['sudo', ['-n', 'apt-get', ...args]]), {
      env: { ...env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  await apt('update');
  // Without the two fonts, emoji and Japanese are boxes, and the journeys would measure those
  await apt(
    'install',
    '-y',
    '--no-install-recommends',
    'chromium',
    'fonts-noto-color-emoji',
    'fonts-noto-cjk',
  );
  const fresh = await find();
  if (fresh) return fresh;
  console.error('Chromium is missing: install it, or name one with CHROMIUM=/path/to/chromium.');
}
