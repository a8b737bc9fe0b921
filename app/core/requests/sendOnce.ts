import { showNotConfirmed, showNotSent } from '@/core/messages/showFailure';
import { flag, number, needed, recordReader, text } from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';

import { answerOf, isBody, isRefused } from './answers';
import { showHeldFailure } from './apiCall';
import type { Answer } from './apiCall';
import { isErrorRecord } from './errorRecord';
import type { ErrorRecord } from './errorRecord';
import { currentSession } from './session/session';
import { takingTurns } from './takingTurns';
import { untilKnown } from './untilKnown';

/** No server works on a request for longer: one that shows no result by then never will. */
const ARRIVES_WITHIN = 5 * 60_000;

/** Whether a request that had no answer can still arrive. */
export const mayStillArrive = (sentAt: number, now = Date.now()) =>
  Math.abs(now - sentAt) <= ARRIVES_WITHIN;

const BAD_GATEWAY = 502;
const GATEWAY_TIMEOUT = 504;

/** A gateway speaks for itself alone: the server behind it may still be at work. */
const isFromGateway = ({ statusCode }: ErrorRecord) =>
  statusCode === BAD_GATEWAY || statusCode === GATEWAY_TIMEOUT;

/** The server is through with the request, whatever it says of it. */
export const hasEnded = (answer: unknown) =>
  isErrorRecord(answer)
    ? answer.statusCode !== undefined && !isFromGateway(answer)
    : answer !== undefined;

const readSent = recordReader('SentChange', {
  what: needed(text),
  sentAt: needed(number),
  /** Also when one of the two was made, the other may arrive. */
  isTwice: flag,
  /** It can't arrive any more. Only whether it did is not known. */
  isOver: flag,
});
type Sent = RecordIn<typeof readSent>;

const isUnderWay = ({ sentAt, isOver }: Sent) => !isOver && mayStillArrive(sentAt);

/** Whose change it is: it waits for them over a sign-out, too. */
const keeperOf = (name: string) => {
  const person = store.getState().auth.user.id ?? '';
  return {
    find: async () => readSent(await Storage.retrieveOpenChange(person, name)),
    keep: (sent: Sent) => Storage.storeOpenChange(person, name, sent),
    /** Where two were sent, the other keeps the way closed until it can't arrive any more. */
    end: (sent: Sent) =>
      sent.isTwice && isUnderWay(sent) ? undefined : Storage.clearOpenChange(person, name),
  };
};

/** What the last try was to make of it, as long as nobody knows whether it did. */
export const lastTry = async (name: string) => {
  const sent = await keeperOf(name).find();
  return sent && mayStillArrive(sent.sentAt) ? sent.what : undefined;
};

export type Change<Body> = {
  /** What is changed. As long as the end of one change is open, no other of this name goes out. */
  name: string;
  /** What it is to become, as far as `isMade` needs to know. */
  what: string;
  /**
   * Whether the server's records show it; nothing where they could not be had. "gone" where there is none left
   * that it could change: it then has failed, however late it arrives. Without an alert: they are asked again and
   * again.
   */
  isMade: (what: string) => Promise<boolean | 'gone' | undefined>;
  /** Without an alert: what seems to have failed may have arrived. */
  send: () => Promise<Answer<Body>>;
  /** The server takes the same change a second time and is none the worse for it. */
  isHarmlessTwice?: boolean;
  /** The server makes it in a moment: a connection that breaks off leaves nothing under way. */
  isBrief?: boolean;
};

/** Between the phone and the gateway, or between that and the server. */
export const isCutOff = (answer: unknown, sentAt: number) => {
  const status = isErrorRecord(answer) ? answer.statusCode : undefined;
  return (!status || status === BAD_GATEWAY) && Math.abs(Date.now() - sentAt) < REQUEST_TIME_LIMIT;
};

export type ChangeEnd<Body> =
  /** Without a body the records have told. */
  | { was: 'made'; body?: Body }
  /** It may be tried again: where it was made after all, that tells. */
  | { was: 'failed'; error?: ErrorRecord }
  /** Nobody knows. `later` gives whether it was made, or nothing where another try has found out. */
  | { was: 'open'; later: Promise<boolean | undefined> }
  /** It was not sent: an earlier change has not ended. */
  | { was: 'held up' };

const LOOK_EVERY = 15_000;

const inTurn = takingTurns('ends');

/** Whether it was made, by the server's records; nothing as long as that is open. */
const endOf = async ({ isMade }: Pick<Change<unknown>, 'isMade'>, sent: Sent) => {
  const shown = await answerOf(() => isMade(sent.what));
  if (shown === 'gone') return false;
  return shown || !isUnderWay(sent) ? shown : undefined;
};

const findOutLater = async (
  change: Pick<Change<unknown>, 'isMade'>,
  { find, end }: ReturnType<typeof keeperOf>,
  sent: Sent,
) => {
  const isOpen = async () => (await find())?.sentAt === sent.sentAt;
  const wasMade = await untilKnown(async () => {
    const known = await endOf(change, sent);
    return (await isOpen()) ? known : false;
  }, LOOK_EVERY);
  // Two may find out at once, as where a page was opened anew meanwhile: one of them tells.
  return inTurn(async () => {
    if (wasMade === undefined || !(await isOpen())) return undefined;
    await end(sent);
    return wasMade;
  });
};

/** The change of this name whose end is open, as an earlier start may have left it; `later` as below. */
export const openChange = async (change: Pick<Change<unknown>, 'name' | 'isMade'>) => {
  const keeper = keeperOf(change.name);
  const sent = await keeper.find();
  return sent && { what: sent.what, later: findOutLater(change, keeper, sent) };
};

/**
 * Sends a change that must not be made twice, nor arrive after a later one. It is noted on the device
 * before it goes out, and forgotten once its end is known: by its answer, or where that was lost by the
 * server's records. So it holds for another try, another window and the next start of the app. Of two calls
 * at once neither finds the other's note, and both send. So callers take turns, unless the server takes the
 * change twice, or whatever sends it waits for the end:
 *
 *     const inTurn = takingTurns('visits');
 *     const end = await inTurn(() => sendOnce({ name: `visit ${id}`, what, isMade, send }));
 */
export const sendOnce = async <Body>(change: Change<Body>): Promise<ChangeEnd<Body>> => {
  const { name, what, send, isHarmlessTwice = false, isBrief = false } = change;
  const session = currentSession();
  const keeper = keeperOf(name);

  const earlier = await keeper.find();
  const isSame = earlier?.what === what;
  if (earlier) {
    const wasMade = await endOf(change, earlier);
    if (wasMade && isSame) {
      await keeper.end(earlier);
      return { was: 'made' };
    }
    const mayArrive = isUnderWay(earlier) && (wasMade === undefined || earlier.isTwice);
    // What does no harm twice only keeps its place behind another. All else waits until that one's end is known.
    const mayGo = isHarmlessTwice ? isSame || !mayArrive : wasMade !== undefined && !mayArrive;
    if (!mayGo) return { was: 'held up' };
  }

  // It would go out in the name of the next person.
  if (session !== currentSession()) return { was: 'failed' };
  const isTwice = isSame && isUnderWay(earlier);
  const sent: Sent = { what, sentAt: Date.now(), isTwice };
  await keeper.keep(sent);
  const answer = await answerOf(send);
  // The next person's records say nothing of it. What was refused, whoever comes back can send again at once.
  if (session !== currentSession()) {
    if (hasEnded(answer) && !isTwice) await keeper.keep({ ...sent, isOver: true });
    return { was: 'failed' };
  }
  if (isBody(answer)) {
    await keeper.end(sent);
    return { was: 'made', body: answer };
  }
  // What kept the server from making this one may not meet the other of two.
  const isOver = isTwice
    ? isRefused(answer)
    : hasEnded(answer) || (isBrief && isCutOff(answer, sent.sentAt));
  const failed = { was: 'failed', error: isErrorRecord(answer) ? answer : undefined } as const;

  // The records       It is over                 It can still arrive
  // show it           made                       made
  // do not show it    failed                     open
  // are gone          failed                     failed
  // can't be had      open; a brief one failed   open
  //
  // They are asked after a refusal too: a connection that closes without an answer may have sent it again, and it
  // was the second that was refused.
  const wasMade = await endOf(change, { ...sent, isOver });
  if (wasMade !== undefined) {
    await keeper.end(sent);
    return wasMade ? { was: 'made' } : failed;
  }
  // Of two, the other may still arrive.
  const left = { ...sent, isOver: isOver && !isTwice };
  if (left.isOver) await keeper.keep(left);
  if (isOver && isBrief) return failed;
  return { was: 'open', later: findOutLater(change, keeper, left) };
};

/** Tells of a change that was not made, or may not have been, and gives what a request with alerts would. */
export const tellEnd = <Body>(end: ChangeEnd<Body>): Answer<Body | object> => {
  if (end.was === 'made') return end.body ?? {};
  if (end.was === 'failed') {
    if (end.error) showHeldFailure(end.error);
    return end.error;
  }
  if (end.was === 'open') showNotConfirmed();
  else showNotSent();
  return { error: true };
};
