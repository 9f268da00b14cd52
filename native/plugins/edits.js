const fs = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withDangerousMod,
} = require('expo/config-plugins');

/**
 * Adds `lines` to a generated file, below the line that `after` finds or above the one that `before` finds.
 * Fails when there is no such line, and replaces what an earlier run added under the same `tag`.
 */
const withLines = (config, withFile, { tag, after, before, lines, comment = '//' }) =>
  withFile(config, (mod) => {
    mod.modResults.contents = CodeGenerator.mergeContents({
      src: mod.modResults.contents,
      newSrc: lines.join('\n'),
      anchor: after ?? before,
      offset: after ? 1 : 0,
      tag: `ostrel-${tag}`,
      comment,
    }).contents;
    return mod;
  });

/** Runs `work` with the folder of the platform's project, when that project is generated. */
const withProject = (config, platform, work) =>
  withDangerousMod(config, [
    platform,
    (mod) => {
      work(mod.modRequest.platformProjectRoot);
      return mod;
    },
  ]);

const withAndroidFile = (config, file, read) =>
  withProject(config, 'android', (project) => {
    const target = path.join(project, 'app/src/main', file);
    fs.mkdirSync(path.dirname(target), { recursive: true });
    fs.writeFileSync(target, read());
  });

/** Gives an SDK a setting through the Android manifest. */
const withMetaData = (config, name, value) =>
  withAndroidManifest(config, (mod) => {
    const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
    addMetaDataItemToMainApplication(getMainApplicationOrThrow(mod.modResults), name, value);
    return mod;
  });

module.exports = { withAndroidFile, withLines, withMetaData, withProject };
