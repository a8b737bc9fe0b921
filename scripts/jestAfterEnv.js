const { configure } = require('@testing-library/react-native/pure');

// On a new machine the first screen that loads a part of itself waits until it has been compiled.
configure({ asyncUtilTimeout: 30_000 });
