// What app.json can't say: it depends on a setting. Android gives a push token only to an app built with this file.
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, googleServicesFile: process.env.GOOGLE_SERVICES_JSON || undefined },
});
