import { defineConfig } from '@playwright/test';
import journeys from '../playwright.config';

/** One measurement at a time, so that none slows another. */
export default defineConfig({
  ...journeys,
  testDir: '.',
  projects: [{ testMatch: '*.bench.ts' }],
  workers: 1,
  timeout: 600_000,
  reporter: 'dot',
});
