import { useState } from 'react';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';
import { useTimeout } from '@/platform/device/useTimeout';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { VideoSurface } from '@/platform/media/VideoSurface';
import type { VideoSurfaceProps } from '@/platform/media/VideoSurface';

import { HeaderBar } from '../layout/HeaderBar';
import { LoadFailure } from '../loading/LoadFailure';
import type { PlayerProps } from './playerProps';

type Props = Pick<
  PlayerProps,
  'isFullScreen' | 'orientation' | 'poster' | 'resizeMode' | 'containerStyle'
> & {
  video: Omit<VideoSurfaceProps, 'fit' | 'onError'>;
  /** From then on the video shows in place of its poster. */
  hasStarted: boolean;
  onFail: () => void;
  /** What lies over the video. */
  children: ReactNode;
};

/** A video in its box, or that it cannot be shown. */
export const PlayerFrame = ({
  isFullScreen = false,
  orientation = 'portrait',
  poster,
  resizeMode = 'cover',
  containerStyle = styles.box,
  video,
  hasStarted,
  onFail,
  children,
}: Props) => {
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const fit = isFullScreen ? 'contain' : resizeMode;
  const fail = () => {
    setHasFailed(true);
    setIsLoaded(false);
    onFail();
  };
  const onLoad: VideoSurfaceProps['onLoad'] = (loaded) => {
    setIsLoaded(true);
    video.onLoad?.(loaded);
  };

  // Left to themselves, players wait without end for a server that is silent.
  useTimeout(fail, REQUEST_TIME_LIMIT, !isLoaded && !hasFailed);

  return (
    <View
      style={[
        isFullScreen ? StyleSheet.absoluteFill : [styles.inline, containerStyle],
        !isFullScreen && orientation === 'landscape' && styles.landscape,
      ]}
    >
      {!hasFailed && <VideoSurface {...video} fit={fit} onLoad={onLoad} onError={fail} />}
      {poster && !hasStarted ? (
        <Image
          source={typeof poster === 'string' ? { uri: poster } : poster}
          resizeMode={fit}
          style={[StyleSheet.absoluteFill, styles.poster]}
        />
      ) : null}
      {hasFailed ? (
        <>
          <LoadFailure
            isOnDark
            message={translations.video_not_available}
            onTryAgain={() => setHasFailed(false)}
            style={styles.failure}
          />
          {/* The button that leaves the full screen has gone with the other controls. */}
          {isFullScreen && <HeaderBar isOnDark />}
        </>
      ) : (
        children
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  inline: { width: '100%', flexGrow: 1, overflow: 'hidden' },
  box: { borderRadius: 10, backgroundColor: Colors.LIGHT_GRAY },
  landscape: { minHeight: 200 },
  poster: { width: '100%', height: '100%' },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: Colors.JAGUAR },
});
