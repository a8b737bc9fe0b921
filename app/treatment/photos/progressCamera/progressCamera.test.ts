import { act, renderHook, waitFor } from '@testing-library/react-native';

import { useCameraPermission } from '@/core/permissions/useCameraPermission';
import { checkPermission, openAppSettings, requestPermission } from '@/platform/device/permissions';

import { cameraTitle, progressPhotoRecord, zoomedPart } from './progressPhoto';

jest.mock('@/platform/device/permissions');

test.each([
  [{ id: 1, current_aligner: 12 }, {}, 'Aligners #12'],
  [{ id: '2', current_aligner: 3 }, { aligner: 9 }, 'Refinement #3'],
  [{ id: 1, aligner_in_effect: 4 }, { aligner: '9' }, 'Aligners #9'],
  [null, {}, 'Aligners'],
])('the camera for %j and %j is titled "%s"', (treatment, params, title) => {
  expect(cameraTitle(treatment, [{ id: 1 }, { id: 2 }], params)).toBe(title);
});

test.each([
  [
    { replaceImageId: 77, retake: true },
    { replace: true, replace_ids: [77], retake: true },
  ],
  [{ replaceImageId: 77 }, { replace: true, replace_ids: [77] }],
  [{ retake: true }, {}],
])('with %j the record adds %j', (params, added) => {
  const treatment = {
    current_aligner: 4,
    photo_upload_specifications: [{ photo_view_list: 'LEFT' }],
  };
  expect(progressPhotoRecord(treatment, 'CAMERA', params)).toEqual({
    img_src: 'MY_PROGRESS',
    skip: false,
    labels: ['LEFT'],
    upload_source: 'CAMERA',
    aligner: 4,
    ...added,
  });
});

test('zooming in keeps the middle of the photo', () => {
  expect(zoomedPart(2.5)({ width: 3000, height: 4000 })).toEqual({
    x: 900,
    y: 1200,
    width: 1200,
    height: 1600,
  });
});

test.each([
  ['denied', 0],
  ['blocked', 1],
] as const)('with the camera %s, the settings open %s times', async (state, times) => {
  jest.mocked(checkPermission).mockResolvedValue(state);
  jest.mocked(requestPermission).mockResolvedValue(state);
  jest.mocked(openAppSettings).mockClear().mockResolvedValue();
  const { result } = renderHook(useCameraPermission);
  await waitFor(() => expect(result.current.isKnown).toBe(true));

  await act(async () => result.current.grant());
  expect(openAppSettings).toHaveBeenCalledTimes(times);
});
