import { act, renderHook } from '@testing-library/react-native';

import { uploadAssessmentPhotoToS3 } from '../requests/assessmentRequests';
import { useAssessmentCamera } from './useAssessmentCamera';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@/platform/files/files', () => ({ deleteFile: jest.fn(), fileSize: async () => 1 }));
jest.mock('../requests/assessmentRequests');
jest.mock('./cropToSmile', () => ({ cropToSmile: async (photo: unknown) => photo }));
jest.mock('./useCameraAccess', () => ({ useCameraAccess: () => ({ isAllowed: true }) }));

const open = () => renderHook(() => useAssessmentCamera({}, undefined));

test('a photo that arrives after its camera was left is not asked for in the one that is open by then', async () => {
  let arrive = () => {};
  jest.mocked(uploadAssessmentPhotoToS3).mockImplementation(async () => {
    await new Promise<void>((resolve) => (arrive = resolve));
    return { data: {}, photo: { signedUrl: 'https://photos/front', key: 'front' } };
  });
  const left = open();
  await act(async () => left.result.current.capture(async () => ({ uri: 'file:///front.jpg' })));
  left.unmount();

  const { result } = open();
  expect(result.current.step).toEqual({ pose: 'front_view' });
  await act(async () => arrive());
  expect(result.current.step).toEqual({ pose: 'lower_view' });
  expect(result.current.photos.front_view?.imageKey).toBe('front');
});
