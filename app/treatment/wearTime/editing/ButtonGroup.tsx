import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Sheet } from '@/components/dialogs/Sheet';
import { SheetHeader } from '@/components/dialogs/SheetHeader';
import { GuideGap } from '@/components/guides/GuideGap';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showToast } from '@/core/messages/showToast';
import { translations } from '@/localization/translations';

import type { WearTimer } from '../timer/useWearTimer';
import { dayAt, pausesCounted } from '../timer/wearReading';
import {
  boundOf,
  NO_DURATION,
  pauseChangeOf,
  resolveDurationForHour,
  secondsOf,
} from './durationRules';
import type { Duration, EditMode } from './durationRules';
import { DurationWheels } from './DurationWheels';
import { TIMER_BUTTONS_HEIGHT, TimerButtons } from './TimerButtons';

const displayReminderToast = () =>
  showToast({ type: 'reminder', position: 'top', content: translations.you_will_be_reminded });

type Props = {
  timer: WearTimer;
  /** The guide draws its own copy of the buttons in their place. */
  isCopiedByGuide?: boolean;
};

/** The timer's buttons, and the sheet in which today's wear is corrected. */
export const ButtonGroup = ({ timer, isCopiedByGuide = false }: Props) => {
  const { reading, play } = timer;
  const [isOpen, setIsOpen] = useState(false);
  const [{ mode, bound }, setEdit] = useState<{ mode: EditMode; bound: number }>({
    mode: 'plus',
    bound: 0,
  });
  const [duration, setDuration] = useState(NO_DURATION);

  /** The correction that did not arrive: its button offers it again, until the day stands otherwise. */
  const [failed, setFailed] = useState<{ mode: EditMode; duration: Duration; counted: number }>();
  const countedNow = () => (reading ? pausesCounted(reading, Date.now()) : 0);

  const togglePauseButton = async () => {
    logEvent(play ? events.pause_clicked.id : events.play_clicked.id, { widget: 'No' });
    if ((await timer.togglePlay()) && play) displayReminderToast();
  };

  const boundNow = (of: EditMode) => (reading ? boundOf(dayAt(reading, Date.now()), of) : 0);

  const handleOnPressPlusorMinus = (wanted: EditMode) => {
    const most = boundNow(wanted);
    const isAgain = failed?.mode === wanted && failed.counted === countedNow();
    setEdit({ mode: wanted, bound: most });
    setDuration(resolveDurationForHour(isAgain ? failed.duration : NO_DURATION, most));
    setIsOpen(true);
  };

  const navigateOnSave = () => {
    const chosen = resolveDurationForHour(duration, bound);
    // Midnight, or a newer reply, may have left less than the wheels offered: they say so anew.
    if (secondsOf(chosen) > boundNow(mode)) return handleOnPressPlusorMinus(mode);
    logEvent(mode === 'plus' ? events.add_wear_time.id : events.subtract_wear_time.id, {
      hours: chosen.hr,
      minute: chosen.min,
    });
    setIsOpen(false);
    const tried = { mode, duration: chosen, counted: countedNow() };
    void timer
      .correct(pauseChangeOf(chosen, mode))
      .then((isDone) => setFailed(isDone ? undefined : tried));
  };

  if (isCopiedByGuide) return <GuideGap style={styles.gap} />;

  const canSave = isOpen && bound >= 60 && !timer.isDisabled;
  return (
    <View>
      <TimerButtons
        isPlaying={play}
        onTryAgain={timer.isUnknown ? timer.askAgain : undefined}
        isToggleDisabled={timer.isDisabled}
        isEditDisabled={timer.isDisabled || !reading}
        onToggle={() => void togglePauseButton()}
        onEdit={handleOnPressPlusorMinus}
      />
      <Sheet canSwipe={false} extendForTabBar isVisible={isOpen} onClose={() => setIsOpen(false)}>
        <SheetHeader
          title={mode === 'plus' ? translations.add_wear_time : translations.minus_wear_time}
          disabled={!canSave}
          onSave={navigateOnSave}
        />
        <DurationWheels
          key={`${mode} ${bound}`}
          bound={bound}
          value={duration}
          onChange={setDuration}
        />
      </Sheet>
    </View>
  );
};

const styles = StyleSheet.create({ gap: { height: TIMER_BUTTONS_HEIGHT } });
