const preset = require('jest-expo/android/jest-preset');

// Expo would replace Node's `fetch` with a native one that cannot run here.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const UNCOMPILED = [
  'react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@shopify',
  '@bugsnag',
  '@noble',
  '@reduxjs',
  'immer',
  'react-redux',
  'standard-navigation',
  'htmlparser2',
  'dom',
  'entities',
  'marked',
  'supercluster',
  'kdbush',
  'color-name',
];

module.exports = {
  haste: preset.haste,
  moduleFileExtensions: preset.moduleFileExtensions,
  testEnvironment: '<rootDir>/test/environment.js',
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [
    `/node_modules/(?!(${UNCOMPILED.join('|')}))`,
    '/node_modules/@react-native/babel-preset/',
  ],
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/test'],
  testMatch: ['**/*.test.ts?(x)'],
  resolver: '<rootDir>/test/resolver.js',
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
  },
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  testTimeout: 60_000,
  // A worker's heap grows with each file, and with it the time that it takes to exit (see the environment).
  // A worker that is replaced takes its leaks along unreported: `--detectOpenHandles` shows them all.
  workerIdleMemoryLimit: '400MB',
};
