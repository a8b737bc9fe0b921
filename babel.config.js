const { join, sep } = require('node:path');

const isOfApp = (file = '') => file.startsWith(join(__dirname, 'app') + sep);

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? ['./scripts/importAsRequire'] : [],
  overrides: api.env('production')
    ? [{ test: isOfApp, plugins: ['./scripts/bundler/plainExports'] }]
    : [],
});
