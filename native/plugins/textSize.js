const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const TEXT_SIZE = ['fontScale', 'density', 'fontWeightAdjustment'];

/** Android would otherwise start the app's screens anew when the shopper changes the size of texts. */
const withTextSize = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    const changes = activity['android:configChanges'].split('|');
    activity['android:configChanges'] = [...new Set([...changes, ...TEXT_SIZE])].join('|');
    return mod;
  });

module.exports = { withTextSize };
