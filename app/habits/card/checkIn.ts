import type { UserHabit } from '@/core/records/Habit';
import type { Id } from '@/core/records/Id';
import { isBody, toldBy } from '@/core/requests/answers';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { silent } from '@/core/requests/onFailure';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { dayOf, today } from '@/core/time/days';
import dayjs from '@/localization/dayjs';

import { getHabitLogs, updateProgress } from '../requests';

const ALREADY_LOGGED = 409;

/** By the log, and not by the habits: those would be drawn anew. */
const isLoggedOn = async (habitId: Id, day: string) => {
  const [from, to] = [dayjs(day), dayjs(day).add(1, 'day')];
  const answer = await getHabitLogs(habitId, from.toISOString(), to.toISOString(), silent);
  return toldBy(answer, ({ data }) => data.some(({ updatedAt }) => dayOf(updatedAt) === day));
};

/** Checks in for today. One whose answer was lost is looked for in the log; `onLate` hears of one that arrives late. */
export const checkIn = async ({ _id }: UserHabit, onLate: () => void) => {
  const end = await sendOnce({
    name: `check-in ${_id}`,
    what: today(),
    isMade: (day) => isLoggedOn(_id, day),
    send: async () => {
      const answer = await updateProgress(_id);
      const wasLogged = isErrorRecord(answer) && answer.statusCode === ALREADY_LOGGED;
      return wasLogged || isBody(answer) ? { wasLogged } : answer;
    },
    isHarmlessTwice: true,
    isBrief: true,
  });
  if (end.was === 'open') void end.later.then((wasMade) => wasMade && onLate());
  if (end.was === 'made') return end.body ?? { wasLogged: false };
  tellEnd(end);
  return undefined;
};
