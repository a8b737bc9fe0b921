import { randomUUID } from 'node:crypto';

import { DAY, MINUTE, at, dateOnly, dayOf, minutesAhead, now, nowIso } from './clock';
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

/** Three meals a day, some of them long; today's only once it is over. */
const earlierMeals = (treatmentId: string, firstDay: string): WearEntry[] => {
  const days = Math.min(Math.floor((now() - Date.parse(firstDay)) / DAY), 90);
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
  return meals.flat().filter(({ end }) => Date.parse(end) < now());
};

const logs = perPerson((person) => {
  const worn = coursesOf(person).filter(
    ({ treatment }) => treatment.treatment_status === 'INPROGRESS',
  );
  return worn.flatMap(({ treatment }) =>
    earlierMeals(treatment.id, treatment.start_date ?? nowIso()),
  );
});

export const wearLogOf = logs.of;

const openPause = (log: WearEntry[], treatmentId: string) =>
  log.find(
    ({ treatment_id, type, end }) => treatment_id === treatmentId && type === 'PAUSE' && !end,
  );

export const wearState = (log: WearEntry[], treatmentId: string, offset: number) => {
  const today = dayOf(now(), offset);
  const pause = openPause(log, treatmentId);
  return {
    is_paused: Boolean(pause),
    pause_start_time_in_utc: pause?.start ?? null,
    pause_duration: log
      .filter((entry) => entry.treatment_id === treatmentId && entry.user_date_str === today)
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
      id: randomUUID(),
      start: new Date(start).toISOString(),
      end: new Date(until).toISOString(),
      duration: Math.round((until - start) / 1000),
      user_date_str: date,
    });
    if (until === end) return;
    start = until;
  }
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
