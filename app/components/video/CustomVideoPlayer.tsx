import { AppConfig } from '@/core/config/AppConfig';

import { OverlaidPlayer } from './OverlaidPlayer';
import { PhoneControlledPlayer } from './PhoneControlledPlayer';
import type { PlayerProps } from './playerProps';

type Props = Omit<PlayerProps, 'videoUri'> & {
  /** Without an address nothing is drawn. */
  videoUri?: string | null;
  /** Leaves playing to the phone's own controls. */
  useIOSPlayerControls?: boolean;
};

/** Plays one video inside a screen, and stops when the screen is left. */
export const CustomVideoPlayer = ({
  videoUri,
  useIOSPlayerControls = AppConfig.IS_IOS,
  ...player
}: Props) => {
  if (!videoUri) return null;
  const Player = useIOSPlayerControls ? PhoneControlledPlayer : OverlaidPlayer;
  return <Player key={videoUri} videoUri={videoUri} {...player} />;
};
