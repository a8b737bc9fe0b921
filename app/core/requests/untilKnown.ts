import { answerOf } from './answers';
import { noteFailed } from './failedLoads';
import { currentSession } from './session/session';

/**
 * What became of a change whose answer was lost: true where it was made. `look` tells by a record that
 * it loads, or gives nothing where that could not be had: it is then asked again when the connection is
 * back or the person tries something else again, and with `every` also after so many milliseconds.
 * Nothing comes of it for somebody who has signed out.
 */
export const untilKnown = (
  look: () => Promise<boolean | undefined>,
  every?: number,
): Promise<boolean | undefined> => {
  const session = currentSession();
  return new Promise((resolve) => {
    const ask = async () => {
      const wasMade = session === currentSession() ? await answerOf(look) : undefined;
      if (wasMade !== undefined || session !== currentSession()) return resolve(wasMade);
      const askAgain = () => {
        found();
        clearTimeout(timer);
        void ask();
      };
      const found = noteFailed(askAgain);
      const timer = every === undefined ? undefined : setTimeout(askAgain, every);
    };
    void ask();
  });
};
