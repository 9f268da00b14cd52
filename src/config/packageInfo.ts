import versions from '@/platform/device/versions.json';

export const packageInfo = {
  name: 'Ostrel',
  displayName: 'OSTREL',
  /** The version on iOS. */
  version: versions.ios,
  androidVersion: versions.android,
  /** The number of this code bundle, which an update over the air raises alone. */
  bundleId: '593',
  patchVersion: '',
  betaPhase: '',
};

export type VersionIds = [version: string, bundleId: string, patchVersion: string, betaPhase: string];

export function formatCodeBundleId([version, bundleId, patchVersion, betaPhase]: VersionIds) {
  return `${version}-${bundleId}${patchVersion && `.patch-${patchVersion}`}${betaPhase && `.${betaPhase}`}`;
}
