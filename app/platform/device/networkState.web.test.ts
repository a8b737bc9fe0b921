/** @jest-environment jsdom */
import { getNetworkState } from './networkState.web';

test.each([
  [{ type: 'wifi' }, true, 'wifi'],
  [{ type: 'wifi' }, false, 'none'],
  // As on computers.
  [{ effectiveType: '4g' }, true, 'other'],
  [undefined, true, 'other'],
])('a browser that tells %j of its network, online: %s', async (connection, onLine, type) => {
  for (const [name, value] of Object.entries({ connection, onLine }))
    Object.defineProperty(navigator, name, { value, configurable: true });
  expect(await getNetworkState()).toEqual({ type, isConnected: onLine });
});
