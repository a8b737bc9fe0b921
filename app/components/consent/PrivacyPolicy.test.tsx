import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { navigateAndReset } from '@/core/navigation/navigationService';
import { setUpNotification } from '@/core/permissions/permissions';
import { Storage } from '@/core/storage/Storage';
import { getTrackingConsent, requestTrackingConsent } from '@/platform/device/trackingConsent';

import { PrivacyPolicy } from './PrivacyPolicy';

jest.mock('@/core/navigation/navigationService', () => ({ navigateAndReset: jest.fn() }));
jest.mock('@/platform/device/trackingConsent');
jest.mock('@/core/permissions/permissions', () => ({
  setUpNotification: jest.fn(),
  checkForPermission: jest.fn(),
}));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));

const open = (props: Parameters<typeof PrivacyPolicy>[0] = {}) => {
  render(<PrivacyPolicy {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Accept & proceed' }));
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getTrackingConsent).mockResolvedValue('not-determined');
  jest.mocked(requestTrackingConsent).mockResolvedValue('denied');
});

test('whoever refuses tracking has accepted all the same, and goes on to where a link led', async () => {
  const route = {
    key: 'a',
    name: 'PrivacyPolicy' as const,
    params: { screen: 'nps-survey', surveyId: 's7' },
  };
  open({ route });
  await waitFor(() =>
    expect(navigateAndReset).toHaveBeenCalledWith('AuthLoading', {
      screen: 'nps-survey',
      surveyId: 's7',
    }),
  );
  expect(requestTrackingConsent).toHaveBeenCalledTimes(1);
  expect(await Storage._retrieveDataItem('privacy_policy_accepted')).toBe(true);
});

test('over the questionnaire it only tells its host', async () => {
  const onPrivacyPolicyAccepted = jest.fn();
  open({ isRefill: true, onPrivacyPolicyAccepted });
  await waitFor(() => expect(onPrivacyPolicyAccepted).toHaveBeenCalled());
  expect(navigateAndReset).not.toHaveBeenCalled();
  expect(setUpNotification).not.toHaveBeenCalled();
});
