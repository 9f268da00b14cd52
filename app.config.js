module.exports = {
  name: 'Ostrel',
  slug: 'ostrel',
  scheme: 'ostrel',
  orientation: 'portrait',
  web: { output: 'single', bundler: 'metro' },
};
