// Route table handed to the router. `require.context` is expanded by the bundler, so its arguments are literals.
export const ctx = require.context(
  './screens',
  true,
  /^(?:\.\/)(?!(?:.*\+api|\+html|\+middleware)\.[tj]sx?$).*\.[tj]sx?$/,
  'sync',
);
