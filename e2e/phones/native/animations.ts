import { outside } from './outside';

type Settings = { type: string; frames?: number[]; toValue?: number; iterations?: number };
type OnEnd = (result: { finished: boolean; value?: number }) => void;

const FRAME = 1000 / 60;
/** Springs and throws tell no length. */
const USUAL_LENGTH = 300;

const running = new Map<number, { timer: number; onEnd: OnEnd }>();

/** Native animations show nothing here, but take their time and tell their end. */
export const animations = {
  startAnimatingNode: (id: number, _node: number, settings: Settings, onEnd: OnEnd) => {
    const { frames, toValue, iterations = 1 } = settings;
    if (iterations < 0) return;
    const end = () => {
      running.delete(id);
      onEnd({ finished: true, value: toValue });
    };
    const length = frames ? frames.length * FRAME : USUAL_LENGTH;
    running.set(id, { timer: outside.later(end, length * iterations), onEnd });
  },
  stopAnimation: (id: number) => {
    const animation = running.get(id);
    if (!animation) return;
    outside.forget(animation.timer);
    running.delete(id);
    outside.soon(() => animation.onEnd({ finished: false }));
  },
  /** Without it each step comes by itself. */
  queueAndExecuteBatchedOperations: undefined,
};
