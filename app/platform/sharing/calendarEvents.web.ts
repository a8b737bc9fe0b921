import type * as Phone from './calendarEvents';
import { icsText } from './icsText';
import { offerDownload } from '../files/offerDownload.web';

/** A file that every calendar opens. */
export const addCalendarEvent: typeof Phone.addCalendarEvent = async (event) => {
  offerDownload(new Blob([icsText(event)], { type: 'text/calendar' }), `${event.title}.ics`);
  return true;
};
