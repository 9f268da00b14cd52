import { defineConfig } from '@playwright/test';
import type { WalkOptions } from './e2e/phone/walk';

/**
 * Tests and the health check share this address, so PORT moves both. Unset, it gives port 4300.
 */
const baseURL = `http://127.0.0.1:${process.env.PORT ?? 4300}`;

/** A walk waits in the phone's own time. The limit is for one that hangs, and no busy machine should reach it. */
const walks = { testMatch: '**/*.walk.ts', timeout: 600_000 };

export default defineConfig<WalkOptions>({
  testDir: 'e2e',
  projects: [
    { name: 'browser', testMatch: '**/*.journey.ts' },
    { name: 'android', ...walks, use: { platform: 'android' } },
    { name: 'ios', ...walks, grepInvert: /@android/, use: { platform: 'ios' } },
  ],
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: Number(process.env.WORKERS ?? 4),
  reporter: 'list',
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    baseURL,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-PL',
    timezoneId: 'Europe/Warsaw',
    actionTimeout: 20_000,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH || undefined,
      args: ['--disable-quic', '--disable-background-networking', '--disable-component-update'],
    },
  },
  webServer: { command: 'npm run --silent sandbox', url: `${baseURL}/__control/health` },
});
