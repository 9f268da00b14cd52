const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The workbench is a second browser app that shows single components to the journeys.
if (process.env.OSTREL_ENTRY === 'workbench') {
  config.resolver.resolveRequest = (context, name, platform) =>
    name === './shell/start'
      ? { type: 'sourceFile', filePath: path.join(__dirname, 'e2e/workbench/start.tsx') }
      : context.resolveRequest(context, name, platform);
}

// A module is evaluated when first used, which keeps screens that are not yet open out of start-up.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
