import { demarrer } from './serveur';

const { PORT = '4310', KORVANE_DONNEES = 'services/donnees', KORVANE_TEST } = process.env;
const test = KORVANE_TEST === '1';

try {
  const { url, arreter } = await demarrer({
    port: Number(PORT),
    dossier: test ? undefined : KORVANE_DONNEES,
    test,
  });
  console.log(`Korvane is at ${url}`);
  for (const signal of ['SIGINT', 'SIGTERM'])
    process.once(signal, () => arreter().then(() => process.exit()));
} catch (erreur) {
  console.error(phrase(erreur));
  process.exit(1);
}

function phrase(erreur: unknown) {
  const { code, message } = erreur as NodeJS.ErrnoException;
  if (code === 'EADDRINUSE')
    return `Port ${PORT} is in use. Stop what runs there, or name another: PORT=4311`;
  if (code === 'ENOSPC' || /no space left/i.test(message))
    return 'The disk is full. Free some space, then start again.';
  return `The services could not start: ${message}`;
}
