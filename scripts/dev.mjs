/*
 * Starts Expo's bundler on a free port beside the sandbox server, which is told that port and the
 * app's.
 */
import { run } from './lib/run.mjs';
import { claimAppPort, claimPort, ensurePackages } from './lib/setup.mjs';

const PORT = await claimAppPort();
const METRO_PORT = await claimPort(0);
await ensurePackages();
await Promise.all([
  run('expo', ['start', '--localhost', '--port', METRO_PORT], { BROWSER: 'none' }),
  run('tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts'], { PORT, METRO_PORT }),
]);
