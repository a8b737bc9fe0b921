import { NavigationContext } from '@react-navigation/native';
import { CameraView } from 'expo-camera';
import type { Ref } from 'react';
import { use, useCallback, useImperativeHandle, useRef, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { keepPhoto } from './photoStore';
import type { PickedPhoto } from './photos';
import { isRecord } from '../outside/shared/records';
import { useQrReader } from './qrReader';

export type PhoneCameraRef = { takePhoto(): Promise<PickedPhoto> };

export type PhoneCameraProps = {
  side: 'front' | 'back';
  flash?: 'off' | 'on' | 'auto';
  /** 0 (all that the camera sees) to 1 (as near as it can) */
  zoom?: number;
  onReady?: () => void;
  /** There is no such camera, another app holds it, or the reader of codes did not come. */
  onError?: (message: string) => void;
  /** Reads QR codes while it is given. */
  onQrCode?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PhoneCameraRef>;
};

const PAUSE = 100;
const LONGEST_WAIT = 5000;

const isNotReady = (error: unknown) => isRecord(error) && error.code === 'ERR_CAMERA_NOT_READY';

/** A browser's camera says that it is ready a moment before it has a picture to give. */
const whenReady = async <Photo,>(take: () => Promise<Photo>, waited = 0): Promise<Photo> => {
  try {
    return await take();
  } catch (error) {
    if (!isNotReady(error) || waited >= LONGEST_WAIT) throw error;
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    return whenReady(take, waited + PAUSE);
  }
};

/** Outside the navigators there is no screen to be covered. */
const useIsCovered = () => {
  const navigation = use(NavigationContext);
  const follow = useCallback(
    (changed: () => void) => {
      const stops = [
        navigation?.addListener('focus', changed),
        navigation?.addListener('blur', changed),
      ];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() === false);
};

/**
 * What the camera sees, and photos of it. Ask for the "camera" permission before drawing it. It is
 * off while another screen covers its own, and tells `onReady` again afterwards.
 */
export const PhoneCamera = ({
  side,
  flash = 'off',
  zoom = 0,
  onReady,
  onError,
  onQrCode,
  style,
  ref,
}: PhoneCameraProps) => {
  const camera = useRef<CameraView>(null);
  const isCovered = useIsCovered();
  const hasReader = useQrReader(onQrCode !== undefined, () => onError?.('No reader for QR codes.'));
  const readsCodes = hasReader && onQrCode !== undefined;
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const photo = await whenReady(async () =>
        camera.current?.takePictureAsync({ quality: 1, imageType: 'jpg', shutterSound: false }),
      );
      if (!photo) throw new Error('The camera is not ready.');
      const { width, height, uri } = photo;
      return { uri: await keepPhoto(uri), width, height, mimeType: 'image/jpeg' };
    },
  }));
  // Only iOS could pause it: elsewhere a camera runs for as long as it is drawn.
  if (isCovered) return <View style={style} />;
  return (
    <CameraView
      ref={camera}
      style={style}
      facing={side}
      flash={flash}
      zoom={zoom}
      onCameraReady={onReady}
      onMountError={({ message }) => onError?.(message)}
      barcodeScannerSettings={readsCodes ? { barcodeTypes: ['qr'] } : undefined}
      onBarcodeScanned={readsCodes ? ({ data }) => onQrCode(data) : undefined}
    />
  );
};
