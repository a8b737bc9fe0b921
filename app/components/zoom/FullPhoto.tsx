import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';
import { LoadFailure } from '../loading/LoadFailure';

type Props = {
  uri?: string;
  /** Without one, the frame names the photo. */
  label?: string;
  /** Lies around the photo, but not around its failure: a zoom would take the button's touches. */
  frame?: (photo: ReactNode) => ReactNode;
  style: StyleProp<ViewStyle>;
};

/** A photo from an address, whole and on a dark ground, with its wait and its failure. */
export const FullPhoto = ({ uri, label, frame = (photo) => photo, style }: Props) => {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  // In the browser, new handlers would load the picture anew.
  const [handlers] = useState({
    onLoad: () => setStatus('shown'),
    onError: () => setStatus('failed'),
  });
  // A picture's own request has no time limit.
  useEffect(() => {
    if (status !== 'loading') return;
    const timer = setTimeout(handlers.onError, REQUEST_TIME_LIMIT);
    return () => clearTimeout(timer);
  }, [handlers, status]);

  if (status === 'failed')
    return (
      <LoadFailure
        isOnDark
        message={translations.something_wrong}
        onTryAgain={() => setStatus('loading')}
        style={style}
      />
    );
  return (
    <View style={style}>
      {frame(
        <Image
          {...(label ? { accessible: true, accessibilityLabel: label } : { 'aria-hidden': true })}
          source={{ uri }}
          resizeMode="contain"
          fadeDuration={0}
          style={styles.photo}
          {...handlers}
        />,
      )}
      {status === 'loading' && (
        <ActivityIndicator
          aria-label={translations.loading}
          size="large"
          color={Colors.LIGHT_BLUE}
          style={[StyleSheet.absoluteFill, styles.spinner]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%' },
  spinner: { pointerEvents: 'none' },
});
