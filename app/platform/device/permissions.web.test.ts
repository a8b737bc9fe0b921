/** @jest-environment jsdom */
import { checkPermission, requestPermission } from './permissions.web';

test('a camera stays allowed also where the browser does not tell what it allows', async () => {
  const mediaDevices = {
    enumerateDevices: async () => [{ kind: 'videoinput' }],
    getUserMedia: async () => ({ getTracks: () => [] }),
  };
  Object.assign(navigator, { mediaDevices });
  expect(await checkPermission('camera')).toBe('denied');
  expect(await requestPermission('camera')).toBe('granted');
  // As people come back from choosing a photo.
  expect(await checkPermission('camera')).toBe('granted');
});
