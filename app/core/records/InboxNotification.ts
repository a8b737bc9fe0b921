import type { Id } from './Id';
import { fieldOf, numberOr, textOr } from './readRecord';

export interface InboxNotification {
  readonly id: Id;
  readonly message_title: string;
  readonly message: string;
  readonly notification_date: string;
  readonly is_read: boolean;
  /** The addresses of a picture and of a page; each may be empty. */
  readonly image: string;
  readonly url: string;
  readonly type: string;
  readonly context: { readonly survey?: { readonly survey_id: Id; readonly type: string } };
}

const idOf = (value: unknown): Id => numberOr(value, undefined) ?? textOr(value, '');

export const readInboxNotification = (row: unknown): InboxNotification => {
  const text = (name: string) => textOr(fieldOf(row, name), '');
  const survey = fieldOf(fieldOf(row, 'context'), 'survey');
  const survey_id = idOf(fieldOf(survey, 'survey_id'));
  return {
    id: idOf(fieldOf(row, 'id')),
    message_title: text('message_title'),
    message: text('message'),
    notification_date: text('notification_date'),
    is_read: Boolean(fieldOf(row, 'is_read')),
    image: text('image'),
    url: text('url'),
    type: text('type'),
    context:
      survey_id === ''
        ? {}
        : { survey: { survey_id, type: textOr(fieldOf(survey, 'type'), text('type')) } },
  };
};
