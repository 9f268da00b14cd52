const { isDeepStrictEqual } = require('node:util');
const { withAndroidManifest } = require('expo/config-plugins');

/** Since Android 11 a phone denies having a dialler or a mail app unless the manifest asks about them. */
const withContactQueries = (config, schemes) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const others = (manifest.queries ?? []).filter((query) => !isDeepStrictEqual(query, { intent }));
    manifest.queries = [...others, { intent }];
    return android;
  });

module.exports = { withContactQueries };
