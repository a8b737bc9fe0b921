import { idIn } from './Id';
import { flag, needed, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

export const readInboxNotification = recordReader('InboxNotification', {
  id: needed(idIn, ''),
  message_title: needed(text, ''),
  message: needed(text, ''),
  notification_date: needed(text, ''),
  is_read: needed(flag, false),
  /** The addresses of a picture and of a page; each may be empty. */
  image: needed(text, ''),
  url: needed(text, ''),
  type: needed(text, ''),
  context: recordReader('InboxNotification.context', {
    survey: recordReader('InboxNotification.context.survey', {
      survey_id: needed(idIn),
      /** Where it is missing, it is the notification's own. */
      type: text,
    }),
  }),
});
export interface InboxNotification extends RecordIn<typeof readInboxNotification> {}
