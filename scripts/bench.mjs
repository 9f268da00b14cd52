// Measures the production build against its budgets and prints both. A missed budget is a figure, not a failure.
import { buildDevices, buildWeb } from './lib/build.mjs';
import { run } from './lib/run.mjs';
import { claimPort, ensureChromium, ensurePackages } from './lib/setup.mjs';

await ensurePackages();
if (!process.argv.includes('--no-build')) {
  await buildWeb();
  await buildDevices();
}
await run('playwright', ['test', '--config', 'bench/playwright.config.ts'], {
  CHROMIUM_PATH: await ensureChromium(),
  PORT: await claimPort(0),
});
