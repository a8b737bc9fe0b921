import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useRef } from 'react';

import type * as Phone from './VideoSurface';

/** The browser's own player; a new address needs a new surface. */
export const VideoSurface: typeof Phone.VideoSurface = ({ uri, isPaused, fit, ref, ...props }) => {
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
      muted={props.isMuted}
      loop={props.isLooping}
      controls={props.hasControls}
      playsInline
      preload="auto"
      disablePictureInPicture
      onLoadStart={() => props.onLoadStart?.()}
      onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight, duration } }) =>
        props.onLoad?.({ width: videoWidth, height: videoHeight, duration })
      }
      onTimeUpdate={({ currentTarget }) => props.onProgress?.(currentTarget.currentTime)}
      onEnded={() => props.onEnd?.()}
      onError={() => props.onError?.()}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: fit }}
    />
  );
};
