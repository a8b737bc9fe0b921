import type { ComponentType } from 'react';

import { CameraYellow } from '@/components/icons/CameraYellow';
import { CheckmarkGreen } from '@/components/icons/CheckmarkGreen';
import { DangerRedIcon } from '@/components/icons/DangerRedIcon';
import type { IconProps } from '@/components/icons/Icon';
import { NotificationBlue } from '@/components/icons/NotificationBlue';
import { Colors } from '@/core/constants/Colors';

export type SwitchCardLookName = 'default' | 'warning' | 'danger' | 'lumstage' | 'refinements';

type SwitchCardLook = {
  cardColor: string;
  /** The thumb's ground, and the part of the rail that it has passed. */
  swipeColor: string;
  textColor: string;
  thumbIconStyle: { startColor: string; endColor: string; gradientAngle: 90 | 180 };
  HeadingIcon: ComponentType<IconProps>;
};

const newStage: SwitchCardLook = {
  cardColor: Colors.HUMMING_BIRD,
  swipeColor: Colors.HUMMING_BIRD,
  textColor: Colors.JAGUAR,
  thumbIconStyle: {
    startColor: Colors.PERSIAN_GREEN,
    endColor: Colors.TURQUOISE_MEDIUM,
    gradientAngle: 180,
  },
  HeadingIcon: CheckmarkGreen,
};

export const switchCardThemes: Record<SwitchCardLookName, SwitchCardLook> = {
  warning: {
    cardColor: Colors.OASIS,
    swipeColor: Colors.MUSTARD,
    textColor: Colors.MOON_YELLOW,
    thumbIconStyle: { startColor: Colors.TEXAS_ROSE, endColor: Colors.MUSTARD, gradientAngle: 180 },
    HeadingIcon: CameraYellow,
  },
  refinements: newStage,
  lumstage: newStage,
  danger: {
    cardColor: Colors.CAROUSAL_PINK,
    swipeColor: Colors.RUBY,
    textColor: Colors.ALIZARIN,
    thumbIconStyle: { startColor: Colors.RUBY, endColor: Colors.PINK_LACE, gradientAngle: 90 },
    HeadingIcon: DangerRedIcon,
  },
  default: {
    cardColor: Colors.PATTENS_BLUE_2,
    swipeColor: Colors.MAYA_BLUE,
    textColor: Colors.DODGER_BLUE_2,
    thumbIconStyle: {
      startColor: Colors.NAVY_BLUE_2,
      endColor: Colors.DODGER_BLUE_2,
      gradientAngle: 180,
    },
    HeadingIcon: NotificationBlue,
  },
};
