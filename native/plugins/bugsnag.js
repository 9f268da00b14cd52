const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} = require('expo/config-plugins');
const { withLines } = require('./edits');

/** The SDK's JavaScript only joins a native client, which must have been started with the key. */
function withBugsnag(config, { apiKey }) {
  withAndroidManifest(config, (mod) => {
    const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(mod.modResults);
    addMetaDataItemToMainApplication(application, 'com.bugsnag.android.API_KEY', apiKey);
    return mod;
  });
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
  return withLines(config, withAppDelegate, {
    tag: 'bugsnag-start',
    before: /let delegate = ReactNativeDelegate\(\)/,
    lines: ['    Bugsnag.start()'],
  });
}

module.exports = { withBugsnag };
