import type { Id } from '@/core/records/Id';
import { idIn, isId } from '@/core/records/Id';
import { amountOr, fieldOf, isRecord, listOf, textOr } from '@/core/records/readRecord';
import type { UnknownRecord } from '@/core/records/readRecord';

/** What a tapped notification says, however it came. */
export type TappedNotification = {
  screen?: string;
  type?: string;
  hasContext: boolean;
  surveyId?: Id;
  appointmentId?: Id;
  /** Of a push that asks for reviews: the page, and what is to be reviewed. */
  url?: string;
  reviewIds: readonly unknown[];
  products: readonly { product: unknown; notification_count?: number }[];
};

/** iOS hands records and lists over as they are, Android as JSON text. */
export const formatNotificationInfo = (field: unknown): unknown =>
  typeof field === 'string' && field ? JSON.parse(field) : field;

const recordIn = (field: unknown): UnknownRecord => {
  const value = formatNotificationInfo(field) || {};
  if (!isRecord(value)) throw new Error('No record');
  return value;
};

/**
 * Brings a tapped push message, or a reminder of the app's own, into one shape. The message's fields
 * lie in the payload itself, in its `data`, or in both. Nothing is given for one that cannot be read.
 */
export const readTappedNotification = (payload: unknown): TappedNotification | undefined => {
  try {
    const outer = recordIn(payload);
    const inner = recordIn(outer.data);
    const field = (name: string) => inner[name] || outer[name];
    const context = recordIn(field('context'));
    return {
      screen: textOr(field('screen'), undefined),
      type: textOr(field('type'), undefined),
      hasContext: Boolean(field('context') || field('content')),
      surveyId: idIn(fieldOf(context.survey, 'surveyId')),
      appointmentId: idIn(fieldOf(context.appointment, 'appointmentId')),
      url: textOr(field('url'), undefined),
      reviewIds: listOf(formatNotificationInfo(field('ids')), isId),
      products: listOf(formatNotificationInfo(field('metaData')), isRecord).map(
        ({ productName, count }) => ({
          product: productName,
          notification_count: amountOr(count, undefined),
        }),
      ),
    };
  } catch {
    return undefined;
  }
};
