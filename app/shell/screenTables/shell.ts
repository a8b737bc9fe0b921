import { createElement } from 'react';

import type { ShellRoutes } from '@/core/navigation/params/shell';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';
import { OnBoarding } from '../OnBoarding';
import { AuthLoading } from '../start/AuthLoading';

export const shellScreens: ScreenTable<ShellRoutes> = {
  AuthLoading,
  // Comes with the page, so that a first start waits for no further code; no other start runs it.
  OnBoarding: (props) => createElement(OnBoarding, props),
  PrivacyPolicy: lazyScreen(() => import('@/components/consent/PrivacyPolicy'), 'PrivacyPolicy'),
  IntercomChatInfo: lazyScreen(() => import('../IntercomChatInfo'), 'IntercomChatInfo'),
  VideoFullScreen: lazyScreen(() => import('@/components/video/VideoFullScreen'), 'VideoFullScreen'),
};
