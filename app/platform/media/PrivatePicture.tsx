import { Image } from 'expo-image';
import type { ReactNode } from 'react';

import { sharpUpTo } from './sharpUpTo';

type Props = {
  uri: string;
  fit: 'cover' | 'contain';
  /** How many times its frame it may be enlarged, and still be sharp. */
  maxZoom?: number;
  onLoad?: () => void;
  onError?: () => void;
};

/**
 * A picture that is on the device only while it is drawn; it fills what it stands in.
 * React Native's own `Image` cannot be kept from writing to the phone's disk.
 */
export const PrivatePicture = ({ uri, fit, maxZoom = 1, onLoad, onError }: Props): ReactNode => (
  <Image
    accessibilityIgnoresInvertColors
    source={{ uri }}
    cachePolicy="none"
    contentFit={fit}
    onLoad={onLoad}
    onError={onError}
    style={sharpUpTo(maxZoom)}
  />
);
