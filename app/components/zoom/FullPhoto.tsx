import { useCallback, useEffect, useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator, Image, Platform, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';
import { useTimeout } from '@/platform/device/useTimeout';
import { PrivatePicture } from '@/platform/media/PrivatePicture';
import { sharpUpTo } from '@/platform/media/sharpUpTo';

import { LoadFailure } from '../loading/LoadFailure';
import { MAX_SCALE, ZoomView } from './ZoomView';
import type { ZoomHandle } from './ZoomView';

type Props = {
  uri?: string;
  label: string;
  /** Somebody else's photo, of which no copy stays on the device. */
  isPrivate?: boolean;
  /** Lets it be enlarged. */
  zoom?: { maxScale?: number; onZoomedChange?: (isZoomed: boolean) => void };
  /** False beside the one in view, where it goes back to its own size. */
  isShown?: boolean;
  /** In place of the spinner. */
  loader?: ReactNode;
  style: StyleProp<ViewStyle>;
};

/** A photo from an address, whole and on a dark ground, with its wait and its failure. */
export const FullPhoto = ({
  uri,
  label,
  isPrivate = false,
  zoom,
  isShown = true,
  loader = <Spinner />,
  style,
}: Props) => {
  const zoomView = useRef<ZoomHandle>(null);
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  // In the browser, new handlers would load the picture anew.
  const onLoad = useCallback(() => setStatus('shown'), []);
  const onError = useCallback(() => {
    // Or the pager around it would go on standing still.
    zoomView.current?.reset();
    setStatus('failed');
  }, []);
  // A picture's own request has no time limit.
  useTimeout(onError, REQUEST_TIME_LIMIT, status === 'loading');
  useEffect(() => {
    if (!isShown) zoomView.current?.reset();
  }, [isShown]);

  if (!uri || status === 'failed')
    return (
      <LoadFailure
        isOnDark
        message={translations.photo_not_loaded}
        onTryAgain={() => setStatus('loading')}
        style={style}
      />
    );

  const maxScale = zoom ? (zoom.maxScale ?? MAX_SCALE) : 1;
  const photo = isPrivate ? (
    <PrivatePicture uri={uri} fit="contain" maxZoom={maxScale} onLoad={onLoad} onError={onError} />
  ) : (
    <Image
      aria-hidden
      accessibilityIgnoresInvertColors
      source={{ uri }}
      resizeMode="contain"
      fadeDuration={0}
      // Android shows it in its full size, whatever the view's.
      style={Platform.OS === 'ios' ? sharpUpTo(maxScale) : styles.fill}
      onLoad={onLoad}
      onError={onError}
    />
  );
  return (
    <View style={style}>
      {zoom ? (
        <ZoomView {...zoom} ref={zoomView} accessibilityLabel={label} style={styles.fill}>
          {photo}
        </ZoomView>
      ) : (
        <View accessible role="img" aria-label={label} style={styles.fill}>
          {photo}
        </View>
      )}
      {status === 'loading' && loader}
    </View>
  );
};

const Spinner = () => (
  <ActivityIndicator
    aria-label={translations.loading}
    size="large"
    color={Colors.LIGHT_BLUE}
    style={[StyleSheet.absoluteFill, styles.spinner]}
  />
);

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  spinner: { pointerEvents: 'none' },
});
