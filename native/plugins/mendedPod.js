const fs = require('node:fs');
const path = require('node:path');
const { withPodfile } = require('expo/config-plugins');
const { withLines, withProject } = require('./edits');

/** A second Xcode project or Podfile would be mistaken for the app's. */
const isSource = (file) => !/\.xc(odeproj|workspace)$|Podfile(\.lock)?$/.test(file);

function copyPod(name, podspec, copy) {
  const original = path.dirname(require.resolve(`${name}/package.json`));
  fs.rmSync(copy, { recursive: true, force: true });
  for (const part of ['package.json', `${podspec}.podspec`, 'ios']) {
    fs.cpSync(path.join(original, part), path.join(copy, part), { recursive: true, filter: isSource });
  }
}

function mend(copy, { file, from, to }) {
  const target = path.join(copy, file);
  const text = fs.readFileSync(target, 'utf8');
  if (!text.includes(from)) throw new Error(`${target} no longer holds "${from}". Is the mend still needed?`);
  fs.writeFileSync(target, text.replace(from, to));
}

/**
 * Builds a package's pod from a mended copy inside the iOS project. Autolinking skips a pod that the Podfile
 * has named already, and node_modules stays as it was installed. `podspec` is its path in the package.
 */
function withMendedPod(config, name, mends, podspec = name) {
  withProject(config, 'ios', (project) => {
    const copy = path.join(project, 'mended', name);
    copyPod(name, podspec, copy);
    for (const one of mends) mend(copy, one);
  });
  const folder = path.posix.join('mended', name, path.posix.dirname(podspec));
  return withLines(config, withPodfile, {
    tag: name,
    comment: '#',
    before: /use_expo_modules!/,
    lines: [`  pod '${path.posix.basename(podspec)}', :path => '${folder}'`],
  });
}

module.exports = { withMendedPod };
