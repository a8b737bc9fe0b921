import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

import type { Routes } from '@/core/navigation/params/Routes';

import type { PlaybackOrigin } from './logPlayback';

/** What a player uses of its screen's navigation. */
export type HostNavigation = {
  addListener: (event: 'blur', listener: () => void) => () => void;
  navigate: (route: 'VideoFullScreen', params: Routes['VideoFullScreen']) => void;
};

export type HandBack = (currentTime: number, muted: boolean, play: boolean) => void;

export type PlayerProps = PlaybackOrigin & {
  videoUri: string;
  navigation?: HostNavigation;
  /** Tells several players of one screen apart; 0 takes no part. */
  id?: number | null;
  /** Turning false stops the player. */
  isActive?: boolean;
  /** Called with `id` whenever this player starts. */
  setActive?: (id: number) => void;
  blueEnabled?: boolean;
  isFullScreen?: boolean;
  closeFullScreen?: () => void;
  /** Hands position, sound and play state back to the player that opened the full screen. */
  setVideoProperties?: HandBack;
  /** Where to start, in seconds. */
  currentTime?: number;
  muted?: boolean;
  /** Plays at once. */
  play?: boolean;
  orientation?: 'portrait' | 'landscape';
  poster?: string | ImageSourcePropType;
  resizeMode?: 'cover' | 'contain';
  containerStyle?: StyleProp<ViewStyle>;
  showLoader?: boolean;
  /** Called with the width divided by the height whenever a video has loaded. */
  setAspectRatio?: (ratio: number) => void;
};
