import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/scaledSizes';
import { LoadFailure } from '../LoadFailure';

type Props = {
  isFullScreen?: boolean;
  isLandscapeVideo?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shown until there is something to see of the video. */
  poster?: string | ImageSourcePropType;
  posterFit: 'contain' | 'cover';
  video: ReactNode;
  hasFailed: boolean;
  onTryAgain: () => void;
  /** What lies over the video. */
  children: ReactNode;
};

export const PlayerFrame = ({
  isFullScreen = false,
  isLandscapeVideo = false,
  containerStyle = styles.box,
  poster,
  posterFit,
  video,
  hasFailed,
  onTryAgain,
  children,
}: Props) => (
  <View
    style={[
      isFullScreen ? StyleSheet.absoluteFill : [styles.inline, containerStyle],
      !isFullScreen && isLandscapeVideo && styles.landscape,
    ]}
  >
    {!hasFailed && video}
    {poster ? (
      <Image
        source={typeof poster === 'string' ? { uri: poster } : poster}
        resizeMode={posterFit}
        style={[StyleSheet.absoluteFill, styles.poster]}
      />
    ) : null}
    {hasFailed ? (
      <LoadFailure
        isOnDark
        message={translations.video_not_available}
        onTryAgain={onTryAgain}
        style={styles.failure}
      />
    ) : (
      children
    )}
  </View>
);

const styles = ScaledSheet.create({
  inline: { width: '100%', flexGrow: 1, overflow: 'hidden' },
  box: { borderRadius: 10, backgroundColor: Colors.LIGHT_GRAY },
  landscape: { minHeight: 200 },
  poster: { width: '100%', height: '100%' },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: Colors.JAGUAR },
});
