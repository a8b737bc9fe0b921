import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { logPlayback } from './logPlayback';
import { PlayerControls } from './PlayerControls';
import { PlayerFrame } from './PlayerFrame';
import type { PlayerProps } from './playerProps';

/** A player that is started by its own button and then left to the phone's controls. */
export const PhoneControlledPlayer = (props: PlayerProps) => {
  const { videoUri, navigation, setAspectRatio } = props;
  const [paused, setPaused] = useState(true);
  const [hasStarted, setHasStarted] = useState(false);

  useEffect(() => navigation?.addListener('blur', () => setPaused(true)), [navigation]);

  const playInitiallyInIOS = () => {
    logPlayback(props);
    setPaused(false);
    setHasStarted(true);
  };

  return (
    <PlayerFrame
      {...props}
      hasStarted={hasStarted}
      onFail={() => setPaused(true)}
      video={{
        uri: videoUri,
        isPaused: paused,
        isLooping: true,
        hasControls: !paused,
        onLoad: ({ width, height }) => height > 0 && setAspectRatio?.(width / height),
      }}
    >
      {paused && (
        <View style={styles.overlay}>
          <PlayerControls blueEnabled onPlay={playInitiallyInIOS} />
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
});
