// Refuses an import that goes up the layers, or from one area of screens into another.
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fail, ROOT } from './lib/run.mjs';

/** The folders of src/. Each may import only from itself and from those after it. */
const LAYERS = [
  'shell',
  'dev',
  'mockup',
  'screens',
  'payments',
  'push',
  'links',
  'components',
  'ui',
  'navigation',
  'store',
  'api',
  'styles',
  'runtime',
  'i18n',
  'config',
  'platform',
  'utils',
];

// Biome refuses `../`, so every import that leaves a folder starts with `@/`.
const IMPORT = /'@\/([^']+)'/g;

function objection(importer, imported) {
  const [layer, area] = importer.split('/');
  const [otherLayer, otherArea] = imported.split('/');
  if (!LAYERS.includes(layer)) return `${layer} has no place among the layers`;
  if (LAYERS.indexOf(otherLayer) < LAYERS.indexOf(layer)) return `${otherLayer} is not below ${layer}`;
  if (layer === 'screens' && otherLayer === layer && otherArea !== area) return 'open a route instead';
}

const source = path.join(ROOT, 'src');
const faults = readdirSync(source, { recursive: true })
  .map((file) => file.replaceAll(path.sep, '/'))
  .filter((file) => /\/.*\.tsx?$/.test(file))
  .flatMap((file) =>
    [...readFileSync(path.join(source, file), 'utf8').matchAll(IMPORT)].flatMap(([, imported]) => {
      const reason = objection(file, imported);
      return reason ? [`src/${file} imports @/${imported}: ${reason}.`] : [];
    }),
  );

if (faults.length > 0) fail(faults.join('\n'));
