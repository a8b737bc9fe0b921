import type { Id } from '@/core/records/Id';
import { idIn } from '@/core/records/Id';
import { fieldOf, textOr } from '@/core/records/readRecord';

import { readTappedNotification } from './tappedNotification';

/** What a start is asked to open, by a link or a tap. */
export type Target = {
  screen?: string;
  /** Of a push message. */
  type?: string;
  /** As it was tapped. */
  notification?: unknown;
  surveyId?: Id;
};

export const readTarget = (params: unknown): Target => ({
  screen: textOr(fieldOf(params, 'screen'), '') || undefined,
  type: textOr(fieldOf(params, 'type'), '') || undefined,
  notification: fieldOf(params, 'notification') || undefined,
  surveyId: idIn(fieldOf(params, 'surveyId')),
});

export const isEmpty = ({ screen, type, notification }: Target) =>
  !screen && !type && !notification;

/** Without a link or a push to follow, a start ends on the home screen, or on what comes before it. */
export const leadsHome = ({ screen, type }: Target) => !screen && !type;

/** What the notification asks for whose tap launched the app. */
export const targetOfLaunch = (notification: unknown): Target => {
  const { screen, type, hasContext } = readTappedNotification(notification) ?? {};
  // These are shown over whatever screen opens.
  if (type === 'NOTIFICATION' || type === 'AUTO') return {};
  if (screen) return { screen, notification };
  return type || hasContext ? { type, notification } : {};
};
