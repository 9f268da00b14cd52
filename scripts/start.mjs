/*
 * Claims the port before building, then passes it to the sandbox that runs last.
 */
import { buildWeb } from './lib/build.mjs';
import { run } from './lib/run.mjs';
import { claimAppPort, ensurePackages } from './lib/setup.mjs';

const PORT = await claimAppPort();
await ensurePackages();
await buildWeb();
await run('tsx', ['sandbox/main.ts'], { PORT });
