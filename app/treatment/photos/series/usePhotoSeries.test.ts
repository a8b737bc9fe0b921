import { act, renderHook } from '@testing-library/react-native';

import { usePhotoSeries } from './usePhotoSeries';

jest.mock('@/core/permissions/permissions', () => ({
  checkForPermission: async (_kind: string, onGranted: () => void) => onGranted(),
}));

const [FRONT, LOWER] = [0, 1];

test.each([
  ['on its preview is led back to', ['front', 'lower', 'upper', undefined], FRONT],
  ['in the summary has its old photo again', ['front', 'lower', 'upper', 'right'], undefined],
])(
  'a pose to be taken anew that was chosen %s when another is confirmed',
  async (_, saved, next) => {
    const { result } = renderHook(() =>
      usePhotoSeries({ saved, save: () => true, countsSince: 'pose' }),
    );
    const { isSummary } = result.current;
    act(() => (isSummary ? result.current.reopen(FRONT) : result.current.review(FRONT)));
    if (!isSummary) await act(async () => result.current.retake());
    expect(result.current.preview).toBeUndefined();

    act(() => result.current.review(LOWER));
    await act(async () => result.current.confirm());
    expect(result.current.isSummary ? undefined : result.current.pose).toBe(next);
    expect(result.current.photos[FRONT]).toBe(next === FRONT ? undefined : 'front');
  },
);
