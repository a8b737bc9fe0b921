import { use, useEffect, useState } from 'react';
import { ActivityIndicator, Image, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { HeaderBar } from '@/components/layout/HeaderBar';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';

/** The photo of a review, over the whole screen. */
export const ImagePreview = ({ route }: ScreenProps<'ImagePreview'>) => {
  const insets = use(SafeAreaInsetsContext);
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

  return (
    <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
      <StatusBar barStyle="light-content" />
      <HeaderBar isOnDark />
      {status === 'failed' ? (
        <LoadFailure
          isOnDark
          message={translations.something_wrong}
          onTryAgain={() => setStatus('loading')}
          style={styles.fill}
        />
      ) : (
        <Image
          accessible
          accessibilityLabel={translations.photo_of_review}
          source={{ uri: route.params.imageUrl }}
          resizeMode="contain"
          style={styles.fill}
          {...handlers}
        />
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
  screen: { flex: 1, backgroundColor: Colors.JAGUAR_75 },
  fill: { flex: 1, width: '100%' },
  spinner: { pointerEvents: 'none' },
});
