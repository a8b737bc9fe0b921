import { findJourney } from '@/accounts/profile/findJourney';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateTo, resetRoot } from '@/core/navigation/navigationService';
import type { TreatmentPageName } from '@/core/navigation/params/progress';
import type { Route } from '@/core/navigation/routes';
import { GET_TREATMENT_SUCCESS, GET_USER_DETAILS_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { HOME_TILES_FIRST_ROW } from '../homeConstants';
import { onPressImage, onPressProduct } from './taps';
import { onPressJourneyTile } from './treatmentTaps';

jest.mock('@/accounts/profile/findJourney');
jest.mock('@/core/navigation/navigateToProfileStack');
jest.mock('@/core/navigation/navigationService');
jest.mock('@/core/analytics/analytics');

beforeEach(() => jest.clearAllMocks());

const status = (type: TreatmentPageName): Route => ({ name: 'StatusScreen', params: { type } });
const attendance: Route = { name: 'AppointmentAttendance' };
const comingFrom = 'NewHome';

test.each<[string, Route, unknown, object[]]>([
  ['ALIGNERS_ORDERED', status('ALIGNERS_ORDERED'), navigateTo, [{ type: 'ALIGNERS_ORDERED' }]],
  ['PENDING', status('ALIGNERS_ORDERED'), navigateTo, [{ type: 'ALIGNERS_ORDERED', comingFrom }]],
  ['PENDING', status('TREATMENT_ONBOARDING'), navigateTo, [{ type: 'TREATMENT_ONBOARDING' }]],
  ['PENDING', attendance, navigateToProfileStack, []],
  ['COMPLETED', attendance, navigateTo, [{ treatment: expect.objectContaining({ id: 't' }) }]],
  [
    'INPROGRESS',
    { name: 'TMHome', params: { notificationType: null } },
    navigateToProfileStack,
    [{ comingFrom }],
  ],
])(
  'a treatment that is %s opens %j with its way back',
  async (treatment_status, to, by, params) => {
    store.dispatch({ type: GET_TREATMENT_SUCCESS, res: { id: 't', treatment_status } });
    jest.mocked(findJourney).mockImplementation(async (open) => () => open(to));
    (await onPressJourneyTile())();
    expect(by).toHaveBeenCalledWith(to.name, ...params);
  },
);

test('the smile check starts the journey, except for a patient, who is offered their own', () => {
  const pressAs = (role: string) => {
    store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: { id: 'u', roles: [role] } } });
    HOME_TILES_FIRST_ROW.slice(1).forEach(onPressImage);
  };
  pressAs('CUSTOMER');
  expect(resetRoot).toHaveBeenCalledWith([{ name: 'NewHome' }, { name: 'AlignerAcquisition' }]);
  pressAs('PATIENT');
  expect(navigateTo).toHaveBeenCalledWith('AlignerStatusScreen', {
    type: 'start_treatment',
    openedBy: 'NewHome',
  });
});

test('a banner opens its category, but that of the aligners their web page', async () => {
  await onPressProduct({ redirectionPage: 'braces', isAligner: true, isBanner: true });
  expect(store.getState().auth.blog_webview).toMatchObject({ visible: true, toWebsite: 'braces' });
  await onPressProduct({ redirectionPage: 'brushes', isBanner: true });
  expect(jest.mocked(navigateTo).mock.calls).toEqual([
    ['ProductListing', { categoryId: 'brushes', isBanner: true }],
  ]);
});
