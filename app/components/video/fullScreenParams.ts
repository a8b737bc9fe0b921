import type { HandBack } from './playerProps';

type FullScreenParams = {
  videoUri: string;
  currentTime: number;
  muted: boolean;
  play: boolean;
  blueEnabled: boolean;
  setVideoProperties?: HandBack;
};

const isHandBack = (value: unknown): value is HandBack => typeof value === 'function';

/** What the route was opened with. Reloaded in a browser it has lost the player to go back to. */
export const readFullScreenParams = (params: object | undefined): FullScreenParams => {
  const given: Record<string, unknown> = { ...params };
  const time = Number(given.currentTime);
  return {
    videoUri: typeof given.videoUri === 'string' ? given.videoUri : '',
    currentTime: Number.isFinite(time) ? time : 0,
    muted: given.muted === true || given.muted === 'true',
    // After a reload the browser would refuse to play unasked.
    play: given.play === true,
    blueEnabled: given.blueEnabled === true || given.blueEnabled === 'true',
    setVideoProperties: isHandBack(given.setVideoProperties) ? given.setVideoProperties : undefined,
  };
};
