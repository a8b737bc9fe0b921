import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Screen } from '@/core/navigation/ScreenProps';
import { store } from '@/core/store/store';
import { pickPhoto, resizePhoto } from '@/platform/camera/photos';
import { ModalHost } from '@/platform/modals/ModalHost';

import { WarrantyForm } from './WarrantyForm';

jest.mock('@/core/requests/apiCall');
jest.mock('@/core/analytics/analytics');
jest.mock('@/platform/camera/photos');
jest.mock('@/core/permissions/photoPermissions', () => ({
  askForGallery: async (onGranted: () => void) => onGranted(),
}));

const Stack = createNativeStackNavigator();

test('of photos that are made smaller at the same time, the first two stay', async () => {
  const shrink = new Map<string, () => void>();
  jest
    .mocked(resizePhoto)
    .mockImplementation(
      (uri) => new Promise((resolve) => shrink.set(uri, () => resolve({ uri, size: 1 }))),
    );
  render(
    <Provider store={store}>
      <NavigationContainer>
        <ModalHost>
          <Stack.Navigator>
            <Stack.Screen name="WarrantyForm" component={WarrantyForm as Screen} />
          </Stack.Navigator>
        </ModalHost>
      </NavigationContainer>
    </Provider>,
  );
  for (const name of ['box', 'receipt', 'bill']) {
    jest.mocked(pickPhoto).mockResolvedValue({ uri: `file:///${name}.jpg`, size: 1 });
    fireEvent.press(await screen.findByText('Upload file'));
    await act(async () => fireEvent.press(await screen.findByText('Photo library')));
  }
  for (const name of ['receipt', 'box', 'bill'])
    await act(async () => shrink.get(`file:///${name}.jpg`)?.());
  const photos = screen.getAllByLabelText(/^Delete /).map((each) => each.props.accessibilityLabel);
  expect(photos).toEqual(['Delete receipt.jpg', 'Delete box.jpg']);
});
