import { NavigationContext } from '@react-navigation/native';
import { CameraView } from 'expo-camera';
import type { Ref } from 'react';
import { use, useCallback, useImperativeHandle, useRef, useSyncExternalStore } from 'react';
import { Platform, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { keepPhoto } from './photoStore';
import type { PickedPhoto } from './photos';
import { isAppInFront, onAppStateChange } from '../device/appState';
import { untilSo, withinTime } from '../device/timeLimit';
import { useQrReader } from './qrReader';

export type PhoneCameraRef = {
  /** Waits for a camera that is still starting, and fails where none comes or no photo does. */
  takePhoto(): Promise<PickedPhoto>;
};

export type PhoneCameraProps = {
  side: 'front' | 'back';
  flash?: 'off' | 'on' | 'auto';
  onReady?: () => void;
  /** There is no such camera, another app holds it, or the reader of codes did not come. */
  onError?: (message: string) => void;
  /** Reads QR codes while it is given. */
  onQrCode?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PhoneCameraRef>;
};

const START_LIMIT = 5000;
/** Slow phones work for seconds on a photo of full size. */
const PHOTO_LIMIT = 20_000;

/** After a call, another app or a dark screen, browsers can leave the picture frozen or black. */
const isPageHidden = () => Platform.OS === 'web' && !isAppInFront();

/** Outside the navigators there is no screen to be covered. */
const useIsCovered = () => {
  const navigation = use(NavigationContext);
  const follow = useCallback(
    (changed: () => void) => {
      const stops = [
        navigation?.addListener('focus', changed),
        navigation?.addListener('blur', changed),
        onAppStateChange(changed),
      ];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() === false || isPageHidden());
};

const LiveCamera = ({
  side,
  flash = 'off',
  onReady,
  onError,
  onQrCode,
  style,
  ref,
}: PhoneCameraProps) => {
  const camera = useRef<CameraView>(null);
  const runningSide = useRef<PhoneCameraProps['side']>(undefined);
  const hasReader = useQrReader(onQrCode !== undefined, () => onError?.('No reader for QR codes.'));
  const readsCodes = hasReader && onQrCode !== undefined;

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      // Asked too early, Android never answers, and an iPhone ends the app while it changes sides.
      await untilSo(START_LIMIT, () => runningSide.current === side);
      const photo = await withinTime(PHOTO_LIMIT, async () =>
        camera.current?.takePictureAsync({ quality: 0.9, imageType: 'jpg', shutterSound: false }),
      );
      // An iPhone without room for the photo gives one without an address.
      if (!photo?.uri) throw new Error('The camera was closed, or the phone is full.');
      return { uri: await keepPhoto(photo.uri) };
    },
  }));

  return (
    <CameraView
      ref={camera}
      accessibilityIgnoresInvertColors
      style={style}
      facing={side}
      flash={flash}
      // "off", the default, means "keep focusing" to phones, but "hold the focus" to browsers.
      autofocus={Platform.OS === 'web' ? 'on' : 'off'}
      // It covers the whole window in white, and stays there when the camera closes meanwhile.
      animateShutter={false}
      onCameraReady={() => {
        runningSide.current = side;
        onReady?.();
      }}
      // iPhones say only once that they are ready. After a flip they tell the other side's lenses.
      onAvailableLensesChanged={() => {
        if (runningSide.current) runningSide.current = side;
      }}
      onMountError={({ message }) => onError?.(message)}
      barcodeScannerSettings={readsCodes ? { barcodeTypes: ['qr'] } : undefined}
      onBarcodeScanned={readsCodes ? ({ data }) => onQrCode(data) : undefined}
    />
  );
};

/**
 * What the camera sees, and photos of it. Ask for the "camera" permission before drawing it, and
 * give it no `key`: on Android a camera that closes also stops the one that takes its place. It is
 * off while another screen covers its own, or people are away from their browser, and tells
 * `onReady` again afterwards.
 */
export const PhoneCamera = (props: PhoneCameraProps) => {
  // Only iOS could pause it: elsewhere a camera runs for as long as it is drawn.
  if (useIsCovered()) return <View style={props.style} />;
  // Phones' browsers, though, open the other camera only once the first is closed.
  return <LiveCamera key={Platform.OS === 'web' ? props.side : 'camera'} {...props} />;
};
