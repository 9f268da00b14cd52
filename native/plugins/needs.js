const { env } = require('../env');
const { withProject } = require('./edits');

function checkNeeds(vendors, platform) {
  const faults = vendors.flatMap(({ name, needs = [] }) =>
    needs
      .filter(({ setting, on = platform }) => on === platform && !env[setting])
      .map(({ setting, why }) => `${name} is switched on, so ${setting} must be set too: ${why}.`),
  );
  if (faults.length > 0) throw new Error(faults.join('\n'));
}

/** Refuses to generate a project in which a vendor lacks a setting. Bundling alone needs none of them. */
function withNeeds(config, vendors) {
  for (const platform of ['android', 'ios'])
    withProject(config, platform, () => checkNeeds(vendors, platform));
  return config;
}

module.exports = { withNeeds };
