/**
 * Adds the marketing SDK's pushes to the generated Android and iOS projects, as an Expo config
 * plugin. One config passes through four steps: backup rules in the manifest, a messaging service
 * for Android, the app delegate, plist and entitlements for iOS, and a mended copy of the SDK's
 * pod. Most of the calls drop their return value, so the code relies on each helper registering
 * its change on the config object that it is given.
 */
const fs = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withEntitlementsPlist,
  withInfoPlist,
} = require('expo/config-plugins');
const { withAndroidFile, withLines } = require('./edits');
const { withMendedPod } = require('./mendedPod');

const PUSH_SERVICE = 'ostrel.push.MarketingPushService';
const APP_GROUPS = 'com.apple.security.application-groups';

const source = (file) => fs.readFileSync(path.join(__dirname, file), 'utf8');
/**
 * Returns a new list through a Set, so an entry that is already there is not doubled. A missing
 * list counts as empty: undefined and 'a' give ['a'].
 */
const including = (list, entry) => [...new Set([...(list ?? []), entry])];

const withApplication = (config, change) =>
  withAndroidManifest(config, (mod) => {
    // The tools:replace attribute needs the tools namespace, which this declares on the manifest.
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    change(AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults));
    return mod;
  });

/** The SDK brings backup rules of its own. The secure store's must win: they keep its secrets out of a backup. */
const withOurBackupRules = (config) =>
  withApplication(config, ({ $: attributes }) => {
    // Names that other plugins put here are kept: 'android:label' becomes
    // 'android:label,android:fullBackupContent,android:dataExtractionRules'.
    const replaced = including(attributes['tools:replace']?.split(','), 'android:fullBackupContent');
    attributes['tools:replace'] = including(replaced, 'android:dataExtractionRules').join(',');
  });

function withAndroidPushes(config) {
  withAndroidFile(config, 'java/ostrel/push/MarketingPushService.kt', () =>
    source('MarketingPushService.kt'),
  );
  withLines(config, withAppBuildGradle, {
    tag: 'marketing-push',
    after: /^dependencies \{/,
    lines: ['    implementation("com.google.firebase:firebase-messaging:25.0.1")'],
  });
  return withApplication(config, (application) => {
    const service = {
      $: { 'android:name': PUSH_SERVICE, 'android:exported': 'false' },
      'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
    };
    // An earlier entry of the same name is dropped first, so generating over an existing manifest
    // still leaves one such service.
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== PUSH_SERVICE);
    application.service = [...others, service];
  });
}

function withIosPushes(config, appGroup) {
  // The Swift source goes into the app delegate's own file, above the class, so the Xcode project
  // needs no further file.
  withLines(config, withAppDelegate, {
    tag: 'marketing-push',
    before: /^class ReactNativeDelegate/,
    lines: [source('MarketingPush.swift')],
  });
  withLines(config, withAppDelegate, {
    tag: 'marketing-listen',
    before: /let delegate = ReactNativeDelegate\(\)/,
    lines: ['    MarketingPush.listen()'],
  });
  withInfoPlist(config, (mod) => {
    mod.modResults.UIBackgroundModes = including(mod.modResults.UIBackgroundModes, 'remote-notification');
    return mod;
  });
  return withEntitlementsPlist(config, (mod) => {
    // Without an app group the entitlement is left as it was, and groups that are already listed
    // stay.
    if (appGroup) mod.modResults[APP_GROUPS] = including(mod.modResults[APP_GROUPS], appGroup);
    return mod;
  });
}

/** For the new architecture the podspec names pods that React Native has dropped, and that its code never uses. */
const withoutDroppedPods = (config) =>
  withMendedPod(
    config,
    'react-native-exponea-sdk',
    ['React-Codegen', 'RCT-Folly'].map((pod) => ({
      file: 'react-native-exponea-sdk.podspec',
      from: `s.dependency "${pod}"`,
      to: '',
    })),
  );

function withMarketing(config, { appGroup }) {
  withOurBackupRules(config);
  withAndroidPushes(config);
  withIosPushes(config, appGroup);
  return withoutDroppedPods(config);
}

module.exports = { withMarketing };
