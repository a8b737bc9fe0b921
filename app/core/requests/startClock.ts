/** From here on a start no longer waits for what its first screen can do without. */
const COMFORT = 4000;
/** From here on it waits for nothing: a silent server keeps nobody out of the app. */
const PATIENCE = 12_000;

const after = (delay: number) =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), Math.max(delay, 0)));

/** Waits for answers, both kinds counted from the beginning of the start; nothing stands for a late one. */
export const createStartClock = () => {
  const beginning = performance.now();
  const until =
    (limit: number) =>
    <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
      Promise.race([answer, after(beginning + limit - performance.now())]);
  return { comfort: until(COMFORT), need: until(PATIENCE) };
};

export type StartClock = ReturnType<typeof createStartClock>;
