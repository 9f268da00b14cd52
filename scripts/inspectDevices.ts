// Fails when the built Android or iOS bundle holds anything that belongs to the browser, the tests or the sandbox.
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import sandboxKeys from '@/config/sandboxKeys.json';

const BUNDLES = 'dist/devices/_expo/static/js';

const hasDeviceAdapter = (file: string) =>
  /\.tsx?$/.test(file) && existsSync(`.${file.replace(/\.tsx?$/, '.native$&')}`);

const FORBIDDEN_MODULES: Record<string, (file: string) => boolean> = {
  'a browser adapter': hasDeviceAdapter,
  'browser code': (file) => /^\/src\/platform\/(browser\/|.*\/simulated\.)/.test(file),
  'a browser library': (file) => /\/node_modules\/(react-dom|react-native-web|lottie-web)\//.test(file),
  'the test handle': (file) => file === '/src/platform/host/testHandle.ts',
  'a fake or a test': (file) => /^\/(test|e2e|bench)\/|^\/src\/.*\.(fake|test)\.tsx?$/.test(file),
  'sandbox code': (file) => file.startsWith('/sandbox/'),
};

/** A plain word or number, such as a user name or a merchant id, occurs in any bundle. */
const isDistinctive = (value: string) => !/^([a-z]+|\d+)$/.test(value);

const SECRETS = new Set([
  ...Object.values(sandboxKeys).filter(isDistinctive),
  ...Object.values(sampleAccounts).map(({ password }) => password),
]);

function* faultsOf(platform: string) {
  const name = readdirSync(`${BUNDLES}/${platform}`).find((file) => file.endsWith('.hbc'));
  const bundle = `${BUNDLES}/${platform}/${name}`;
  const bytecode = readFileSync(bundle);
  const { sources }: { sources: string[] } = JSON.parse(readFileSync(`${bundle}.map`, 'utf8'));
  const files = sources.map((source) => source.replaceAll('\\', '/'));

  // Were either format to change, the searches below would find nothing and pass.
  if (!files.includes('/src/main.ts')) yield 'has a source map that does not name /src/main.ts';
  if (!bytecode.includes('X-Api-Key')) yield 'has texts that cannot be searched';

  for (const [kind, isForbidden] of Object.entries(FORBIDDEN_MODULES)) {
    for (const file of files.filter(isForbidden)) yield `holds ${kind}: ${file}`;
  }
  // Hermes stores a text as ASCII, or as UTF-16 when it has any other character.
  for (const secret of SECRETS) {
    if (bytecode.includes(secret) || bytecode.includes(secret, 'utf16le')) {
      yield `holds a key or password of the sandbox: ${secret}`;
    }
  }
}

const faults = ['android', 'ios'].flatMap((platform) =>
  [...faultsOf(platform)].map((fault) => `The ${platform} bundle ${fault}`),
);
console.log(faults.join('\n') || 'The device bundles hold nothing of the browser, the tests or the sandbox.');
process.exitCode = faults.length > 0 ? 1 : 0;
