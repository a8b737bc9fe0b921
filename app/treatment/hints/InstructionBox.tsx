import type { ReactNode } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AboutIcon } from '@/components/icons/AboutIcon';
import { BulbIconNew } from '@/components/icons/BulbIconNew';
import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type InstructionType =
  'general-status' | 'primary' | 'secondary' | 'secondary-small' | 'status-update' | 'warning';

export type InstructionProps = {
  /** What stands between "<1>" and "</1>" looks like a link; the whole box takes the tap. */
  instruction: string;
  instructionType?: InstructionType;
  heading?: string | false;
  /** Adds an arrow button. */
  forwardNavigation?: (() => void) | false;
  onPressHandler?: () => void;
};

type Props = InstructionProps & {
  /** In place of the type's own. */
  icon?: ReactNode;
  isDisabled?: boolean;
  boxStyle: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
};

const WITH_BULB: readonly InstructionType[] = ['secondary', 'secondary-small', 'status-update'];

/** What `InstructionView` and `Instructions` have in common. */
export const InstructionBox = ({
  instruction,
  instructionType = 'general-status',
  heading,
  forwardNavigation,
  onPressHandler,
  icon = WITH_BULB.includes(instructionType) ? <BulbIconNew /> : <AboutIcon width={28} />,
  isDisabled = false,
  boxStyle,
  textStyle,
}: Props) => {
  const root = [typography.small, instructionType === 'secondary-small' ? styles.small : textStyle];
  return (
    <View style={[styles.box, boxStyle]}>
      <TouchableOpacity
        activeOpacity={0.5}
        disabled={isDisabled}
        onPress={onPressHandler}
        accessibilityRole={onPressHandler && !isDisabled ? 'button' : undefined}
        style={styles.body}
      >
        {icon}
        <View style={styles.texts}>
          {heading ? <Text style={typography.smallStrong}>{heading}</Text> : null}
          <Text style={root}>
            <CustomText text={instruction} textStyles={{ root, 1: styles.link }} disabled />
          </Text>
        </View>
      </TouchableOpacity>
      {forwardNavigation && (
        <IconButton
          accessible
          accessibilityLabel={translations.next}
          icon={<ChevronRightBlack />}
          onClick={forwardNavigation}
          containerStyle={styles.arrow}
        />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: '12@ms' },
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: '12@ms',
    padding: '12@ms',
  },
  texts: { flex: 1, gap: 2 },
  small: { ...typography.caption, color: Colors.JAGUAR },
  link: { ...typography.semiBold, ...typography.underlined },
  arrow: { marginRight: '12@ms' },
});
