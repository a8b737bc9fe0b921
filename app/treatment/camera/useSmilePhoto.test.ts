import { act, renderHook } from '@testing-library/react-native';

import { logEvent } from '@/core/analytics/analytics';
import { IMAGE_SIZE_LIMIT } from '@/core/constants/limits';
import { pickPhoto, resizePhoto } from '@/platform/camera/photos';
import type { PickedPhoto } from '@/platform/camera/photos';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { useSmilePhoto } from './useSmilePhoto';

jest.mock('@/core/logging/Logger');
jest.mock('@/core/analytics/analytics');
jest.mock('@/platform/camera/photos');
jest.mock('@/platform/modals/systemAlert');
jest.mock('@/core/permissions/permissions', () => ({
  checkForPermission: async (_kind: string, onGranted: () => void) => onGranted(),
}));

const photoAt = (uri: string, size = 1): PickedPhoto => ({ uri, size });

beforeEach(() => {
  jest.clearAllMocks();
  jest
    .mocked(resizePhoto)
    .mockImplementation(async (uri, { maxWidth }) => photoAt(`${uri}-${maxWidth}`));
});

const open = (uploadOnWifi = false) => {
  const owner = { copy: 'of an earlier photo' };
  const { result } = renderHook(() =>
    useSmilePhoto({
      uploadOnWifi,
      setLowResolutionImage: (copy) => (owner.copy = copy),
      trackingDetails: { topic: 'Onboarding' },
    }),
  );
  const capture = (take: () => Promise<PickedPhoto>) =>
    act(() => result.current.capture('back', take));
  const pick = (picked: PickedPhoto | null) => {
    jest.mocked(pickPhoto).mockResolvedValue(picked);
    return act(() => result.current.pick());
  };
  return { result, owner, capture, pick };
};

test.each([
  [IMAGE_SIZE_LIMIT, 'smile'],
  [IMAGE_SIZE_LIMIT + 1, 'smile-1200'],
])('a photo of %i bytes shows as %s', async (size, shown) => {
  const { result, capture } = open();
  await capture(async () => photoAt('smile', size));
  expect(result.current.photo).toBe(shown);
});

test.each([
  ['taken', () => Promise.reject(new Error('The camera is in use.'))],
  ['scaled', async () => photoAt('smile', IMAGE_SIZE_LIMIT + 1)],
])('a photo that cannot be %s is told of, and the camera is free again', async (_, take) => {
  jest.mocked(resizePhoto).mockRejectedValue(new Error('Out of memory.'));
  const { result, capture } = open();
  await capture(take);
  expect(result.current).toMatchObject({ photo: '', isBusy: false });
  expect(showSystemAlert).toHaveBeenCalledTimes(1);
});

test('the small copy is always that of the photo on show', async () => {
  const { result, owner, capture, pick } = open(true);
  expect(owner.copy).toBe('');
  await pick(photoAt('picked'));
  expect(owner.copy).toBe('picked-600');
  act(() => result.current.retake());
  expect(owner.copy).toBe('');

  let finishLate = (_: PickedPhoto) => {};
  jest.mocked(resizePhoto).mockReturnValueOnce(new Promise((resolve) => (finishLate = resolve)));
  await capture(async () => photoAt('blurred'));
  act(() => result.current.retake());
  await capture(async () => photoAt('sharp'));
  await act(async () => finishLate(photoAt('blurred-600')));
  expect(owner.copy).toBe('sharp-600');
});

test('captures and picks are counted apart, and a cancelled pick is none', async () => {
  const { capture, pick } = open();
  await pick(null);
  await capture(async () => photoAt('one'));
  await pick(photoAt('two'));
  await capture(async () => photoAt('three'));
  const common = { photo_no: '1', topic: 'Onboarding' };
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['photo_taken', { ...common, camera_type: 'back', retake_count: 0 }],
    ['photo_uploaded', { ...common, reupload_count: 0 }],
    ['photo_taken', { ...common, camera_type: 'back', retake_count: 1 }],
  ]);
  expect(showSystemAlert).not.toHaveBeenCalled();
});
