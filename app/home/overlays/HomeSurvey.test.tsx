import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { SurveyContainer } from '@/components/survey/SurveyContainer';
import { navigateTo } from '@/core/navigation/navigationService';
import { GET_USER_DETAILS_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { HomeSurvey } from './HomeSurvey';

jest.mock('@/components/survey/SurveyContainer', () => ({ SurveyContainer: jest.fn(() => null) }));
jest.mock('@/core/navigation/navigationService');
jest.useFakeTimers();

test.each([
  ['NPS_SURVEY', true, 'SG', [['ReferAFriend']]],
  ['NPS_SURVEY', false, 'SG', []],
  ['NPS_SURVEY', true, 'ID', []],
  ['CC_CSAT_SURVEY', true, 'SG', []],
])('after %s (good: %s) in %s the app opens %j', (type, isGood, countryId, opened) => {
  jest.clearAllMocks();
  store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: { id: 'u', countryId } } });
  render(
    <Provider store={store}>
      <HomeSurvey surveyDetails={{ id: 's', type }} onSurveyHide={jest.fn()} />
    </Provider>,
  );
  act(() => jest.advanceTimersByTime(500));
  jest.mocked(SurveyContainer).mock.lastCall?.[0].leadOn?.(isGood);
  expect(jest.mocked(navigateTo).mock.calls).toEqual(opened);
});
