import { View } from 'react-native';

import { AlignerIcon } from '@/components/icons/AlignerIcon';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { ClockIcon } from '@/components/icons/ClockIcon';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { TAU } from '@/core/constants/wearRing';
import { moderateVerticalScale } from '@/platform/screen/scaledSizes';

import { Ring } from './Ring';
import type { RingLook } from './Ring';

const outer: RingLook = {
  large: [224, 179],
  small: [25, 21],
  start: Colors.TURQUOISE_MEDIUM,
  end: Colors.GOSSAMER_1,
  bg: Colors.WATER,
  img: global_images.maskOuterCircle,
  icon: ClockIcon,
  iconSize: 13,
};

const middle: RingLook = {
  large: [171, 129],
  small: [20, 16],
  start: Colors.CORNFLOWER_BLUE_1,
  end: Colors.ROYAL_BLUE,
  bg: Colors.WIZARD_WHITE,
  img: global_images.maskMiddleCircle,
  icon: CalendarIcon,
  iconSize: 12,
};

const inner: RingLook = {
  large: [121, 78],
  small: [15, 11],
  start: Colors.SUN,
  end: Colors.SUN_1,
  bg: Colors.FORGET_ME_NOT,
  img: global_images.maskInnerCircle,
  icon: AlignerIcon,
  iconSize: 12,
};

/** A day that has not arrived is not one without wear. */
const unknownWear: RingLook = { ...outer, bg: Colors.GRAY_92 };

/** The three are fills: 1 is a full turn, and more goes into a second. */
type Props = {
  /** Absent where it is not known. */
  wearTime: number | undefined;
  daysWorn: number;
  alignerCount: number;
  /** The planned set is done, so the inner ring is full. */
  isLumstage?: boolean;
  progressSummary?: boolean;
};

/** Screen readers skip the rings: the cards beside them give the same figures. */
export const ActivityRing = ({
  wearTime,
  daysWorn,
  alignerCount,
  isLumstage = false,
  progressSummary = false,
}: Props) => {
  const size = moderateVerticalScale((progressSummary ? outer.small : outer.large)[0]);
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <Ring
        look={wearTime === undefined ? unknownWear : outer}
        theta={(wearTime ?? 0) * TAU}
        progressSummary={progressSummary}
      />
      <Ring look={middle} theta={daysWorn * TAU} progressSummary={progressSummary} />
      <Ring
        look={inner}
        theta={isLumstage ? TAU : alignerCount * TAU}
        progressSummary={progressSummary}
      />
    </View>
  );
};
