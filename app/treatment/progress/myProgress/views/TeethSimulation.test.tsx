import { fireEvent, render, screen } from '@testing-library/react-native';

import { store } from '@/core/store/store';

import { TeethSimulation } from './TeethSimulation';

jest.mock('@/core/analytics/analytics');

test('each plan with a 3D viewer has its button, also when the first plan has none', async () => {
  render(
    <TeethSimulation
      treatmentDetails={[
        { treatment_plan_in_effect: {} },
        { treatment_plan_in_effect: { d3_viewer: { url: 'https://viewer.example/1' } } },
        { treatment_plan_in_effect: { d3_viewer: {} } },
      ]}
      isCompleted
      navigation={{ navigate: jest.fn(), addListener: jest.fn() }}
      setLoading={jest.fn()}
    />,
  );
  fireEvent.press(await screen.findByText('Show 3D Viewer'));
  expect(store.getState().auth.shop_webview.url).toBe('https://viewer.example/1');
});
