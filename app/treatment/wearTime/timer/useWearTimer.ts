import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import type { Id } from '@/core/records/Id';
import { useAskAgain } from '@/core/requests/failedLoads';
import { onAppStateChange } from '@/platform/device/appState';
import { onceSeen } from '@/platform/screen/onceSeen';

import { earlyReading, loadTimer } from './earlyLoad';
import { correctToday, getTimerData, handleTimerPlayPause } from './timerService';
import type { TimerReply } from './timerService';
import { isPlaying, pausesCounted } from './wearReading';
import type { TimedTreatment, WearReading } from './wearReading';

/** After a reply the buttons rest this long, so that a double tap does not undo itself. */
const REST_MS = 300;

export type WearTimer = {
  /** Absent until a reply has come. */
  reading: WearReading | undefined;
  play: boolean;
  /**
   * Whether the aligners are in is not known. Play would end a pause that the patient may have begun, so
   * `askAgain` stands in its place.
   */
  isUnknown: boolean;
  askAgain: () => void;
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
  /** The treatment of which the day may stand otherwise than it shows. */
  const [outdated, setOutdated] = useState<Id>();
  const [work, setWork] = useState<Work | 'resting' | undefined>(
    isEnabled && id ? 'loading' : undefined,
  );
  // A second press can come before the screen is drawn again.
  const running = useRef<{ id: Id }>(undefined);
  const stopRest = useRef(() => {});
  useEffect(() => () => stopRest.current(), []);

  const run = useCallback(
    async (kind: Work, request: (treatmentId: Id) => Promise<TimerReply>) => {
      if (!id || running.current?.id === id) return false;
      const turn = { id };
      running.current = turn;
      stopRest.current();
      setWork(kind);
      const { isDone, told, isUnknown, later } = await request(id);
      void later?.then((day) => {
        if (!day) return;
        setHeld((last) => (last && last.at > day.at ? last : { ...day, treatment: { id } }));
      });
      if (running.current !== turn) return false;
      running.current = undefined;

      if (told) setHeld({ ...told, treatment: { id } });
      else if (isUnknown) setHeld((last) => last && { stoppedAt: Date.now(), ...last });
      if (told || isUnknown) setOutdated(told ? undefined : id);
      setWork('resting');
      stopRest.current = onceSeen(() => setWork(undefined), REST_MS);
      return isDone;
    },
    [id],
  );

  const load = useCallback(() => run('loading', getTimerData), [run]);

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
        if (state === 'active') void load();
      });
    }, [isEnabled, load, reloadsOnReturn]),
  );

  const reading = useMemo(
    () =>
      held && held.treatment.id === id
        ? { ...held, treatment: { id, opportunity_type, start_date } }
        : undefined,
    [held, id, opportunity_type, start_date],
  );
  const isOutdated = id !== undefined && outdated === id;
  const play = reading ? isPlaying(reading) : !isOutdated;
  const askAgain = useAskAgain(isEnabled && isOutdated, load);

  return {
    reading,
    play,
    isUnknown: isOutdated && !reading?.state.is_paused,
    askAgain: () => void askAgain(),
    isDisabled: !id || work !== undefined,
    isLoading: work === 'loading',
    isSaving: work === 'saving',
    togglePlay: () =>
      run('toggling', (treatmentId) =>
        handleTimerPlayPause(treatmentId, !play, reading?.state.pause_start_time_in_utc),
      ),
    correct: (pausedSeconds) => {
      const shown = reading ? pausesCounted(reading, Date.now()) : 0;
      return run('saving', (treatmentId) => correctToday(treatmentId, shown, pausedSeconds));
    },
  };
};
