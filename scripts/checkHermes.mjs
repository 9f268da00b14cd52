// Fails when src/ uses what Node and Chromium have and a phone's engine lacks. No other test would notice.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fail, ROOT, run } from './lib/run.mjs';

/** What the types of ES2022 let through. */
const LACKING = {
  'the regex flag v': /\bRegExp\([^;]*?,\s*['"][dgimsy]*v[dgimsy]*['"],?\s*\)/,
  'a newer class of Intl':
    /\bIntl\.(DisplayNames|ListFormat|Locale|PluralRules|RelativeTimeFormat|Segmenter)\(/,
};

const isBrowserAdapter = (file) => existsSync(path.join(ROOT, 'src', file.replace(/\.tsx?$/, '.native$&')));

const faults = readdirSync(path.join(ROOT, 'src'), { recursive: true })
  .filter((file) => /(?<!\.test|\.fake)\.tsx?$/.test(file) && !isBrowserAdapter(file))
  .flatMap((file) => {
    const source = readFileSync(path.join(ROOT, 'src', file), 'utf8');
    const used = Object.keys(LACKING).filter((name) => LACKING[name].test(source));
    return used.map((name) => `src/${file} uses what Hermes lacks: ${name}.`);
  });
if (faults.length > 0) fail(faults.join('\n'));

console.log('Checking src/ against the library of Hermes: what is missing below would crash on a phone.');
await run('tsc', ['--project', 'scripts/hermes']);
