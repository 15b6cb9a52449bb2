import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.test.ts',
  fullyParallel: true,
  workers: 4,
  reporter: 'line',
  // A busy machine takes its time, and a journey may have many steps: each of them has its own limit
  timeout: 300_000,
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  use: {
    actionTimeout: 20_000,
    viewport: { width: 412, height: 860 },
    hasTouch: true,
    locale: 'fr-FR',
    permissions: ['clipboard-read', 'clipboard-write'],
    launchOptions: {
      executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
      // The browser's own calls home
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--disable-quic',
      ],
    },
  },
});
