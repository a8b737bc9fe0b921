import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { CustomCompareImage } from '@/components/compareImage/CustomCompareImage';
import { store } from '@/core/store/store';

import { BeforeAfter } from './BeforeAfter';

jest.mock('@/core/analytics/useScreenTime');
jest.mock('@/components/compareImage/CustomCompareImage', () => ({
  CustomCompareImage: () => null,
}));
jest.mock('@/core/treatment/mediaRequests', () => ({
  fetchMedia: async () => [{ id: 1, url: 'before.jpg' }],
}));

test('the comparison waits for the last photo, and shows one that comes with a newer record', async () => {
  const setLoading = jest.fn();
  const view = (final_image: string | undefined) => (
    <Provider store={store}>
      <BeforeAfter
        treatmentDetails={{ clubbed_ids: ['A'], final_image }}
        isCompleted={false}
        clubbedIds={['A']}
        setLoading={setLoading}
      />
    </Provider>
  );
  render(view(undefined));
  await screen.findByText('No photos available');

  screen.rerender(view('after.jpg'));
  await waitFor(() =>
    expect(screen.UNSAFE_getByType(CustomCompareImage).props).toEqual({
      before: { uri: 'before.jpg' },
      after: { uri: 'after.jpg' },
    }),
  );
  expect(setLoading).toHaveBeenLastCalledWith(false);
});
