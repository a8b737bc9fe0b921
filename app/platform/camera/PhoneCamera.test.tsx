import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';

import { PhoneCamera } from './PhoneCamera';

const mockRunning = new Set<object>();
jest.mock('expo-camera', () => ({
  CameraView: function CameraView() {
    // Unlike a layout effect, this one lasts while a screen is frozen, as the native view does.
    jest.requireActual('react').useEffect(() => {
      const camera = {};
      mockRunning.add(camera);
      return () => mockRunning.delete(camera);
    }, []);
    return null;
  },
}));

type Routes = { Camera: undefined; Help: undefined };
const Stack = createNativeStackNavigator<Routes>();
const Camera = () => <PhoneCamera side="front" />;
const Help = () => null;

test('the camera is off while another screen covers its own', async () => {
  const navigation = createNavigationContainerRef<Routes>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false, freezeOnBlur: true }}>
        <Stack.Screen name="Camera" component={Camera} />
        <Stack.Screen name="Help" component={Help} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(mockRunning.size).toBe(1);
  await act(async () => navigation.navigate('Help'));
  expect(mockRunning.size).toBe(0);
  await act(async () => navigation.goBack());
  expect(mockRunning.size).toBe(1);
  screen.unmount();
});
