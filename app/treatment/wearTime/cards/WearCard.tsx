import { ClockIcon } from '@/components/icons/ClockIcon';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { wearText } from '../timer/timeFormatters';
import { useWear } from '../timer/useWear';
import type { Wear } from '../timer/useWear';
import { Card } from './Card';
import type { CardButtonProps } from './Card';

type Props = CardButtonProps & { time: Wear; isLoading?: boolean };

/** A day's wear against the goal. Given today's reading, it ticks. */
export const WearCard = ({ time, ...props }: Props) => (
  <Card
    {...props}
    heading={translations.wear_time}
    icon={ClockIcon}
    numerator={useWear(time, wearText)}
    denominator="22h"
    startColor={Colors.PERSIAN_GREEN}
    endColor={Colors.TURQUOISE_MEDIUM}
    angle={180}
  />
);
