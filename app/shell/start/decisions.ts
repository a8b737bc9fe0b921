import type { EventId } from '@/core/analytics/events';
import type { Activity } from '@/core/records/Activity';
import type { Appointment } from '@/core/records/Appointment';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import type { Landing } from '@/core/navigation/routes';

import type { TappedNotification } from './tappedNotification';

/** What the start has found out, for the rules that choose the first screen. */
export type Facts = {
  isSignedIn: boolean;
  user: User;
  /** Null for who has none; a record without fields where it is not known. */
  treatment: Treatment | null;
  appointments: readonly Appointment[];
  /** Whether the website's treatment pages take the place of the app's. */
  skyTrailEnabled: boolean;
  isChatRemoved: boolean;
  now: Date;
};

/** What a rule may have to ask the back-end. Where no answer comes there is nothing, or "no". */
export type Questions = {
  pendingActivities: (userId: string) => Promise<readonly Activity[]>;
  activity: (id: Id, type: string) => Promise<Activity | undefined>;
  appointment: (id: Id) => Promise<Appointment | undefined>;
  /** Whether appointments are booked in the app. */
  handleAppointments: () => Promise<boolean>;
};

type LoggedEvent = {
  id: EventId;
  properties: Readonly<Record<string, unknown>>;
};

/** Where a start leads, and what else happens on the way there. */
export type Decision = { event?: LoggedEvent } & (
  | { kind: 'open'; landing: Landing; asksForReviewPhotos?: boolean }
  /** Nothing in particular: the introduction, the consent or the home tab. */
  | { kind: 'initialRendering' }
  | { kind: 'messenger' }
  /** The website's treatment pages, over the home tab. */
  | { kind: 'skyTrail' }
  /** The inbox, and over it the survey's page where it has one. */
  | { kind: 'surveyPage'; type: string; surveyId: Id }
  | { kind: 'reviews'; url: string; notification: TappedNotification }
  | { kind: 'blog' }
  /** A link for somebody else: the person is asked whether to sign out. */
  | { kind: 'otherAccount' }
);

export const open = (landing: Landing) => ({ kind: 'open', landing }) satisfies Decision;
export const nothingToOpen = { kind: 'initialRendering' } as const satisfies Decision;
