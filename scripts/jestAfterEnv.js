const { configure } = require('@testing-library/react-native/pure');

// On a new machine the first screen that loads a part of itself waits until it has been compiled.
configure({ asyncUtilTimeout: 30_000 });

// What the app would look at again in some seconds keeps no process up once the tests are over.
const { setTimeout } = globalThis;
globalThis.setTimeout = Object.assign((...args) => {
  const timer = setTimeout(...args);
  timer.unref();
  return timer;
}, setTimeout);
