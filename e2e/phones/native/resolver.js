const ofPreset = require('@react-native/jest-preset/jest/resolver');
const ofAnimations = require('react-native-reanimated/jest/resolver');

/** Animations take the files that do without their native half. */
module.exports = (name, options) =>
  ofAnimations(name, {
    ...options,
    defaultResolver: (asked, rest) =>
      ofPreset(asked, { ...rest, defaultResolver: options.defaultResolver }),
  });
