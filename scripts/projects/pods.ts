import type { Project } from './generate';

/** Pods that older libraries ask React Native for, and that its prebuilt form does not declare. */
const DROPPED = /\.dependency\s+['"](RCT-Folly|React-Codegen|boost|glog|DoubleConversion)['"/]/g;

/** A podspec that calls this names React Native's pods itself only for versions that lack the call. */
const ASKS_REACT_NATIVE = 'install_modules_dependencies';

/** Where CocoaPods takes a package's files from: the copy that the Podfile names, or else node_modules. */
export function podFolder({ read }: Project, name: string) {
  const own = read('ios/Podfile').match(`pod '${name}', :path => '(.+)'`);
  return own ? `ios/${own[1]}` : `node_modules/${name}`;
}

export function* missingPods(project: Project) {
  for (const [name, { platforms }] of Object.entries(project.linked.ios)) {
    const file = platforms.ios?.podspecPath.split(/[\\/]/).at(-1);
    const podspec = project.read(`${podFolder(project, name)}/${file}`);
    if (!podspec) yield `${name} has no podspec`;
    if (podspec.includes(ASKS_REACT_NATIVE)) continue;
    for (const [, pod] of podspec.matchAll(DROPPED))
      yield `${name} needs the pod ${pod}, which nothing declares`;
  }
}

export function* replaceableMends({ read, replaceablePods }: Project) {
  for (const [, pod = ''] of read('ios/Podfile').matchAll(/pod '(.+)', :path => 'mended/g))
    if (replaceablePods.includes(pod))
      yield `a precompiled framework could replace the mended ${pod}: name it in package.json's buildFromSource`;
}
