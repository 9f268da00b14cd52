const preset = require('jest-expo/android/jest-preset');

// A worker gets half a second to exit, and on a busy machine Node takes longer than that to free its heap, which
// `exit` skips. The event comes only once nothing is left running, so Jest still reports a real leak.
if (process.send) process.once('beforeExit', () => process.exit());

module.exports = require(preset.testEnvironment);
