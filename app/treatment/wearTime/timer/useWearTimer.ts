import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import type { Id } from '@/core/records/Id';
import type { WearTime } from '@/core/records/Treatment';
import { today } from '@/core/time/days';
import { onAppStateChange } from '@/platform/device/appState';

import { correctionsOnce } from '../editing/correctionsOnce';
import { earlyReading, loadTimer } from './earlyLoad';
import { correctToday, getTimerData, handleTimerPlayPause } from './timerService';
import { isPlaying, pausesCounted } from './wearReading';
import type { TimedTreatment, WearReading } from './wearReading';

/** After a reply the buttons rest this long, so that a double tap does not undo itself. */
const REST_MS = 300;

export type WearTimer = {
  /** Absent until a reply has come. */
  reading: WearReading | undefined;
  play: boolean;
  /** Play, pause, plus and minus cannot be pressed. */
  isDisabled: boolean;
  isLoading: boolean;
  /** A correction is on its way. */
  isSaving: boolean;
  /** Both give whether the server took it. */
  togglePlay: () => Promise<boolean>;
  correct: (pausedSeconds: number) => Promise<boolean>;
};

type Work = 'loading' | 'toggling' | 'saving';
type Options = {
  isEnabled?: boolean;
  /** Off while the app is expected to go away and come back, as for the photo library. */
  reloadsOnReturn?: boolean;
};

/**
 * Today's timer for a screen: loaded when the screen gains focus and when the app comes back. Nothing
 * in it changes on a tick; what shows the count follows the clock with `useWear`.
 */
export const useWearTimer = (
  treatment: TimedTreatment | null | undefined,
  { isEnabled = true, reloadsOnReturn = true }: Options = {},
): WearTimer => {
  const { id, opportunity_type, start_date } = treatment ?? {};
  const [held, setHeld] = useState(() => earlyReading(id));
  const [hasFailed, setHasFailed] = useState(false);
  const [work, setWork] = useState<Work | 'resting' | undefined>(
    isEnabled && id ? 'loading' : undefined,
  );
  // A second press can come before the screen is drawn again.
  const running = useRef<{ id: Id }>(undefined);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const run = useCallback(
    async (kind: Work, request: (treatmentId: Id) => Promise<WearTime | undefined>) => {
      if (!id || running.current?.id === id) return false;
      const turn = { id };
      running.current = turn;
      clearTimeout(rest.current);
      setWork(kind);
      const state = await request(id);
      if (running.current !== turn) return false;
      running.current = undefined;

      const at = Date.now();
      if (state) setHeld({ state, at, treatment: { id } });
      else if (kind === 'loading') {
        setHasFailed(true);
        setHeld((last) => last && { stoppedAt: at, ...last });
      }
      setWork('resting');
      rest.current = setTimeout(() => setWork(undefined), REST_MS);
      return state !== undefined;
    },
    [id],
  );

  useFocusEffect(
    useCallback(() => {
      if (isEnabled) void run('loading', loadTimer);
      // eslint-disable-next-line react-hooks/exhaustive-deps -- a new start date changes the server's count
    }, [isEnabled, run, start_date]),
  );
  useFocusEffect(
    useCallback(() => {
      if (!isEnabled || !reloadsOnReturn) return;
      return onAppStateChange((state) => {
        if (state === 'active') void run('loading', getTimerData);
      });
    }, [isEnabled, reloadsOnReturn, run]),
  );

  const reading = useMemo(
    () =>
      held && held.treatment.id === id
        ? { ...held, treatment: { id, opportunity_type, start_date } }
        : undefined,
    [held, id, opportunity_type, start_date],
  );
  const play = reading ? isPlaying(reading) : !hasFailed;

  const [correctOnce] = useState(correctionsOnce);
  const correct = async (treatmentId: Id, change: number) => {
    let state: WearTime | undefined;
    const isDone = await correctOnce({
      day: `${treatmentId} ${today()}`,
      shown: reading ? pausesCounted(reading, Date.now()) : 0,
      change,
      reload: async () => {
        state = await getTimerData(treatmentId);
        return state && pausesCounted({ state, at: Date.now() }, Date.now());
      },
      send: async (seconds) => {
        state = await correctToday(treatmentId, seconds);
        return state !== undefined;
      },
    });
    return isDone ? state : undefined;
  };

  return {
    reading,
    play,
    isDisabled: !id || work !== undefined,
    isLoading: work === 'loading',
    isSaving: work === 'saving',
    togglePlay: () => run('toggling', (treatmentId) => handleTimerPlayPause(treatmentId, !play)),
    correct: (pausedSeconds) => run('saving', (treatmentId) => correct(treatmentId, pausedSeconds)),
  };
};
