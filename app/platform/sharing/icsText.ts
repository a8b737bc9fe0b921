import type { CalendarEvent } from './calendarEvents';

const timeOf = (date: Date | string) => new Date(date).toISOString().replace(/[-:]|\.\d{3}/g, '');

const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** Lines hold at most 75 bytes and go on after a line break and a blank. */
const folded = (line: string) => {
  const encoder = new TextEncoder();
  const lines = [''];
  for (const character of line) {
    const current = lines.at(-1) ?? '';
    const isFull = encoder.encode(current + character).length > 75;
    if (isFull) lines.push(` ${character}`);
    else lines[lines.length - 1] = current + character;
  }
  return lines.join('\r\n');
};

/** The event in the format that calendars exchange. */
export const icsText = ({ title, startDate, endDate, location, notes }: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Dorvik//Appointments//EN',
    'BEGIN:VEVENT',
    `UID:${timeOf(startDate)}-${Math.random().toString(36).slice(2)}@dorvik`,
    `DTSTAMP:${timeOf(new Date())}`,
    `DTSTART:${timeOf(startDate)}`,
    `DTEND:${timeOf(endDate)}`,
    `SUMMARY:${escaped(title)}`,
    ...(location ? [`LOCATION:${escaped(location)}`] : []),
    ...(notes ? [`DESCRIPTION:${escaped(notes)}`] : []),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]
    .map(folded)
    .join('\r\n');
