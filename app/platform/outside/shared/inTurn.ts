import { REQUEST_TIME_LIMIT, withinTime } from '../../device/timeLimit';

/**
 * A queue of calls to a provider's SDK: they wait for its start, and each for the one before, so that a sign-out also
 * ends a sign-in that is under way. A start that fails is tried again with the next call. Each call has a time limit.
 */
export const inTurn = <Settings, Sdk>(load: (settings: Settings) => Promise<Sdk>) => {
  let give = (_settings: Settings) => {};
  const settings = new Promise<Settings>((resolve) => {
    give = resolve;
  });
  let loading: Promise<Sdk> | undefined;
  let before: Promise<unknown> = settings;

  const loaded = async () => {
    loading ??= settings.then(load);
    try {
      return await loading;
    } catch (error) {
      loading = undefined;
      throw error;
    }
  };
  const ask = <Answer>(question: (sdk: Sdk) => Answer | Promise<Answer>): Promise<Answer> => {
    const answer = before.then(() =>
      withinTime(REQUEST_TIME_LIMIT, async () => question(await loaded())),
    );
    before = answer.catch(() => {});
    return answer;
  };
  /** For calls whose answer nobody needs: their errors are ignored. */
  const tell = (task: (sdk: Sdk) => unknown) => void ask(task).catch(() => {});
  const start = (given: Settings) => {
    give(given);
    tell(() => {});
  };
  return { start, ask, tell };
};
