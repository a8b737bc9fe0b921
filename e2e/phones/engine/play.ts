import { handling } from '../handling';
import type { Step } from '../handling';
import type { Answer, Outside } from '../native/outside';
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

const nameOf = ({ method, url }: { method: string; url: string }) => `${method} ${url}`;

const answers = new Map<string, Answer[]>();
for (const { bytes, ...answer } of visit.answers) {
  const earlier = answers.get(nameOf(answer)) ?? [];
  const read = Uint8Array.from(bytes, (letter) => letter.charCodeAt(0));
  answers.set(nameOf(answer), [...earlier, { ...answer, bytes: read }]);
}

/** As before, and the last answer again to whoever asks more often. */
const ask: Outside['ask'] = (question, onAnswer) => {
  const known = answers.get(nameOf(question)) ?? [];
  const answer = known.length > 1 ? known.shift() : known[0];
  if (!answer) return;
  underWay += 1;
  later(() => {
    underWay -= 1;
    onAnswer(answer);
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
  for (const [act, ...given] of visit.steps)
    await (hands[act] as (...given: Step[1][]) => Promise<void>)(...given);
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
        (error) => print(String(error.message)),
      )
      .then(stopClock),
});
