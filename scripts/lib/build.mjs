import { run } from './run.mjs';

const workers = process.env.WORKERS ? ['--max-workers', process.env.WORKERS] : [];

const bundle = (platforms, folder, env) =>
  run(
    'expo',
    ['export', ...platforms.flatMap((name) => ['-p', name]), '--output-dir', folder, ...workers],
    env,
  );

export const buildWeb = () => bundle(['web'], 'dist/web');
export const buildWorkbench = () => bundle(['web'], 'dist/workbench', { OSTREL_ENTRY: 'workbench' });
export const buildDevices = () => bundle(['android', 'ios'], 'dist/devices');
