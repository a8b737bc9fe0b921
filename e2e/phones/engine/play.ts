import { handling } from '../handling';
import type { Step } from '../handling';
import type { Outside } from '../native/outside';
import type { NativePhone } from '../native/phone';
import { forget, later, now, startClock, stopClock } from './clock';
import { installNewerParts } from './newerEngine';
import { ALL_WENT_WELL } from './visit';
import type { Visit } from './visit';

/** Put before this script. */
declare const visit: Visit;
declare const print: (text: string) => void;
declare const phone: NativePhone;

const problems = new Set<string>();
let underWay = 0;

const given = new Set<Visit['answers'][number]>();
const unanswered = new Set<string>();

/** The next one, and the last again for whoever asks more often than before. */
const takeAnswer = (fits: (answer: Visit['answers'][number]) => boolean) => {
  const known = visit.answers.filter(fits);
  const answer = known.find((one) => !given.has(one)) ?? known.at(-1);
  if (answer) given.add(answer);
  return answer;
};

const pathOf = (url: string) => url.split('?')[0];

const ask: Outside['ask'] = ({ method, url }, onAnswer) => {
  const answer =
    takeAnswer((one) => one.method === method && one.url === url) ??
    // Some addresses name the time.
    takeAnswer((one) => one.method === method && pathOf(one.url) === pathOf(url));
  if (!answer) return void unanswered.add(`${method} ${url}`);
  underWay += 1;
  later(() => {
    underWay -= 1;
    onAnswer({ ...answer, bytes: Uint8Array.from(answer.bytes, (letter) => letter.charCodeAt(0)) });
  }, 0);
};

const outside: Outside = {
  system: visit.system,
  stored: visit.stored,
  secrets: visit.secrets,
  link: visit.link,
  now,
  later,
  forget,
  soon: (run) => void Promise.resolve().then(run),
  ask,
  complain: (problem) => void problems.add(problem),
};

const play = async () => {
  phone.start();
  const pause = (time: number) => new Promise<void>((resolve) => later(resolve, time));
  const hands = handling(phone, { pause, isAsking: () => underWay > 0, problems });
  for (const [act, ...given] of visit.steps) {
    await (hands[act] as (...given: Step[1][]) => Promise<void>)(...given);
    const unread = phone.reads().find((text) => /\bNaN|Invalid Date/.test(text));
    if (unread) throw new Error(`A date or number was not understood: "${unread}"`);
  }
};

installNewerParts();
startClock(visit.startedAt);
Object.assign(globalThis, {
  self: globalThis,
  global: globalThis,
  outside,
  /** To be called directly after the app's own script. */
  play: () =>
    play()
      .then(
        () => print(ALL_WENT_WELL),
        (error) => print([error.message, ...unanswered].join('\nAsked only here: ')),
      )
      .then(stopClock),
});
