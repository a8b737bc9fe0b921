import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { ModalHost } from '@/platform/modals/ModalHost';

import { CustomBottomSheet } from './CustomBottomSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a sheet that closes as the next screen opens says once that it is gone, and stays gone', async () => {
  type Routes = { Dashboard: undefined; Camera: undefined };
  const Stack = createNativeStackNavigator<Routes>();
  const navigation = createNavigationContainerRef<Routes>();
  const onModalHide = jest.fn();
  const Dashboard = () => {
    const [isVisible, setIsVisible] = useState(true);
    const openCamera = () => {
      setIsVisible(false);
      navigation.navigate('Camera');
    };
    return (
      <CustomBottomSheet isVisible={isVisible} onModalHide={onModalHide}>
        <Text onPress={openCamera}>Take photos</Text>
      </CustomBottomSheet>
    );
  };
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ freezeOnBlur: true, headerShown: false }}>
        <Stack.Screen name="Dashboard" component={Dashboard} />
        <Stack.Screen name="Camera">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: ModalHost },
  );
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
  await settle();

  fireEvent.press(screen.getByText('Take photos'));
  expect(onModalHide).not.toHaveBeenCalled();
  await settle();
  expect(onModalHide).toHaveBeenCalledTimes(1);

  await act(async () => navigation.goBack());
  await settle();
  expect(screen.queryByText('Take photos', { includeHiddenElements: true })).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});
