// Lets Node run the TypeScript of services/ and scripts/, which share the app's data modules: it resolves
// the alias "@/" and imports without an extension as the bundler does.
import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { fileURLToPath } from 'node:url';

const SOURCES = new URL('../src/', import.meta.url);

function asModule(found) {
  // Node would first read each file as a CommonJS module, and warn
  if (found.url.endsWith('.ts')) return { ...found, format: 'module-typescript' };
  // and would refuse an import of JSON that doesn't say so
  if (found.url.startsWith(SOURCES) && found.url.endsWith('.json'))
    return { ...found, importAttributes: { type: 'json' } };
  return found;
}

registerHooks({
  resolve(specifier, context, next) {
    const own = specifier.startsWith('@/') || /^\.\.?\//.test(specifier);
    if (!own || !context.parentURL || context.parentURL.includes('/node_modules/'))
      return asModule(next(specifier, context));
    const url = specifier.startsWith('@/')
      ? new URL(specifier.slice(2), SOURCES)
      : new URL(specifier, context.parentURL);
    for (const end of ['', '.ts', '/index.ts'])
      if (/\.[a-z]+$/.test(url.href + end) && existsSync(fileURLToPath(url.href + end)))
        return asModule(next(url.href + end, context));
    return next(specifier, context);
  },
});
