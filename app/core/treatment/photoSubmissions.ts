import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { answerOf } from '@/core/requests/answers';
import { currentSession } from '@/core/requests/session/session';

// An upload can take minutes. So it belongs to no screen: whoever leaves one can go on with everything
// else, and a screen that is opened again finds it running.

/** A screen that shows a submission, and goes on from there once it is done. */
type Watcher = {
  name: string;
  isInFront: () => boolean;
  leadOn: () => unknown;
  /** It was done while the screen was covered: what it still holds is not to be sent again. */
  putAway: () => unknown;
};

type Submission = {
  /** Gives whether it is done. What fails says so itself, and keeps its photos. */
  send: () => Promise<boolean>;
  /** What follows for somebody who looks at something else by then. */
  followElsewhere: () => unknown;
  /** Lets go of what was sent, and of nothing else. The screen, which may still show it, has gone on. */
  clear?: () => unknown;
};

const running = new Set<string>();
const watchers = new Set<Watcher>();
const listeners = new Set<() => void>();

const follow = (changed: () => void) => {
  listeners.add(changed);
  return () => void listeners.delete(changed);
};

/** What one person sends is not the next one's. */
const nameOf = (subject: string) => `${currentSession()} ${subject}`;

export const isSubmitting = (subject: string) => running.has(nameOf(subject));

/** Sends what is named by its subject, unless that is on its way already. */
export const runSubmission = async (
  subject: string,
  { send, followElsewhere, clear }: Submission,
) => {
  const name = nameOf(subject);
  if (running.has(name)) return;
  const tell = () => listeners.forEach((changed) => changed());
  running.add(name);
  tell();
  const isDone = (await answerOf(send)) && name === nameOf(subject);
  const open = [...watchers].filter((each) => each.name === name);
  const watcher = open.find((each) => each.isInFront());
  if (isDone) {
    await answerOf(() => watcher?.leadOn());
    for (const covered of open) if (covered !== watcher) await answerOf(covered.putAway);
    clear?.();
  }
  running.delete(name);
  tell();
  if (isDone && !watcher) await answerOf(followElsewhere);
};

/** Whether it is running. The screen leads on at its end, also from one that was begun on an earlier visit. */
export const useSubmission = (
  subject: string,
  leadOn: () => unknown,
  isLookedAt = true,
  putAway: () => unknown = () => undefined,
) => {
  const navigation = use(NavigationContext);
  const isRunning = useSyncExternalStore(follow, () => isSubmitting(subject));
  const goOn = useEffectEvent(leadOn);
  const letGo = useEffectEvent(putAway);
  useEffect(() => {
    if (!isLookedAt) return undefined;
    const watcher = {
      name: nameOf(subject),
      isInFront: () => navigation?.isFocused() ?? true,
      leadOn: () => goOn(),
      putAway: () => letGo(),
    };
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  }, [isLookedAt, navigation, subject]);
  return isRunning;
};
