import { randomUUID } from 'node:crypto';

import { DAY, MINUTE, at, dateOnly, dayOf, minutesAhead, now } from './clock';
import type { Treatment } from './course';
import type { Person } from './people';
import { perPerson, refuse } from './service';
import { coursesOf } from './treatments';

export type WearEntry = {
  id: string;
  treatment_id: string;
  type: 'PAUSE' | 'CUSTOM';
  start: string;
  /** Absent while the aligners are still out. */
  end?: string;
  duration?: number;
  user_date_str: string;
};

/** "UTC+08:00" as minutes ahead of UTC. */
export const zoneOffset = (zone: unknown): number =>
  minutesAhead(/^UTC(.+)/.exec(String(zone))?.[1] ?? '') ??
  refuse(400, 'The zone must read like UTC+08:00');

const midnight = (date: string, offset: number) => Date.parse(date) - offset * MINUTE;

/** When a treatment's last aligner came out; nothing while it is worn. */
const endOf = ({ treatment_status, offboarding_date, end_date }: Treatment) => {
  if (treatment_status !== 'COMPLETED') return undefined;
  const end = typeof offboarding_date === 'string' ? offboarding_date : end_date;
  return Math.min(now(), end ? Date.parse(end) : now());
};

/** The times in which the person wore aligners. */
const spansOf = (person: Person) =>
  coursesOf(person).flatMap(({ treatment, switches }) =>
    treatment.start_date && switches.length > 0
      ? [
          {
            id: treatment.id,
            from: Date.parse(treatment.start_date),
            to: endOf(treatment) ?? now(),
          },
        ]
      : [],
  );

/** Three meals a day, some of them long; today's only once it is over. */
const earlierMeals = (treatmentId: string, from: number, to: number): WearEntry[] => {
  const days = Math.ceil((now() - from) / DAY);
  const meals = Array.from({ length: Math.max(days, 0) + 1 }, (_, ago) =>
    ['07:40', '12:30', '19:10'].map((time, index) => {
      const start = at(-ago, time);
      const duration = (18 + ((ago * 7 + index * 11) % 5) * (ago % 6 === 3 ? 14 : 5)) * 60;
      return {
        id: `meal-${treatmentId}-${ago}-${index}`,
        treatment_id: treatmentId,
        type: 'PAUSE' as const,
        start,
        end: new Date(Date.parse(start) + duration * 1000).toISOString(),
        duration,
        user_date_str: dateOnly(-ago),
      };
    }),
  );
  return meals.flat().filter(({ start, end }) => Date.parse(start) > from && Date.parse(end) < to);
};

const logs = perPerson((person) =>
  spansOf(person).flatMap(({ id, from, to }) => earlierMeals(id, from, to)),
);

export const wearLogOf = logs.of;

const isOpen = ({ type, end }: WearEntry) => type === 'PAUSE' && !end;

const openPause = (log: WearEntry[], treatmentId: string) =>
  log.find((entry) => entry.treatment_id === treatmentId && isOpen(entry));

export const wearState = (log: WearEntry[], treatmentId: string, offset: number) => {
  const today = dayOf(now(), offset);
  const pause = openPause(log, treatmentId);
  return {
    is_paused: Boolean(pause),
    pause_start_time_in_utc: pause?.start ?? null,
    pause_duration: log
      .filter((entry) => entry.treatment_id === treatmentId && dayOf(entry.start, offset) === today)
      .reduce((sum, { duration = 0 }) => sum + duration, 0),
  };
};

export const addCustom = (
  log: WearEntry[],
  treatmentId: string,
  entry: { start: string; duration: number; user_date_str: string },
) => log.push({ id: randomUUID(), treatment_id: treatmentId, type: 'CUSTOM', ...entry });

export const pause = (log: WearEntry[], treatmentId: string, when: string, offset: number) => {
  if (openPause(log, treatmentId)) return;
  log.push({
    id: randomUUID(),
    treatment_id: treatmentId,
    type: 'PAUSE',
    start: when,
    user_date_str: dayOf(Date.parse(when), offset),
  });
};

/** Ends the running pause; one that went past midnight counts on each of its days. */
export const play = (log: WearEntry[], treatmentId: string, when: string, offset: number) => {
  const running = openPause(log, treatmentId);
  if (!running) return;
  const end = Date.parse(when);
  let start = Date.parse(running.start);
  if (end < start) refuse(400, 'The pause began later');
  log.splice(log.indexOf(running), 1);
  while (start <= end) {
    const date = dayOf(start, offset);
    const until = Math.min(end, midnight(date, offset) + DAY);
    log.push({
      ...running,
      id: start === Date.parse(running.start) ? running.id : randomUUID(),
      start: new Date(start).toISOString(),
      end: new Date(until).toISOString(),
      duration: Math.round((until - start) / 1000),
      user_date_str: date,
    });
    if (until === end) return;
    start = until;
  }
};

/** Midday, so that the entry stays on its day for somebody who has travelled since. */
const middayOf = (date: string, offset: number) =>
  new Date(midnight(date, offset) + DAY / 2).toISOString();

/**
 * The entries of these days, both included, and a pause that is open since before them. A day of a
 * treatment on which the timer was never paused has an entry of no seconds: without any it was not worn.
 */
export const entriesBetween = (person: Person, from: string, to: string, offset: number) => {
  const entries = wearLogOf(person).filter((entry) => {
    const day = dayOf(entry.start, offset);
    return day <= to && (day >= from || isOpen(entry));
  });
  const known = new Set(entries.map(({ start }) => dayOf(start, offset)));
  for (const span of spansOf(person)) {
    const wornUntil = dayOf(openPause(entries, span.id)?.start ?? span.to, offset);
    const first = midnight(dayOf(span.from, offset), offset);
    for (let day = Math.max(first, midnight(from, offset)); ; day += DAY) {
      const date = dayOf(day, offset);
      if (date > to || date > wornUntil) break;
      if (!known.has(date))
        entries.push({
          id: `unbroken-${span.id}-${date}`,
          treatment_id: span.id,
          type: 'CUSTOM',
          start: middayOf(date, offset),
          duration: 0,
          user_date_str: date,
        });
    }
  }
  return entries.sort((a, b) => a.start.localeCompare(b.start));
};

/** A day without entries was not worn, so its correction is counted from a whole day of pause. */
export const correctPastDay = (
  person: Person,
  treatmentId: string,
  { date, duration, offset }: { date: string; duration: number; offset: number },
) => {
  const unworn = entriesBetween(person, date, date, offset).length === 0 ? DAY / 1000 : 0;
  addCustom(wearLogOf(person), treatmentId, {
    start: middayOf(date, offset),
    duration: unworn + duration,
    user_date_str: date,
  });
};

/** The switches of these days, the ends of treatments, and what was worn when the first day began. */
export const timelineBetween = (person: Person, from: string, to: string) => {
  const all = coursesOf(person).flatMap(({ treatment, switches, daysAnAligner }) => {
    const entries = switches.map(({ date, aligner }) => ({
      date,
      aligner_number: aligner,
      set_aligner_count: treatment.clubbed_set_aligner_count,
      lum_stage: aligner > treatment.clubbed_set_aligner_count,
      switch_frequency: daysAnAligner,
      treatment_id: treatment.id,
      treatment_end: false,
    }));
    const [last, end] = [entries.at(-1), endOf(treatment)];
    return last && end && dayOf(end) > last.date
      ? [...entries, { ...last, date: dayOf(end), treatment_end: true }]
      : entries;
  });
  const since = all.filter(({ date, treatment_end }) => date <= from && !treatment_end).at(-1);
  return Object.fromEntries(
    all
      .filter(({ date }) => date >= (since?.date ?? from) && date <= to)
      .map(({ date, ...entry }) => [date, entry]),
  );
};

/** Hours a day, over the days that the log knows; today is not over yet. */
export const averageWear = (log: WearEntry[], treatmentIds: string[], offset: number) => {
  const today = dayOf(now(), offset);
  const paused = new Map<string, number>();
  for (const { treatment_id, user_date_str, duration = 0 } of log)
    if (treatmentIds.includes(treatment_id) && user_date_str < today)
      paused.set(user_date_str, (paused.get(user_date_str) ?? 0) + duration);
  const total = [...paused.values()].reduce((sum, seconds) => sum + seconds, 0);
  return paused.size === 0 ? 0 : Number((24 - total / paused.size / 3600).toFixed(1));
};
