import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

type Props = {
  uri: string;
  fit: 'cover' | 'contain';
  /** Keeps the detail that only shows once it is enlarged. */
  isZoomable?: boolean;
  onLoad?: () => void;
  onError?: () => void;
};

/**
 * A picture that is on the device only while it is drawn; it fills what it stands in.
 * React Native's own `Image` cannot be kept from writing to the phone's disk.
 */
export const PrivatePicture = ({
  uri,
  fit,
  isZoomable = false,
  onLoad,
  onError,
}: Props): ReactNode => (
  <Image
    source={{ uri }}
    cachePolicy="none"
    contentFit={fit}
    allowDownscaling={!isZoomable}
    onLoad={onLoad}
    onError={onError}
    style={StyleSheet.absoluteFill}
  />
);
