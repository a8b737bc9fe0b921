const { linkedSdks } = require('./settings/sdks');
const { readSettings } = require('./settings/settings');

module.exports = { dependencies: linkedSdks(readSettings()) };
