import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import type { CameraViewProps } from 'expo-camera';
import { createRef } from 'react';

import { PhoneCamera } from './PhoneCamera';
import type { PhoneCameraRef } from './PhoneCamera';

/** What the phone's cameras were last told, while they run. */
const mockRunning = new Map<object, CameraViewProps>();
const mockTakePicture = jest.fn(async () => ({ uri: 'file:///photo.jpg' }));

jest.mock('expo-camera', () => ({
  CameraView: function CameraView({ ref, ...props }: CameraViewProps & { ref: never }) {
    const { useEffect, useImperativeHandle, useState } = jest.requireActual('react');
    const [camera] = useState({});
    useImperativeHandle(ref, () => ({ takePictureAsync: mockTakePicture }));
    // Unlike a layout effect, this one lasts while a screen is frozen, as the native view does.
    useEffect(() => {
      mockRunning.set(camera, props);
    });
    useEffect(() => () => mockRunning.delete(camera), [camera]);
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

describe('the shutter', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    mockTakePicture.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  const told = () => {
    const [props, ...others] = mockRunning.values();
    expect(others).toEqual([]);
    return props;
  };
  const press = (camera: { current: PhoneCameraRef | null }) => {
    const photo = camera.current?.takePhoto();
    const outcome = photo?.then(
      ({ uri }) => uri,
      () => 'none',
    );
    return async (wait: number) => {
      await act(() => jest.advanceTimersByTimeAsync(wait));
      return mockTakePicture.mock.calls.length ? outcome : undefined;
    };
  };

  test.each(['onCameraReady', 'onAvailableLensesChanged'] as const)(
    'waits for the camera to start, and after a flip for the other side by %s',
    async (flipped) => {
      const camera = createRef<PhoneCameraRef>();
      render(<PhoneCamera ref={camera} side="front" />);
      const early = press(camera);
      told()?.onAvailableLensesChanged?.({ lenses: [] });
      expect(await early(1000)).toBeUndefined();
      told()?.onCameraReady?.();
      expect(await early(100)).toBe('file:///photo.jpg');

      mockTakePicture.mockClear();
      screen.rerender(<PhoneCamera ref={camera} side="back" />);
      const afterFlip = press(camera);
      expect(await afterFlip(1000)).toBeUndefined();
      told()?.[flipped]?.({ lenses: [] });
      expect(await afterFlip(100)).toBe('file:///photo.jpg');
    },
  );

  test('gives up on a camera that never starts, and on a photo that never comes', async () => {
    const camera = createRef<PhoneCameraRef>();
    render(<PhoneCamera ref={camera} side="front" />);
    const unstarted = expect(camera.current?.takePhoto()).rejects.toThrow('5 seconds');
    await act(() => jest.advanceTimersByTimeAsync(5000));
    await unstarted;
    expect(mockTakePicture).not.toHaveBeenCalled();

    told()?.onCameraReady?.();
    mockTakePicture.mockReturnValueOnce(new Promise(() => {}));
    const lost = expect(camera.current?.takePhoto()).rejects.toThrow('20 seconds');
    await act(() => jest.advanceTimersByTimeAsync(20_000));
    await lost;
  });

  test('fails on a full iPhone, whose photo has no address', async () => {
    const camera = createRef<PhoneCameraRef>();
    render(<PhoneCamera ref={camera} side="front" />);
    told()?.onCameraReady?.();
    mockTakePicture.mockResolvedValueOnce({} as never);
    await expect(camera.current?.takePhoto()).rejects.toThrow('full');
  });
});
