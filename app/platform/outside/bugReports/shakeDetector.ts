type Acceleration = { x: number; y: number; z: number };

// In multiples of gravity: walking stays below.
const STRONG = 1.9;
const TIMES = 4;
const WITHIN = 1200;

/** Calls `onShake` when the phone was moved hard several times in a row, once until it rests again. */
export const createShakeDetector = (onShake: () => void) => {
  let strong: number[] = [];
  let isTold = false;
  return ({ x, y, z }: Acceleration, now = performance.now()) => {
    if (Math.hypot(x, y, z) < STRONG) return;
    strong = [...strong.filter((time) => now - time < WITHIN), now];
    if (strong.length === 1) isTold = false;
    if (isTold || strong.length < TIMES) return;
    isTold = true;
    onShake();
  };
};
