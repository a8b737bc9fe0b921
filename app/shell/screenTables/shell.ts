import type { ShellRoutes } from '@/core/navigation/params/shell';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { AuthLoading } from '../start/AuthLoading';

export const shellScreens: ScreenTable<ShellRoutes> = {
  AuthLoading,
  OnBoarding: lazyScreen(() => import('../OnBoarding'), 'OnBoarding'),
  PrivacyPolicy: lazyScreen(() => import('../shared/PrivacyPolicy'), 'PrivacyPolicy'),
  IntercomChatInfo: lazyScreen(() => import('../IntercomChatInfo'), 'IntercomChatInfo'),
  VideoFullScreen: lazyScreen(() => import('@/components/video/VideoFullScreen'), 'VideoFullScreen'),
};
