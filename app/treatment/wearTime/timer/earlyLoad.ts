import type { Id } from '@/core/records/Id';
import { silent } from '@/core/requests/onFailure';

import { getTimerData } from './timerService';
import type { TimerReply } from './timerService';
import type { WearReading } from './wearReading';

/** Where the screen has not opened by then, it asks for itself. */
const FRESH_FOR = 5000;

type EarlyLoad = {
  id: Id;
  askedAt: number;
  answer: Promise<TimerReply>;
  reading?: WearReading;
};

let early: EarlyLoad | undefined;

const earlyLoadOf = (id: Id | undefined) =>
  early && early.id === id && Math.abs(Date.now() - early.askedAt) < FRESH_FOR ? early : undefined;

/**
 * Sends the first request of a timer whose screen is about to open, so that it can open with its count.
 * Nobody hears of its failure: the screen then asks for itself.
 */
export const loadTimerEarly = async (id: Id) => {
  const load = earlyLoadOf(id) ?? { id, askedAt: Date.now(), answer: getTimerData(id, silent) };
  early = load;
  const { told } = await load.answer;
  load.reading = told && { ...told, treatment: { id } };
};

export const earlyReading = (id: Id | undefined) => earlyLoadOf(id)?.reading;

/** An early load serves once. */
export const loadTimer = async (id: Id) => {
  const answer = earlyLoadOf(id)?.answer;
  early = undefined;
  const reply = await answer;
  return reply?.isDone ? reply : getTimerData(id);
};
