import { onReset } from './service';

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

const singapore = 8 * 60;

let ahead = 0;
/** Minutes ahead of UTC on the phone that asked last: the person's day counts, never the machine's. */
let zone = singapore;
onReset(() => {
  ahead = 0;
  zone = singapore;
});

/** The only clock of the back-end, so that all of it can be moved at once. */
export const now = () => Date.now() + ahead;
export const nowIso = () => new Date(now()).toISOString();

export const clockAhead = () => ahead;

export const moveClock = (milliseconds: number) => {
  ahead += milliseconds;
};

/** "+08:00" as minutes ahead of UTC. */
export const minutesAhead = (offset: string) => {
  const [, sign, hours, minutes] = /^([+-])(\d\d):(\d\d)$/.exec(offset) ?? [];
  return sign ? (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes)) : undefined;
};

/** The app names its zone with every request. */
export const followZone = (offset = '') => {
  zone = minutesAhead(offset) ?? zone;
};

type Instant = number | string;

/** What the person's watch shows then: "2025-03-05 14:07:09". */
export const localTime = (instant: Instant, offset = zone) =>
  new Date(new Date(instant).getTime() + offset * MINUTE)
    .toISOString()
    .slice(0, 19)
    .replace('T', ' ');

/** The date that an instant has for the person. */
export const dayOf = (instant: Instant, offset = zone) => localTime(instant, offset).slice(0, 10);

/** The instant at which the person's watch shows this "HH:mm" on that date. */
export const timeOn = (date: string, time: string) =>
  new Date(Date.parse(`${date}T${time}:00Z`) - zone * MINUTE).toISOString();

export const daysAfter = (instant: Instant, days: number) =>
  new Date(new Date(instant).getTime() + days * DAY).toISOString();

export const dateOnly = (daysFromToday: number) => dayOf(daysAfter(now(), daysFromToday));

export const at = (daysFromToday: number, time: string) => timeOn(dateOnly(daysFromToday), time);

/** Midday, so that the date is the same in every market. */
export const noon = (daysFromToday: number) => at(daysFromToday, '12:00');

/** How long it is until the person's watch next shows this "HH:mm". */
export const timeUntil = (time: string) => (Date.parse(at(1, time)) - now()) % DAY;
