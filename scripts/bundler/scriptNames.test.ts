/** @jest-environment node */
import { runInNewContext } from 'node:vm';

import { nameByAddress } from './scriptNames';

const reporter = jest.requireActual('@sentry/react-native/metro');
const { defaultStackParser } = jest.requireActual('@sentry/browser');

test('a script tells the crash reporter its address and source map without making a stack', () => {
  const [tellsMap] = reporter.unstableBeforeAssetSerializationDebugIdPlugin({
    premodules: [],
    debugId: 'its-map',
  });
  const script = { type: 'js', source: String(tellsMap.getSource()) };
  nameByAddress([script]);
  expect(script.source).not.toContain('new Error');

  const page = { document: { currentScript: { src: 'https://app.example/cart.js' } } };
  const maps = runInNewContext(`${script.source}; _sentryDebugIds`, page);
  const [stack] = Object.keys(maps);
  expect(defaultStackParser(stack)).toMatchObject([{ filename: 'https://app.example/cart.js' }]);
  expect(Object.values(maps)).toEqual(['its-map']);
});
