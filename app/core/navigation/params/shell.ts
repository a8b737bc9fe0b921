import type { Id } from '@/core/records/Id';

export type ShellRoutes = {
  /** Links and push messages enter here as they came: the start router checks what they say. */
  AuthLoading:
    | {
        screen?: unknown;
        type?: unknown;
        notification?: unknown;
        surveyId?: unknown;
        params?: unknown;
        deepLinkData?: unknown;
        /** False leaves out the notification whose tap launched the app. */
        shouldShowNotification?: boolean;
      }
    | undefined;
  OnBoarding: undefined;
  /** With the link that waits for the consent. */
  PrivacyPolicy: { screen: string; surveyId?: Id } | undefined;
  IntercomChatInfo: undefined;
  VideoFullScreen: {
    videoUri: string;
    currentTime?: number;
    muted?: boolean;
    play?: boolean;
    blueEnabled?: boolean;
    /** Hands the playback back to the player that opened the full screen. */
    setVideoProperties?: (currentTime: number, muted: boolean, play: boolean) => void;
  };
};
