let works = 0;

const stayAwake = async () => {
  const { activateKeepAwakeAsync, deactivateKeepAwake } = await import('expo-keep-awake');
  const tag = `work ${(works += 1)}`;
  await activateKeepAwakeAsync(tag);
  return () => deactivateKeepAwake(tag);
};

/** Keeps the screen on until the work is done: an iPhone that locks itself stops the app, and what it is sending. */
export const whileAwake = async <Result>(work: () => Promise<Result>): Promise<Result> => {
  // Not every browser can, and none while its page is hidden.
  const awake = stayAwake().catch(() => undefined);
  try {
    return await work();
  } finally {
    void awake.then((letSleep) => letSleep?.()).catch(() => {});
  }
};
