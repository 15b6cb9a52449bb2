import { spawn } from 'node:child_process';
import { env } from './setup.mjs';

/** Starts a program that ends with this one, and this one with it. */
export function accompany(command, args, options) {
  const child = spawn(command, args, { stdio: 'inherit', env, ...options });
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill());
  process.on('exit', () => child.kill());
  child.on('exit', (code) => process.exit(code ?? 0));
}

/** The local services; they say where they are, or why they can't start. */
export function startServices() {
  accompany('node', ['--import', './scripts/resolve.mjs', 'services/main.ts'], {
    // A group of their own: Ctrl-C reaches them once, through this program, and they close their files
    detached: true,
  });
}
