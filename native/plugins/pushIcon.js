const fs = require('node:fs');
const path = require('node:path');
const { withAndroidFile } = require('./edits');

/** The status bar's icon, under the name that OneSignal looks for and the marketing SDK is given. */
const withPushIcon = (config) =>
  withAndroidFile(config, 'res/drawable-xxxhdpi/ic_stat_onesignal_default.png', () =>
    fs.readFileSync(path.join(__dirname, '../../assets/app/push-icon.png')),
  );

module.exports = { withPushIcon };
