import type { ShellRoutes } from '@/core/navigation/params/shell';

import { backendPort } from '../../settings/settings';
import { walk } from './walk';

export const shell = walk<ShellRoutes>({
  AuthLoading: {
    person: null,
    params: { screen: 'my-progress' },
    leadsTo: 'AuthenticationScreen',
    shows: (texts) => texts.register,
  },
  OnBoarding: { person: null, shows: (texts) => texts.skip },
  PrivacyPolicy: { person: null, shows: (texts) => texts.accept_proceed },
  IntercomChatInfo: { person: 'wira', shows: (texts) => texts.continue },
  VideoFullScreen: {
    person: 'wira',
    params: { videoUri: `http://localhost:${backendPort()}/videos/teeth-simulation.mp4` },
    shows: (texts) => texts.video_position,
  },
});
