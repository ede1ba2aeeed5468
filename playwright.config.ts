import { defineConfig } from '@playwright/test';

// Journeys call the sandbox's itineraries by their names alone.
process.env.SANDBOX_PLAIN_IDS = 'true';

export default defineConfig({
  testDir: 'tests/browser',
  globalSetup: './scripts/prepareJourneys.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // The journeys share the machine with all other tests.
  timeout: 180_000,
  expect: { timeout: 45_000 },
  use: {
    baseURL: process.env.APP_ORIGIN,
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
    viewport: { width: 400, height: 860 },
    trace: 'retain-on-failure',
  },
});
