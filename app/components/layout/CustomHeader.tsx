import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { pressArrow } from '@/core/navigation/back';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { IconButton } from '../buttons/IconButton';
import { BackIcon } from '../icons/BackIcon';
import { typography } from '../text/typography';
import { HeaderBar } from './HeaderBar';

type Props = {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
  hasArrow?: boolean;
  handleButtonClick?: () => void;
};

/** A white title in capitals on the page's coloured ground. */
export const CustomHeader = ({ title, textStyle, hasArrow = true, handleButtonClick }: Props) => (
  <HeaderBar
    isCentred
    title={title}
    titleStyle={[styles.title, textStyle]}
    arrow={
      hasArrow ? (
        <IconButton
          accessible
          accessibilityLabel={translations.back}
          accessibilityRole="button"
          icon={<BackIcon />}
          onClick={() => pressArrow(handleButtonClick)}
        />
      ) : null
    }
  />
);

const styles = ScaledSheet.create({
  title: {
    ...typography.section,
    // Capitals with two accents, as in "LỖI", are this much higher than others.
    lineHeight: '30@ms',
    textTransform: 'uppercase',
    color: Colors.WHITE,
  },
});
