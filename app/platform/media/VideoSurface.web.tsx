import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useRef } from 'react';

import type * as Phone from './VideoSurface';

/** The browser's own player; a new address needs a new surface. */
export const VideoSurface: typeof Phone.VideoSurface = ({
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
}) => {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (isPaused) video.current?.pause();
    // A play that a pause overtakes is refused, and so is one that nobody asked for by a press.
    else void video.current?.play().catch(() => undefined);
  }, [isPaused]);

  useImperativeHandle(
    ref,
    () => ({
      seek: (seconds) => {
        if (video.current) video.current.currentTime = seconds;
      },
    }),
    [],
  );

  return (
    <video
      ref={video}
      src={typeof uri === 'string' ? uri : Asset.fromModule(uri).uri}
      muted={isMuted}
      loop={isLooping}
      controls={hasControls}
      playsInline
      preload="auto"
      disablePictureInPicture
      onLoadStart={() => onLoadStart?.()}
      onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight, duration } }) =>
        onLoad?.({ width: videoWidth, height: videoHeight, duration })
      }
      onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
      onEnded={() => onEnd?.()}
      onError={() => onError?.()}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: fit }}
    />
  );
};
