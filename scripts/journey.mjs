// Runs the journeys that the arguments select. `--no-build` reuses the last build.
import { buildPhones, buildWeb, buildWorkbench } from './lib/build.mjs';
import { run } from './lib/run.mjs';
import { claimPort, ensureChromium, ignoreSettings } from './lib/setup.mjs';

const args = process.argv.slice(2).filter((arg) => arg !== '--no-build');
/**
 * Only paths choose what is built; Playwright still gets every argument in `args`.
 */
const files = args.filter((arg) => arg.startsWith('e2e/'));

function buildFor(file) {
  if (file.startsWith('e2e/phone')) return buildPhones;
  return file.startsWith('e2e/workbench') ? buildWorkbench : buildWeb;
}

// Must come before the builds, whose programs inherit this process's environment.
ignoreSettings();
if (!process.argv.includes('--no-build')) {
  // Without a path all three are built. The Set makes two web journeys share one build.
  const builds = files.length > 0 ? files.map(buildFor) : [buildWeb, buildWorkbench, buildPhones];
  for (const build of new Set(builds)) await build();
}
await run('playwright', ['test', ...args], {
  CHROMIUM_PATH: await ensureChromium(),
  PORT: await claimPort(0),
});
