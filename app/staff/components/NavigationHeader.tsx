import { HeaderBar } from '@/components/layout/HeaderBar';
import { PictureArrow } from '@/components/layout/PictureArrow';
import { global_images } from '@/core/constants/global_images';

import { staffLook } from '../staffLook';
import { PictureButton } from './PictureButton';

type Props = {
  text?: string;
  leftIcon?: boolean;
  onPress: () => void;
  rightIcon?: boolean;
  onPressRightIcon?: () => void;
};

export const NavigationHeader = ({
  text = '',
  leftIcon = false,
  onPress,
  rightIcon = false,
  onPressRightIcon,
}: Props) => (
  <HeaderBar
    isCentred
    title={text}
    titleStyle={staffLook.title}
    arrow={leftIcon ? <PictureArrow onPress={onPress} /> : null}
  >
    {rightIcon && (
      <PictureButton
        source={global_images.settings}
        label="Settings"
        onPress={() => onPressRightIcon?.()}
      />
    )}
  </HeaderBar>
);
