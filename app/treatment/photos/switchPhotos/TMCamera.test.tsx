import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { logEvent } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Screen } from '@/core/navigation/ScreenProps';
import { SAVE_TREATMENT, STORE_LUMSMART_SWITCH_PHOTOS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { stream2, treatmentWith } from '@/core/treatment/rules/treatmentFixtures';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import { followPhotosElsewhere } from '@/treatment/switching/waitingSwitch';

import { TMCamera } from './TMCamera';

jest.mock('@/core/analytics/analytics');
jest.mock('@/core/navigation/navigationService');
jest.mock('@/core/treatment/treatmentImageUpload');
jest.mock('@/treatment/switching/waitingSwitch');

type Routes = { Camera: undefined; Other: undefined };
const Stack = createNativeStackNavigator();
const Other = () => null;

test('a camera whose photos arrive, and make the switch, while it is covered leads on when it is seen again', async () => {
  const treatment = treatmentWith(stream2({ photo_view_list: ['FRONT'] }), {
    id: 7,
    current_aligner: 8,
  });
  store.dispatch({ type: SAVE_TREATMENT, payload: treatment });
  for (const index of [0, 1, 2] as const) {
    const photo = { uri: `file:///${index}.jpg`, name: '', type: '', treatmentId: 7, aligner: 8 };
    store.dispatch({ type: STORE_LUMSMART_SWITCH_PHOTOS, payload: { photo, index } });
  }
  let arrive = () => {};
  jest.mocked(treatmentImageUpload).mockImplementation(async () => {
    await new Promise<void>((resolve) => (arrive = resolve));
    return {};
  });
  jest.mocked(followPhotosElsewhere).mockImplementation(async () => {
    const payload = { ...treatment, current_aligner: 9, aligner_in_effect: 9 };
    store.dispatch({ type: SAVE_TREATMENT, payload });
  });

  const navigation = createNavigationContainerRef<Routes>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ freezeOnBlur: true }}>
          <Stack.Screen name="Camera" component={TMCamera as Screen} />
          <Stack.Screen name="Other" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(screen.getByText('Submit photos now'));
  await act(async () => navigation.navigate('Other'));
  await act(async () => arrive());
  expect(followPhotosElsewhere).toHaveBeenCalled();
  expect(logEvent).toHaveBeenCalledWith(
    'lumSmart_s2_photo_submitted_success',
    expect.objectContaining({ aligner_set_number: '8/20' }),
  );
  expect(navigateTo).not.toHaveBeenCalled();

  await act(async () => navigation.goBack());
  expect(navigateTo).toHaveBeenCalledWith('TMHome', { comingFrom: 'TMCamera' });
  expect(screen.queryByText(/^Photo 1/)).toBeNull();
});
