import { execFile } from 'node:child_process';
import fs from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';

type Linked = Record<string, { platforms: { ios?: { podspecPath: string } } }>;

type ExpoModules = {
  modules: { pods: { podName: string }[] }[];
  configuration?: { buildFromSource: string[] };
};

export type Project = {
  root: string;
  /** The packages that Gradle and CocoaPods would be told to link. */
  linked: { android: Linked; ios: Linked };
  /** Expo's pods that a precompiled framework replaces, sources and all, as soon as their package brings one. */
  replaceablePods: string[];
  /** A file that does not exist is empty. */
  read(file: string): string;
};

const SOURCES = [
  'app.config.js',
  'react-native.config.js',
  'package.json',
  'src/platform/device/versions.json',
  'native',
  'assets',
];

/** Only what it takes to run Node: the developer's own settings must not reach the projects. */
const { PATH, HOME, SystemRoot, NODE_ENV } = process.env;
const env = { PATH, HOME, SystemRoot, NODE_ENV, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const expo = (cwd: string, program: string, args: string[]) =>
  promisify(execFile)(process.execPath, [path.resolve('node_modules/expo/bin', program), ...args], {
    cwd,
    env,
  });

/** Asked as Gradle and CocoaPods ask when they are started by hand: from their own folder, with no setting. */
async function askAutolinking(project: string, command: string, platform: string) {
  return JSON.parse((await expo(project, 'autolinking', [command, '--json', '--platform', platform])).stdout);
}

const linkedOn = async (root: string, platform: string): Promise<Linked> =>
  (await askAutolinking(`${root}/${platform}`, 'react-native-config', platform)).dependencies;

async function replaceablePodsOf(root: string) {
  const { modules, configuration }: ExpoModules = await askAutolinking(`${root}/ios`, 'resolve', 'apple');
  const pods = modules.flatMap((module) => module.pods.map(({ podName }) => podName));
  return pods.filter((pod) => !configuration?.buildFromSource.includes(pod));
}

function copySources(settings: object) {
  const root = fs.mkdtempSync(path.join(tmpdir(), 'ostrel-projects-'));
  for (const source of SOURCES) fs.cpSync(source, path.join(root, source), { recursive: true });
  fs.symlinkSync(path.resolve('node_modules'), path.join(root, 'node_modules'), 'junction');
  const lines = Object.entries(settings).map(([name, value]) => `${name}=${value}\n`);
  fs.writeFileSync(path.join(root, '.env'), lines.join(''));
  fs.writeFileSync(path.join(root, 'firebase.android.json'), '{}');
  fs.writeFileSync(path.join(root, 'firebase.ios.plist'), '<plist version="1.0"><dict/></plist>');
  return root;
}

/** Generates both projects in a new temporary folder, with `settings` as its .env. */
export async function generate(settings: object): Promise<Project> {
  const root = copySources(settings);
  try {
    await expo(root, 'cli', ['prebuild', '--no-install']);
    const [android, ios, replaceablePods] = await Promise.all([
      linkedOn(root, 'android'),
      linkedOn(root, 'ios'),
      replaceablePodsOf(root),
    ]);
    const read = (file: string) => {
      const target = path.resolve(root, file);
      return fs.existsSync(target) ? fs.readFileSync(target, 'utf8') : '';
    };
    return { root, linked: { android, ios }, replaceablePods, read };
  } catch (error) {
    fs.rmSync(root, { recursive: true });
    throw error;
  }
}
