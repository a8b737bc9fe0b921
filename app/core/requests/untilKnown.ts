import { answerOf } from './answers';
import { noteFailed } from './failedLoads';
import { currentSession } from './session/session';

/**
 * What became of a change whose answer was lost: true where it was made. `look` tells by a record that
 * it loads, or gives nothing where that could not be had: it is then asked again when the connection is
 * back or the person tries something else again. Nothing comes of it for somebody who has signed out.
 */
export const untilKnown = (
  look: () => Promise<boolean | undefined>,
): Promise<boolean | undefined> => {
  const session = currentSession();
  return new Promise((resolve) => {
    const ask = async () => {
      const wasMade = session === currentSession() ? await answerOf(look) : undefined;
      if (wasMade !== undefined || session !== currentSession()) return resolve(wasMade);
      const found = noteFailed(() => {
        found();
        void ask();
      });
    };
    void ask();
  });
};
