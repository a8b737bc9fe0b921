import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { VideoSurface } from '@/platform/VideoSurface';
import { ScaledSheet } from '@/platform/scaledSizes';
import { Icons } from '../Icons';
import { logPlayback } from './logPlayback';
import { PlayerFrame } from './PlayerFrame';
import type { PlayerProps } from './playerProps';

/** A player that is started by its own button and then left to the phone's controls. */
export const PhoneControlledPlayer = ({
  videoUri,
  navigation,
  isFullScreen = false,
  orientation,
  poster,
  resizeMode = 'cover',
  containerStyle,
  setAspectRatio,
  ...origin
}: PlayerProps) => {
  const [paused, setPaused] = useState(true);
  const [hasStarted, setHasStarted] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const fit = isFullScreen ? 'contain' : resizeMode;

  useEffect(() => navigation?.addListener('blur', () => setPaused(true)), [navigation]);

  const playInitiallyInIOS = () => {
    logPlayback(origin);
    setPaused(false);
    setHasStarted(true);
  };

  return (
    <PlayerFrame
      isFullScreen={isFullScreen}
      isLandscapeVideo={orientation === 'landscape'}
      containerStyle={containerStyle}
      poster={hasStarted ? undefined : poster}
      posterFit={fit}
      hasFailed={hasFailed}
      onTryAgain={() => setHasFailed(false)}
      video={
        <VideoSurface
          uri={videoUri}
          isPaused={paused}
          isLooping
          hasControls={!paused}
          fit={fit}
          onLoad={({ width, height }) => height > 0 && setAspectRatio?.(width / height)}
          onError={() => {
            setHasFailed(true);
            setPaused(true);
          }}
        />
      }
    >
      {paused && (
        <View style={styles.overlay}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Play"
            onPress={playInitiallyInIOS}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Icons.Entypo name="controller-play" size={32} color={Colors.WHITE} />
          </Pressable>
        </View>
      )}
    </PlayerFrame>
  );
};

const styles = ScaledSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  button: {
    width: '56@ms',
    height: '56@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '28@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
  pressed: { opacity: 0.6 },
});
