import { useVideoPlayer, VideoView } from 'expo-video';
import type { VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { onAppStateChange } from '../device/appState';

export type VideoHandle = { seek: (seconds: number) => void };

export type VideoSurfaceProps = {
  /** An address, or a film that ships with the app. */
  uri: string | number;
  isPaused: boolean;
  isMuted?: boolean;
  isLooping?: boolean;
  /** Shows the phone's own controls. */
  hasControls?: boolean;
  fit: 'contain' | 'cover';
  onLoadStart?: () => void;
  /** Width and height are 0 where the video does not tell them. */
  onLoad?: (video: { width: number; height: number; duration: number }) => void;
  onProgress?: (seconds: number) => void;
  onEnd?: () => void;
  onError?: () => void;
  ref?: Ref<VideoHandle>;
};

const PROGRESS_INTERVAL = 0.25;

const setUp = (player: VideoPlayer, isMuted: boolean, isLooping: boolean) =>
  Object.assign(player, { muted: isMuted, loop: isLooping });

const keepScreenOn = (player: VideoPlayer, keepScreenOnWhilePlaying: boolean) =>
  Object.assign(player, { keepScreenOnWhilePlaying });

const seek = (player: VideoPlayer, seconds: number) =>
  Object.assign(player, { currentTime: seconds });

/** The moving picture alone; a new address needs a new surface. */
export const VideoSurface = ({
  uri,
  isPaused,
  isMuted = false,
  isLooping = false,
  hasControls = false,
  fit,
  onLoadStart,
  onLoad,
  onProgress,
  onEnd,
  onError,
  ref,
}: VideoSurfaceProps) => {
  const player = useVideoPlayer(uri, (made) => {
    made.timeUpdateEventInterval = PROGRESS_INTERVAL;
    // Otherwise each film, even one without sound, ends the music that the person listens to.
    made.audioMixingMode = 'duckOthers';
    // Android's screen stays on for any player that has not played yet, too.
    made.keepScreenOnWhilePlaying = false;
  });
  const tellStart = useEffectEvent(() => onLoadStart?.());
  const tellLoad = useEffectEvent((duration: number, size?: { width: number; height: number }) =>
    onLoad?.({ width: size?.width ?? 0, height: size?.height ?? 0, duration }),
  );
  const tellProgress = useEffectEvent((seconds: number) => onProgress?.(seconds));
  const tellEnd = useEffectEvent(() => onEnd?.());
  const tellError = useEffectEvent(() => onError?.());

  useEffect(() => {
    const tellLoaded = (size = player.videoTrack?.size) => tellLoad(player.duration, size);
    const subscriptions = [
      player.addListener('sourceLoad', (source) =>
        tellLoaded(source.availableVideoTracks[0]?.size),
      ),
      player.addListener('timeUpdate', ({ currentTime }) => tellProgress(currentTime)),
      player.addListener('playToEnd', () => tellEnd()),
      player.addListener('statusChange', ({ status }) => status === 'error' && tellError()),
    ];
    tellStart();
    if (player.status === 'readyToPlay') tellLoaded();
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [player]);

  useEffect(() => {
    setUp(player, isMuted, isLooping);
  }, [isLooping, isMuted, player]);

  // The phone's own controls can stop it too, of which its owner does not hear.
  const isStoppedByHand = useRef(false);
  const canStopByHand = useEffectEvent(() => hasControls);

  useEffect(() => {
    if (isPaused) return;
    isStoppedByHand.current = false;
    keepScreenOn(player, true);
    player.play();
    let isInFront = true;
    const playing = player.addListener('playingChange', ({ isPlaying }) => {
      const isWaiting = player.status === 'loading';
      if (isInFront) isStoppedByHand.current = canStopByHand() && !isPlaying && !isWaiting;
    });
    // The phone stops videos of an app that goes to the background.
    const stopFollowing = onAppStateChange((state) => {
      isInFront = state === 'active';
      if (isInFront && !isStoppedByHand.current) player.play();
    });
    return () => {
      playing.remove();
      stopFollowing();
      // Also of a film that is closed: iPhones would leave the music of other apps turned down.
      player.pause();
      keepScreenOn(player, false);
    };
  }, [isPaused, player]);

  useImperativeHandle(ref, () => ({ seek: (seconds) => seek(player, seconds) }), [player]);

  return (
    <VideoView
      player={player}
      nativeControls={hasControls}
      contentFit={fit}
      surfaceType="textureView"
      style={StyleSheet.absoluteFill}
    />
  );
};
