import type { Id } from '@/core/records/Id';
import { readInboxNotification } from '@/core/records/InboxNotification';
import type { InboxNotification } from '@/core/records/InboxNotification';
import { amountOr, fieldOf, textOr } from '@/core/records/readRecord';
import { readList } from '@/core/records/recordReader';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';

type InboxPage = { list: readonly InboxNotification[]; next_offset: number };
export type InboxFilter = { type: 'SURVEY' };

/** One page of the inbox; a `next_offset` above 0 is where the following page starts. */
export const getNotifications = (offset: number, params?: InboxFilter) =>
  apiCall(
    {
      API_CALL: { method: 'GET', params },
      TYPES: phasesOf('FETCH_NOTIFICATIONS'),
      url: `/notification/user/${offset}`,
      ifNone: {},
    },
    (body): InboxPage => ({
      list: readList(fieldOf(body, 'list'), readInboxNotification),
      next_offset: amountOr(fieldOf(body, 'next_offset'), 0),
    }),
  );

export const markNotificationAsReadByID = (id: Id) =>
  apiCall({
    API_CALL: { method: 'PUT' },
    TYPES: phasesOf('MARK_READ_NOTIFICATIONS'),
    url: `/notification/read/${encodeURIComponent(id)}`,
  });

export const markAllNotificationsAsRead = (params?: InboxFilter) =>
  apiCall({
    API_CALL: { method: 'PUT', params },
    TYPES: phasesOf('MARK_ALL_READ'),
    url: '/notification/read-all',
  });

/** The store keeps both numbers, for the badges on the icons. */
export const getUnreadNotificationCount = (params?: InboxFilter) =>
  apiCall(
    {
      API_CALL: { method: 'GET', params },
      TYPES: phasesOf('FETCH_NOTIFICATIONS_COUNT'),
      url: '/notification/count',
      extraPayload: silent,
    },
    (body) => ({
      count: amountOr(fieldOf(body, 'count'), 0),
      type: { SURVEY: amountOr(fieldOf(fieldOf(body, 'type'), 'SURVEY'), 0) },
    }),
  );

/** When the person is reminded to switch: "BOTH" days, the day "BEFORE", or else the day itself. */
export const getSwitchReminder = (treatmentId: Id) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_SWITCH_REMINDER'),
      url: `/notification-setting?treatment_id=${encodeURIComponent(treatmentId)}`,
      ifNone: {},
      extraPayload: withAlert,
    },
    (body) => ({
      time: textOr(fieldOf(body, 'time'), undefined),
      remind_on: textOr(fieldOf(body, 'remind_on'), undefined),
    }),
  );
