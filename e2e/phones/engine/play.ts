import { handling } from '../handling';
import type { Outside } from '../native/outside';
import type { NativePhone } from '../native/phone';
import { createClock } from './clock';
import { installNewerParts } from './newerEngine';
import type { Outcome, TitledVisit, Visit } from './visit';

/** Put before this script: what is to be played, and the native half with the app's own script. */
declare const visits: TitledVisit[];
declare const startPhone: () => void;
declare const print: (text: string) => void;
declare const phone: NativePhone;

type Recorded = Visit['answers'][number];

const pathOf = (url: string) => url.split('?')[0];

const createNetwork = (answers: Recorded[], later: Outside['later']) => {
  const given = new Set<Recorded>();
  const unanswered = new Set<string>();
  let underWay = 0;

  /** The next one, and the last again for whoever asks more often than before. */
  const takeAnswer = (fits: (answer: Recorded) => boolean) => {
    const known = answers.filter(fits);
    const answer = known.find((one) => !given.has(one)) ?? known.at(-1);
    if (answer) given.add(answer);
    return answer;
  };

  const ask: Outside['ask'] = ({ method, url }, onAnswer) => {
    const answer =
      takeAnswer((one) => one.method === method && one.url === url) ??
      // Some addresses name the time.
      takeAnswer((one) => one.method === method && pathOf(one.url) === pathOf(url));
    if (!answer) return void unanswered.add(`${method} ${url}`);
    const bytes = Uint8Array.from(answer.bytes, (letter) => letter.charCodeAt(0));
    underWay += 1;
    later(() => {
      underWay -= 1;
      onAnswer({ ...answer, bytes });
    }, 0);
  };
  return { ask, unanswered, isAsking: () => underWay > 0 };
};

const play = async ({ steps, answers, startedAt, ...contents }: Visit) => {
  const problems = new Set<string>();
  const clock = createClock(startedAt);
  const { now, later, forget } = clock;
  const { ask, isAsking, unanswered } = createNetwork(answers, later);
  const outside: Outside = {
    ...contents,
    ...{ now, later, forget, ask },
    soon: (run) => void Promise.resolve().then(run),
    complain: (problem) => void problems.add(problem),
  };
  Object.assign(globalThis, { self: globalThis, global: globalThis, outside });
  try {
    startPhone();
    const pause = (time: number) => new Promise<void>((resolve) => later(resolve, time));
    const hands = handling(phone, { pause, isAsking, problems });
    for (const [act, ...given] of steps) {
      await (hands[act] as (...given: unknown[]) => Promise<void>)(...given);
      const unread = phone.reads().find((text) => /\bNaN|Invalid Date/.test(text));
      if (unread) throw new Error(`A date or number was not understood: "${unread}"`);
    }
    return undefined;
  } catch (error) {
    return [String(Object(error).stack), ...unanswered].join('\nAsked only here: ');
  } finally {
    clock.stop();
  }
};

installNewerParts();
const bare = Object.getOwnPropertyDescriptors(globalThis);

/** Each visit finds the engine as it was. */
const clean = () => {
  for (const name of Reflect.ownKeys(globalThis))
    if (!(name in bare)) Reflect.deleteProperty(globalThis, name);
  Object.defineProperties(globalThis, bare);
};

const playAll = async () => {
  for (const { title, ...visit } of visits) {
    const outcome: Outcome = { title, fault: await play(visit) };
    print(JSON.stringify(outcome));
    clean();
  }
};
void playAll();
