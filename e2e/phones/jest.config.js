const { dirname } = require('node:path');

const units = require('../../jest.config');
const { readNativeSpecs } = require('./native/readNativeSpecs');

// The walk takes place where it is late in the morning now, so that it is the same at any hour.
// The names of these zones count westwards.
const hoursBehind = new Date().getUTCHours() - 11;
process.env.TZ = `Etc/GMT${hoursBehind < 0 ? '' : '+'}${hoursBehind}`;

const rootDir = dirname(require.resolve('../../package.json'));
const nativeSpecs = readNativeSpecs(rootDir);

const phone = (os) => ({
  rootDir,
  displayName: os,
  preset: `jest-expo/${os}`,
  roots: ['<rootDir>/e2e/phones', '<rootDir>/e2e/routes'],
  testMatch: ['<rootDir>/e2e/**/*.{walk,test}.{ts,tsx}'],
  moduleNameMapper: {
    ...units.moduleNameMapper,
    // The bundler takes its source; what was compiled from that has lost the native view's types.
    '^react-native-pdf-renderer$': 'react-native-pdf-renderer/src',
  },
  transformIgnorePatterns: units.transformIgnorePatterns,
  resolver: require.resolve('./native/resolver'),
  globals: { nativeSpecs: JSON.stringify(nativeSpecs) },
});

module.exports = {
  rootDir,
  projects: [phone('android'), phone('ios')],
  // The first start on a new machine waits until the whole app has been compiled.
  testTimeout: 300_000,
  // Every stop loads the app anew, so workers grow. Node then needs longer to free their memory than
  // the half second that Jest gives it: that is why a worker "fails to exit gracefully".
  workerIdleMemoryLimit: '1GB',
};
