import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { getUserDetails } from '@/core/requests/CoreApi';
import { editProfile } from '@/core/requests/UserApi';
import { store } from '@/core/store/store';
import { loadNumberingPlans } from '@/core/validation/phoneNumber';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { DeleteAccount } from './DeleteAccount';
import { EditProfile } from './EditProfile';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useFocusEffect: () => {},
}));

const fetched = jest.spyOn(globalThis, 'fetch');
const answerWith = (status: number, text: string) =>
  fetched.mockResolvedValue({ status, text: async () => text } as Response);

const confirmation = () => screen.queryByText(/received your request/);
const pressDelete = () =>
  fireEvent.press(screen.getByRole('button', { name: 'Delete my account' }));

test('an account is only called deleted where the reply or its state says so', async () => {
  const props = { navigation: { goBack: jest.fn() }, route: { key: 'a', name: 'DeleteAccount' } };
  render(<DeleteAccount {...(props as unknown as Parameters<typeof DeleteAccount>[0])} />);
  answerWith(200, '');
  pressDelete();
  expect(fetched).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('checkbox'));
  pressDelete();
  await waitFor(() => expect(showSystemAlert).toHaveBeenCalledTimes(1));
  expect(confirmation()).toBeNull();

  fetched.mockImplementation(async (address) => {
    const isState = String(address).endsWith('/users/state');
    const text = isState ? '{"state":"DELETED_INITIATED"}' : '';
    return { status: isState ? 200 : 504, text: async () => text } as Response;
  });
  pressDelete();
  await waitFor(() => expect(confirmation()).toBeTruthy());
  expect(showSystemAlert).toHaveBeenCalledTimes(1);
});

test('a profile that was accepted without a word is saved, and says nothing about the record', async () => {
  const answers = [];
  for (const [status, text] of [
    [204, ''],
    [200, ''],
    [200, '{"data":{"id":"1"}}'],
  ] as const) {
    answerWith(status, text);
    answers.push(await editProfile({}));
  }
  expect(answers).toEqual([{}, {}, { data: { id: '1' } }]);
});

test('a profile that comes late leaves what was typed', async () => {
  await loadNumberingPlans();
  answerWith(200, '{"data":{"id":"1","appFirstName":"Wira"}}');
  const props = { navigation: {}, route: { key: 'a', name: 'EditProfile' } };
  render(
    <Provider store={store}>
      <EditProfile {...(props as unknown as Parameters<typeof EditProfile>[0])} />
    </Provider>,
  );
  fireEvent.changeText(await screen.findByDisplayValue('Wira'), 'Wirawan');
  await act(getUserDetails);
  expect(screen.getByDisplayValue('Wirawan')).toBeTruthy();
});
