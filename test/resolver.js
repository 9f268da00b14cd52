const path = require('node:path');
const resolveNative = require('@react-native/jest-preset/jest/resolver');

const PLATFORM = path.join(__dirname, '..', 'src', 'platform');

/** Under test a facility is its `.fake` file where it has one, and its browser adapter otherwise. */
module.exports = (request, options) => {
  const target = request.startsWith('.') ? path.resolve(options.basedir, request) : request;
  if (target.startsWith(PLATFORM)) {
    return resolveNative(request, { ...options, extensions: ['.fake.ts', '.fake.tsx', '.ts', '.tsx'] });
  }
  if (`${options.basedir} ${request}`.includes('react-native-worklets')) {
    const extensions = options.extensions?.filter((extension) => !extension.includes('native'));
    return resolveNative(request, { ...options, extensions });
  }
  return resolveNative(request, options);
};
