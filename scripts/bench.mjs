// Measures the production build against its budgets and prints both. A missed budget is a figure, not a failure.
// Other arguments are Playwright's: `-g "slow line"` selects by name. `--no-build` reuses the last build.
import { buildDevices, buildWeb } from './lib/build.mjs';
import { run } from './lib/run.mjs';
import { claimPort, ensureChromium, ensurePackages, ignoreSettings } from './lib/setup.mjs';

const args = process.argv.slice(2).filter((arg) => arg !== '--no-build');

ignoreSettings();
await ensurePackages();
if (!process.argv.includes('--no-build')) {
  await buildWeb();
  await buildDevices();
}
await run('playwright', ['test', '--config', 'bench/playwright.config.ts', ...args], {
  CHROMIUM_PATH: await ensureChromium(),
  PORT: await claimPort(0),
});
