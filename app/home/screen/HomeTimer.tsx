import type { Treatment } from '@/core/records/Treatment';
import { TimerWidget } from '@/treatment/wearTime/cards/TimerWidget';
import { useWearTimer } from '@/treatment/wearTime/timer/useWearTimer';

type Props = { treatment: Treatment | null; onPress: () => void };

export const HomeTimer = ({ treatment, onPress }: Props) => {
  const timer = useWearTimer(treatment);
  // A count that is known runs on while it is checked.
  const isLoading = timer.isLoading && !timer.reading;
  return <TimerWidget timer={{ ...timer, isLoading }} onPressTimerWidget={onPress} />;
};
