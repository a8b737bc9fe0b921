import { act, renderHook } from '@testing-library/react-native';

import { captureFramedPhoto } from '@/platform/camera/framedPhoto';

import { usePhotoFrame } from './usePhotoFrame';

jest.mock('@/platform/camera/framedPhoto');
jest.useFakeTimers();

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('a frame is captured once its own picture is drawn, and not at all where none comes', async () => {
  jest.mocked(captureFramedPhoto).mockResolvedValue('framed');
  const { result, rerender } = renderHook(usePhotoFrame, { initialProps: 'viewed a' });
  act(() => result.current.onLoad());

  // The same photo is drawn anew to be edited.
  rerender('edited a');
  const framing = { photo: 'a', zoom: () => ({ scale: 1, x: 0, y: 0 }), quality: 90 };
  const captured = result.current.capture(framing);
  await pass(1000);
  expect(captureFramedPhoto).not.toHaveBeenCalled();
  act(() => result.current.onLoad());
  await pass(1000);
  expect(await captured).toBe('framed');

  rerender('edited b');
  const lost = expect(result.current.capture(framing)).rejects.toThrow();
  await pass(6000);
  await lost;
  expect(captureFramedPhoto).toHaveBeenCalledTimes(1);
});
