const path = require('node:path');
const { loadProjectEnv } = require('@expo/env');

// Expo's commands read .env themselves. Gradle and CocoaPods, started by hand, do not.
loadProjectEnv(path.join(__dirname, '..'), { silent: true });

module.exports = { env: process.env };
