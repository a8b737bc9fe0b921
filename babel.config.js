const { join, sep } = require('node:path');

const isOfApp = (file = '') => file.startsWith(join(__dirname, 'app') + sep);
const isListOfNames = (file = '') => file.includes(join('@sentry', 'conventions'));

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? ['./scripts/importAsRequire'] : [],
  overrides: api.env('production')
    ? [
        { test: isOfApp, plugins: ['./scripts/bundler/plainExports'] },
        { test: isListOfNames, plugins: ['./scripts/bundler/withoutDescriptions'] },
      ]
    : [],
});
