import { StyleSheet } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { DangerRedIcon } from '@/components/icons/DangerRedIcon';
import { Colors } from '@/core/constants/Colors';

import { InstructionBox } from './InstructionBox';
import type { InstructionProps } from './InstructionBox';

type Props = InstructionProps & {
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
};

/** A hint or a warning in a box with a yellow border. */
export const InstructionView = ({ containerStyle, customTextStyle, ...props }: Props) => (
  <InstructionBox
    {...props}
    icon={props.instructionType === 'warning' ? <DangerRedIcon width={32} /> : undefined}
    boxStyle={[styles.box, containerStyle]}
    textStyle={customTextStyle}
  />
);

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderColor: Colors.SUNGLOW, backgroundColor: Colors.IVORY },
});
