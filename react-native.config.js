/**
 * Stops autolinking from adding the native code of vendors that are switched off.
 */
const { vendorsOff } = require('./native/vendors');

const unlinked = ({ packages, alwaysOn }) => {
  // Google Maps has alwaysOn 'ios', so only its android is set to null.
  const platforms = ['android', 'ios'].filter((platform) => platform !== alwaysOn);
  const off = Object.fromEntries(platforms.map((platform) => [platform, null]));
  return packages.map((name) => [name, { platforms: off }]);
};

module.exports = { dependencies: Object.fromEntries(vendorsOff.flatMap(unlinked)) };
