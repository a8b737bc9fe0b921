import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { RouteNames } from '@/core/navigation/RouteNames';
import type { VideoHandle } from '@/platform/media/VideoSurface';

import { useScreenReader } from '../layout/useScreenReader';
import { ControlsOverlay } from './ControlsOverlay';
import { logPlayback } from './logPlayback';
import { PlayerControls } from './PlayerControls';
import { PlayerFrame } from './PlayerFrame';
import type { HandBack, PlayerProps } from './playerProps';
import { ProgressBar } from './ProgressBar';

const HIDE_AFTER = 2000;
const REWIND_AFTER = 500;

/** A player with the app's own controls over the video. */
export const OverlaidPlayer = (props: PlayerProps) => {
  const {
    videoUri,
    navigation,
    id,
    isActive = true,
    setActive,
    blueEnabled = false,
    isFullScreen = false,
    closeFullScreen,
    setVideoProperties,
    currentTime: startTime = 0,
    muted: startsMuted = false,
    play: startsPlaying = false,
    showLoader = false,
    setAspectRatio,
  } = props;
  const video = useRef<VideoHandle>(null);
  const position = useRef(startTime);
  const [currentTime, setCurrentTime] = useState(startTime);
  const [duration, setDuration] = useState(0);
  const [muted, setMuted] = useState(startsMuted);
  const [play, setPlay] = useState(startsPlaying);
  const [isLoading, setIsLoading] = useState(true);
  const [restart, setRestart] = useState(false);
  const [hasStarted, setHasStarted] = useState(startsPlaying);
  const [areControlsWanted, setAreControlsShown] = useState(true);
  // It finds nothing that has faded, nor the video whose press brings them back.
  const isScreenReaderOn = useScreenReader();
  const areControlsShown = areControlsWanted || isScreenReaderOn;
  // Whether it played before the finger came down on the slider.
  const [slide, setSlide] = useState<{ played: boolean } | null>(null);
  const rewindTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const handBackTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const [wasActive, setWasActive] = useState(isActive);
  if (wasActive !== isActive) {
    setWasActive(isActive);
    if (!isActive) setPlay(false);
  }

  useEffect(
    () => () => {
      clearTimeout(rewindTimer.current);
      clearTimeout(handBackTimer.current);
    },
    [],
  );

  useEffect(
    () =>
      navigation?.addListener('blur', () => {
        setPlay(false);
        setAreControlsShown(true);
      }),
    [navigation],
  );

  // Any change of these gives the controls their full time again.
  useEffect(() => {
    if (!play || slide) return;
    const timer = setTimeout(() => setAreControlsShown(false), HIDE_AFTER);
    return () => clearTimeout(timer);
  }, [areControlsWanted, muted, play, restart, slide]);

  const moveTo = (seconds: number) => {
    clearTimeout(rewindTimer.current);
    position.current = seconds;
    setCurrentTime(seconds);
    video.current?.seek(seconds);
  };

  const showControls = () => {
    setCurrentTime(position.current);
    setAreControlsShown(true);
  };
  const startPlaying = () => {
    if (id) setActive?.(id);
    setPlay(true);
    setHasStarted(true);
    logPlayback(props);
  };
  const stopPlaying = () => {
    setPlay(false);
    showControls();
  };
  const handlePlayPause = () => (play ? stopPlaying() : startPlaying());

  const onRestart = () => {
    setRestart(false);
    moveTo(0);
    startPlaying();
  };

  const onLoad = (loaded: { width: number; height: number; duration: number }) => {
    if (loaded.height > 0) setAspectRatio?.(loaded.width / loaded.height);
    setMuted(startsMuted);
    setDuration(loaded.duration);
    setIsLoading(false);
    const from = startTime || position.current;
    if (from) moveTo(from);
  };

  const onEnd = () => {
    setRestart(true);
    setPlay(false);
    showControls();
    rewindTimer.current = setTimeout(() => moveTo(0), REWIND_AFTER);
  };

  // The clock is drawn only while it can be seen.
  const onProgress = (seconds: number) => {
    position.current = seconds;
    if (areControlsShown && !slide) setCurrentTime(seconds);
  };

  const onSeek = ({ seekTime }: { seekTime: number }) => {
    if (seekTime !== duration) setRestart(false);
    moveTo(seekTime);
  };
  const onSlideStart = () => {
    setSlide({ played: play });
    handlePlayPause();
  };
  const onSlideComplete = () => {
    setSlide(null);
    // The video may have ended under the finger: what counts is how it was before.
    if (slide?.played !== play) handlePlayPause();
  };

  const updateVideoProperties: HandBack = (time, isMuted, isPlaying) => {
    moveTo(time);
    setMuted(isMuted);
    setPlay(isPlaying);
    if (isPlaying) setHasStarted(true);
    clearTimeout(handBackTimer.current);
    handBackTimer.current = setTimeout(() => setAreControlsShown(false), HIDE_AFTER);
  };

  const handleFullScreen = () => {
    if (isFullScreen) {
      setVideoProperties?.(position.current, muted, play);
      closeFullScreen?.();
      return;
    }
    navigation?.navigate(RouteNames.VIDEO_FULL_SCREEN, {
      videoUri,
      currentTime: position.current,
      muted,
      play,
      blueEnabled,
      setVideoProperties: updateVideoProperties,
    });
  };

  return (
    <PlayerFrame
      {...props}
      hasStarted={hasStarted}
      onFail={() => setPlay(false)}
      video={{
        ref: video,
        uri: videoUri,
        isPaused: !play,
        isMuted: muted,
        onLoadStart: () => setIsLoading(true),
        onLoad,
        onProgress,
        onEnd,
      }}
    >
      <Pressable
        accessible={false}
        focusable={false}
        tabIndex={-1}
        onPress={() => (areControlsShown ? setAreControlsShown(false) : showControls())}
        style={[StyleSheet.absoluteFill, { cursor: 'auto' }]}
        testID="video-surface"
      />
      <ControlsOverlay
        isShown={areControlsShown}
        isFullScreen={isFullScreen}
        onFocus={showControls}
      >
        <PlayerControls
          playing={play}
          restart={restart}
          isLoading={isLoading}
          showLoader={showLoader}
          isFullScreen={isFullScreen}
          blueEnabled={blueEnabled}
          onPlay={handlePlayPause}
          onPause={handlePlayPause}
          onRestart={onRestart}
        />
        <ProgressBar
          currentTime={currentTime}
          duration={duration}
          muted={muted}
          isFullScreen={isFullScreen}
          blueEnabled={blueEnabled}
          onSlideStart={onSlideStart}
          onSlideComplete={onSlideComplete}
          onSlideCapture={onSeek}
          handleMute={() => setMuted(!muted)}
          onFullScreen={handleFullScreen}
        />
      </ControlsOverlay>
    </PlayerFrame>
  );
};
