export const packageInfo = {
  name: 'Ostrel',
  displayName: 'OSTREL',
  /** The version on iOS. */
  version: '2.9.5',
  androidVersion: '1.9.5',
  /** The number of this code bundle. */
  bundleId: '593',
  patchVersion: '',
  betaPhase: '',
};

export type VersionIds = [version: string, bundleId: string, patchVersion: string, betaPhase: string];

export function formatCodeBundleId([version, bundleId, patchVersion, betaPhase]: VersionIds) {
  return `${version}-${bundleId}${patchVersion && `.patch-${patchVersion}`}${betaPhase && `.${betaPhase}`}`;
}
