const { withPodfile } = require('expo/config-plugins');
const { withLines } = require('./edits');

/** Xcode refuses the old iOS that some libraries name for their resources. Without one, a bundle takes the app's. */
const withResourceBundles = (config) =>
  withLines(config, withPodfile, {
    tag: 'resource-bundles',
    comment: '#',
    after: /post_install do \|installer\|/,
    lines: [
      '    installer.target_installation_results.pod_target_installation_results.each_value do |result|',
      '      result.resource_bundle_targets.flat_map(&:build_configurations).each do |configuration|',
      "        configuration.build_settings.delete('IPHONEOS_DEPLOYMENT_TARGET')",
      '      end',
      '    end',
    ],
  });

module.exports = { withResourceBundles };
