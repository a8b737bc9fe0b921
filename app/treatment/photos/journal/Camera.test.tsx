import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { GET_TREATMENT_SUCCESS, GET_USER_DETAILS_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { Camera } from './Camera';

jest.mock('@/core/requests/apiCall');
jest.mock('@/core/analytics/analytics');

test.each([
  ['SG', 'http://localhost/outside', true],
  ['SG', '', false],
  // There the care team chats in LINE.
  ['JP', '', true],
])(
  'in %s, with stand-ins at "%s", the chat shows beside the photos: %s',
  async (country, address, has) => {
    jest.replaceProperty(process.env, 'EXPO_PUBLIC_STAND_INS_URL', address);
    store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res: { data: { countryId: country } } });
    store.dispatch({ type: GET_TREATMENT_SUCCESS, res: { id: 'one' } });
    render(
      <Provider store={store}>
        <NavigationContainer>
          <Camera />
        </NavigationContainer>
      </Provider>,
    );
    await screen.findByText('Something went wrong');
    expect(screen.queryByLabelText('Chat Icon') !== null).toBe(has);
  },
);
