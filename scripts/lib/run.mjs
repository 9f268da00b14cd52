/*
 * Runs the scripts' programs from the project's root and turns any failure into the end of the
 * whole command. Callers therefore need no error handling: the promise of `run` resolves on
 * success and never rejects.
 */
import { spawn } from 'node:child_process';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '../..');

/** Ends the command with a one-line reason. */
export function fail(message) {
  console.error(message);
  process.exit(1);
}

/** Runs a program with the project's tools on its PATH; a failure ends the command. */
export function run(program, args = [], env = {}) {
  const child = spawn(program, args, {
    cwd: ROOT,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: {
      ...process.env,
      PATH: [path.join(ROOT, 'node_modules/.bin'), process.env.PATH].join(path.delimiter),
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...env,
    },
  });
  // When one program fails and ends this process, those still running beside it are stopped too.
  const stop = () => child.kill();
  process.once('exit', stop);
  return new Promise((resolve) => {
    child.on('error', (error) => fail(`${program} could not start: ${error.message}`));
    // A program ended by a signal has the code null, which counts as failure.
    child.on('exit', (code) => {
      process.off('exit', stop);
      if (code === 0) resolve();
      else fail(`${[program, ...args].join(' ')} failed.`);
    });
  });
}

// By default a signal would end Node without its `exit` event, and the children would not be
// stopped.
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(1));
