let count = 0;

/** Tells one session from the next, however often its token is renewed. */
export const currentSession = () => count;

/** From now on, answers to what the last person asked for are nobody's. */
export const leaveSession = () => {
  count += 1;
};

export const hasLeftSession = () => count > 0;
