import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { GET_TREATMENT_SUCCESS, GET_USER_DETAILS_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { Analytics } from './AnalyticsTracker';
import { AppsFlyerDeepLinks } from './AppsFlyerDeepLinks';
import { identifyUser } from './analytics';

jest.mock('./analytics', () => ({ identifyUser: jest.fn() }));
jest.mock('./AppsFlyerDeepLinks', () => ({
  AppsFlyerDeepLinks: {
    handleDeferredDeepLinks: jest.fn(() => () => {}),
    handleUnifiedDeepLinks: jest.fn(() => () => {}),
    initAppsFlyer: jest.fn(),
  },
}));

const profile = {
  email: 'wira@dorvik.example',
  isdCode: '+65',
  phoneNumber: '91234567',
  roles: ['PATIENT'],
};
const load = (type: string, res: unknown) => act(() => void store.dispatch({ type, res }));
const identified = () => jest.mocked(identifyUser).mock.lastCall;

it('identifies people anew only when what describes them has changed', () => {
  render(
    <Provider store={store}>
      <Analytics />
    </Provider>,
  );
  const [listening] = jest.mocked(AppsFlyerDeepLinks.handleUnifiedDeepLinks).mock
    .invocationCallOrder;
  const [started] = jest.mocked(AppsFlyerDeepLinks.initAppsFlyer).mock.invocationCallOrder;
  expect(listening).toBeLessThan(Number(started));

  load(GET_USER_DETAILS_SUCCESS, { data: profile });
  expect(identified()).toEqual([
    'wira@dorvik.example',
    expect.objectContaining({ phone: '+6591234567', role: ['PATIENT'], lumsmart_user: 'No' }),
  ]);

  const times = jest.mocked(identifyUser).mock.calls.length;
  load(GET_USER_DETAILS_SUCCESS, { data: { ...profile, roles: ['PATIENT'], language: 'vi' } });
  expect(identifyUser).toHaveBeenCalledTimes(times);

  load(GET_TREATMENT_SUCCESS, {
    opportunity_type: 'REFINEMENT',
    refinement_type: 'ADDITIONAL_OC',
    photo_upload_specifications: [
      { number_of_photos_required: 3, instruction_type: 'LUM_SMART_FLOW' },
    ],
  });
  expect(identifyUser).toHaveBeenCalledTimes(times + 1);
  expect(identified()?.[1]).toMatchObject({ treatment_type: 'add oc', lumsmart_user: 'Yes' });
  expect(Object.keys(identified()?.[1] ?? {})).toHaveLength(10);
});
