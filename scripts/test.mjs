/*
 * Runs the checks one at a time: packages and browser, then static checks and unit tests, then the
 * builds with the inspections and browser tests that follow them. Each step is awaited, so none
 * starts while an earlier build is still running.
 */
import { buildDevices, buildPhones, buildWeb, buildWorkbench } from './lib/build.mjs';
import { run } from './lib/run.mjs';
import { claimPort, ensureChromium, ensurePackages, ignoreSettings } from './lib/setup.mjs';

ignoreSettings();
await ensurePackages();
const CHROMIUM_PATH = await ensureChromium();

await run('biome', ['check', '--error-on-warnings']);
await run('node', ['scripts/checkLayers.mjs']);
await run('tsc');
await run('node', ['scripts/checkHermes.mjs']);
await run('knip');
await run('jest');
await run('tsx', ['scripts/inspectProjects.ts']);
await buildWeb();
await buildWorkbench();
await buildDevices();
await run('tsx', ['scripts/inspectDevices.ts']);
await buildPhones();
await run('playwright', ['test'], { CHROMIUM_PATH, PORT: await claimPort(0) });
