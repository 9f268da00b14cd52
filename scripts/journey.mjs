// Runs the journeys that the arguments select. `--no-build` reuses the last build.
import { buildWeb, buildWorkbench } from './lib/build.mjs';
import { run } from './lib/run.mjs';
import { claimPort, ensureChromium } from './lib/setup.mjs';

const args = process.argv.slice(2).filter((arg) => arg !== '--no-build');
const files = args.filter((arg) => arg.startsWith('e2e/'));
const isWorkbench = (file) => file.startsWith('e2e/workbench');

if (!process.argv.includes('--no-build')) {
  if (files.length === 0 || !files.every(isWorkbench)) await buildWeb();
  if (files.length === 0 || files.some(isWorkbench)) await buildWorkbench();
}
await run('playwright', ['test', ...args], {
  CHROMIUM_PATH: await ensureChromium(),
  PORT: await claimPort(0),
});
