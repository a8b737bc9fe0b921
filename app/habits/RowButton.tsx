import { CustomButton } from '@/components/buttons/CustomButton';
import type { CustomButtonProps } from '@/components/buttons/CustomButton';
import { typography } from '@/components/text/typography';

import { habitStyles } from './habitStyles';

type Props = Pick<CustomButtonProps, 'text' | 'svgIcon' | 'accessibilityLabel' | 'disabled'> & {
  onPress: () => void;
  isBlue?: boolean;
};

/** A grey or blue button that shares its row evenly with the others. */
export const RowButton = ({ onPress, isBlue = false, ...button }: Props) => (
  <CustomButton
    {...button}
    handleButtonClick={onPress}
    containerStyle={habitStyles.buttonFrame}
    buttonStyle={isBlue ? habitStyles.blueButton : habitStyles.greyButton}
    textStyle={[typography.strong, isBlue && typography.onDark]}
  />
);
