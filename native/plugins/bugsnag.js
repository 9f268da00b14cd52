/**
 * Adds the start of Bugsnag to both generated native projects: key and start call on Android, key,
 * import and start call on iOS.
 */
const { withAppDelegate, withInfoPlist, withMainApplication } = require('expo/config-plugins');
const { withLines, withMetaData } = require('./edits');

/** The SDK's JavaScript only joins a native client, which must have been started with the key. */
function withBugsnag(config, { apiKey }) {
  // The returned config is dropped here and in the next calls, which therefore rely on it being
  // changed in place.
  withMetaData(config, 'com.bugsnag.android.API_KEY', apiKey);
  withLines(config, withMainApplication, {
    tag: 'bugsnag-start',
    after: /super\.onCreate\(\)/,
    lines: ['    com.bugsnag.android.Bugsnag.start(this)'],
  });

  withInfoPlist(config, (mod) => {
    mod.modResults.bugsnag = { apiKey };
    return mod;
  });
  withLines(config, withAppDelegate, {
    tag: 'bugsnag-import',
    after: /^import React$/,
    lines: ['import Bugsnag'],
  });
  // Placed above the delegate's creation, so that the client runs before React Native is set up.
  return withLines(config, withAppDelegate, {
    tag: 'bugsnag-start',
    before: /let delegate = ReactNativeDelegate\(\)/,
    lines: ['    Bugsnag.start()'],
  });
}

module.exports = { withBugsnag };
