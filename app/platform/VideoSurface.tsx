import { createVideoPlayer, VideoView } from 'expo-video';
import type { VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { onAppStateChange } from './appState';

export type VideoHandle = { seek: (seconds: number) => void };

export type VideoSurfaceProps = {
  uri: string;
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
  const [player, setPlayer] = useState<VideoPlayer | null>(null);
  const tellStart = useEffectEvent(() => onLoadStart?.());
  const tellLoad = useEffectEvent((duration: number, size?: { width: number; height: number }) =>
    onLoad?.({ width: size?.width ?? 0, height: size?.height ?? 0, duration }),
  );
  const tellProgress = useEffectEvent((seconds: number) => onProgress?.(seconds));
  const tellEnd = useEffectEvent(() => onEnd?.());
  const tellError = useEffectEvent(() => onError?.());

  useEffect(() => {
    const made = createVideoPlayer(uri);
    made.timeUpdateEventInterval = PROGRESS_INTERVAL;
    const subscriptions = [
      made.addListener('sourceLoad', ({ duration, availableVideoTracks }) =>
        tellLoad(duration, availableVideoTracks[0]?.size ?? made.videoTrack?.size),
      ),
      made.addListener('timeUpdate', ({ currentTime }) => tellProgress(currentTime)),
      made.addListener('playToEnd', () => tellEnd()),
      made.addListener('statusChange', ({ status }) => status === 'error' && tellError()),
    ];
    tellStart();
    setPlayer(made);
    return () => {
      subscriptions.forEach((subscription) => subscription.remove());
      made.release();
    };
  }, [uri]);

  useEffect(() => {
    if (player) setUp(player, isMuted, isLooping);
  }, [isLooping, isMuted, player]);

  useEffect(() => {
    if (!player) return;
    if (isPaused) {
      player.pause();
      return;
    }
    player.play();
    // The phone stops videos of an app that goes to the background.
    return onAppStateChange((state) => state === 'active' && player.play());
  }, [isPaused, player]);

  useImperativeHandle(ref, () => ({ seek: (seconds) => player && seek(player, seconds) }), [
    player,
  ]);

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
