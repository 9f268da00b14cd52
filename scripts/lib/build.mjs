import { mkdirSync } from 'node:fs';
import { ROOT, run } from './run.mjs';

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

/** For the phone walks: development bundles, which are plain JavaScript and say what React and React Native dislike. */
export async function buildPhones() {
  mkdirSync(`${ROOT}/dist/phone`, { recursive: true });
  const flags = ['--dev', 'true', '--minify', 'false', '--entry-file', 'src/main.ts', ...workers];
  for (const name of ['android', 'ios'])
    await run('expo', [
      'export:embed',
      '--platform',
      name,
      '--bundle-output',
      `dist/phone/${name}.js`,
      ...flags,
    ]);
  await run('tsx', ['scripts/linkPhones.ts']);
}
