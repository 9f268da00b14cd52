// Asks autolinking, as Gradle and CocoaPods do, which packages each build of the phone walks would link.
import { execFile } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { promisify } from 'node:util';
import { BUILDS, type Build, linkedPackagesFile, PLATFORMS } from '../e2e/phone/builds';
import type { Platform } from '../e2e/phone/host/basics';

const AUTOLINKING = 'node_modules/expo/bin/autolinking';

type ReactNativeConfig = { dependencies: object };
type ExpoModules = { modules: { packageName: string }[] };

/**
 * Writes one JSON list of package names for each pair of platform and build.
 */
async function link(platform: Platform, build: Build) {
  // The build's own variables are laid over the current environment, so they win where both name a
  // setting. The answer is the program's whole output, read as JSON.
  async function ask<Answer>(command: string, target: string): Promise<Answer> {
    const env = { ...process.env, ...BUILDS[build](platform) };
    const args = [AUTOLINKING, command, '--platform', target, '--json'];
    return JSON.parse((await promisify(execFile)(process.execPath, args, { env })).stdout);
  }
  const { dependencies } = await ask<ReactNativeConfig>('react-native-config', platform);
  const { modules } = await ask<ExpoModules>('resolve', platform === 'ios' ? 'apple' : platform);
  // Joins the answers of both commands to React Native itself; a package named by both is listed
  // twice.
  const packages = ['react-native', ...Object.keys(dependencies), ...modules.map((one) => one.packageName)];
  writeFileSync(linkedPackagesFile(platform, build), JSON.stringify(packages));
}

// All pairs are asked at once. A rejection is left unhandled, which makes Node exit with an error.
for (const platform of PLATFORMS)
  for (const build of Object.keys(BUILDS) as Build[]) void link(platform, build);
