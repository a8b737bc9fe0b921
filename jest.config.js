require('./settings/settings').exposeSettings();

const { transformIgnorePatterns } = require('jest-expo/jest-preset');

module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/@(app|backend|scripts|settings)/**/*.test.{ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/app/$1' },
  // These packages are ES modules, which Jest cannot load as they are.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace(
      '(?!(',
      '(?!(uuid|react-redux|@noble|@preeternal|@segment|@intercom|instabug-reactnative|',
    ),
  ),
  // On a new machine a test also waits until what it loads has been compiled.
  testTimeout: 120_000,
  setupFilesAfterEnv: ['<rootDir>/scripts/jestAfterEnv.js'],
  setupFiles: ['<rootDir>/app/platform/jestSetup.ts'],
};
