// Generates the Android and iOS projects outside the work tree, and fails on what would stop a build or leave an SDK dead.
import { rmSync } from 'node:fs';
import { generate, type Project } from './projects/generate';
import { APP_NEEDS, EVERY_VENDOR, VENDOR_NEEDS } from './projects/needs';
import { missingPods, replaceableMends } from './projects/pods';

/** What is linked without any setting. A new native package belongs here or in native/vendors.js. */
const ALWAYS_LINKED = [
  '@react-native-async-storage/async-storage',
  '@react-native-community/netinfo',
  'expo',
  'lottie-react-native',
  'react-native-gesture-handler',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'react-native-webview',
  'react-native-worklets',
];
/**
 * Expected on iOS even without settings; on Android it counts as a fault then.
 */
const APPLE_MAP = 'react-native-maps';

const PLATFORMS = ['android', 'ios'] as const;

/** What the app and its web pages use of an iPhone. The system ends an app that has no text to ask with. */
const ASKED_FOR = ['Camera', 'FaceID', 'LocationWhenInUse', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd'];
/**
 * Each file must hold every key, so a text that lacks its Polish version is a fault too.
 */
const QUESTIONS = ['ios/Ostrel/Info.plist', 'ios/Ostrel/Supporting/pl.lproj/InfoPlist.strings'];

/**
 * A file that does not exist reads as empty and so yields one fault for each name in `ASKED_FOR`.
 */
function* missingQuestions({ read }: Project) {
  for (const file of QUESTIONS) {
    const text = read(file);
    for (const name of ASKED_FOR)
      if (!text.includes(`NS${name}UsageDescription`)) yield `${file} does not ask for ${name}`;
  }
}

function* faultsWithAnyVendors(project: Project) {
  for (const { what, isMet } of APP_NEEDS) if (!isMet(project)) yield `the app lacks ${what}`;
  yield* missingPods(project);
  yield* replaceableMends(project);
}

/**
 * Compares the linked packages in both directions, so one that is new and one that has gone are
 * both reported.
 */
function* faultsWithNoSettings(project: Project) {
  for (const platform of PLATFORMS) {
    const expected = platform === 'ios' ? [...ALWAYS_LINKED, APPLE_MAP] : ALWAYS_LINKED;
    const linked = Object.keys(project.linked[platform]);
    for (const name of linked) if (!expected.includes(name)) yield `${platform} links ${name}`;
    for (const name of expected) if (!linked.includes(name)) yield `${platform} does not link ${name}`;
  }
  for (const [name, needs] of Object.entries(VENDOR_NEEDS)) {
    // The test is turned round here: a need that is met is the fault, since a vendor's key or
    // plugin then stays in the project without its setting.
    for (const { what, isMet } of needs) if (isMet(project)) yield `${name} is off, yet has ${what}`;
  }
  if (project.read('ios/Ostrel/Ostrel.entitlements').includes('associated-domains')) {
    yield 'an associated domain makes a simulator build ask for a signing certificate';
  }
  yield* faultsWithAnyVendors(project);
  yield* missingQuestions(project);
}

/**
 * Looks only for packages that are missing; one too many is caught by the run with no settings.
 */
function* faultsWithEveryVendor(project: Project) {
  for (const platform of PLATFORMS) {
    const linked = Object.keys(project.linked[platform]);
    for (const name of Object.keys(VENDOR_NEEDS)) {
      if (!linked.includes(name)) yield `${platform} does not link ${name}`;
    }
  }
  for (const [name, needs] of Object.entries(VENDOR_NEEDS)) {
    for (const { what, isMet } of needs) if (!isMet(project)) yield `${name} lacks ${what}`;
  }
  yield* faultsWithAnyVendors(project);
}

/**
 * The faults are spread into an array before the folder goes, because the generators read its
 * files only as they are drained. With any fault the folder stays, and its path is added as the
 * last line.
 */
async function inspect(title: string, settings: object, faultsOf: (project: Project) => Iterable<string>) {
  const project = await generate(settings);
  const faults = [...faultsOf(project)].map((fault) => `${title}: ${fault}`);
  if (faults.length > 0) return [...faults, `${title}: the projects are kept in ${project.root}`];
  rmSync(project.root, { recursive: true });
  return [];
}

/**
 * Blanks one setting of the full set and expects generation to fail. Success becomes an empty text
 * and a rejection becomes its message, so a failure for some other reason is reported as well,
 * with that message.
 */
async function inspectRefusal(setting: keyof typeof EVERY_VENDOR) {
  const outcome = await generate({ ...EVERY_VENDOR, [setting]: '' }).then(() => '', String);
  return outcome.includes(`${setting} must be set`) ? [] : [`Without ${setting}: no refusal. ${outcome}`];
}

async function main() {
  // These can run side by side because each call of `generate` works in a temporary folder of its
  // own.
  const inspections = await Promise.all([
    inspect('With no settings', {}, faultsWithNoSettings),
    inspect('With every vendor', EVERY_VENDOR, faultsWithEveryVendor),
    inspectRefusal('CODEPUSH_PUBLIC_KEY'),
    inspectRefusal('GOOGLE_SERVICES_PLIST'),
  ]);
  const faults = inspections.flat();
  console.log(
    faults.join('\n') || 'The native projects link only the vendors that are set, each with what it needs.',
  );
  process.exitCode = faults.length > 0 ? 1 : 0;
}

void main();
