import { run } from './run.mjs';

const workers = process.env.WORKERS ? ['--max-workers', process.env.WORKERS] : [];

const bundle = (platforms, folder, { flags = [], env } = {}) =>
  run(
    'expo',
    ['export', ...platforms.flatMap((name) => ['-p', name]), '--output-dir', folder, ...flags, ...workers],
    env,
  );

export const buildWeb = () => bundle(['web'], 'dist/web');
export const buildWorkbench = () => bundle(['web'], 'dist/workbench', { env: { OSTREL_ENTRY: 'workbench' } });
/** As in Android's own release build, Hermes writes its debugging tables to a source map beside the bytecode. */
export const buildDevices = () => bundle(['android', 'ios'], 'dist/devices', { flags: ['--source-maps'] });
