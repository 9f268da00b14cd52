const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// Expo's own `fetch` cannot send a file that is given by its address, as the sell form gives its photos.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// A production build has the settings written into its code, and Metro's cache would keep the earlier ones.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += settings.sort().join();

// A development bundle takes in .env.local and its kin even when Expo is told to read no such file.
if (process.env.EXPO_NO_DOTENV) config.resolver.blockList.push(/(^|[\\/])\.env(\.[\w.]+)?$/);

config.resolver.resolveRequest = (context, name, platform) => {
  // The workbench is a second browser app that shows single components to the journeys.
  if (name === './shell/start' && process.env.OSTREL_ENTRY === 'workbench') {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'e2e/workbench/start.tsx') };
  }
  // Metro takes one of Redux Toolkit's imports of immer for a `require`, and would bundle both builds.
  if (name === 'immer') return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

// A module is evaluated when first used, which keeps screens that are not yet open out of start-up.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
