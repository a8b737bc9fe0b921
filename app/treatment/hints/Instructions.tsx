import type { StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { InstructionBox } from './InstructionBox';
import type { InstructionProps } from './InstructionBox';

type Props = InstructionProps & { instructionStyle?: StyleProp<TextStyle> };

/** A status or a hint in the dashboard's look. */
export const Instructions = ({ instructionStyle, ...props }: Props) => (
  <InstructionBox {...props} boxStyle={styles.box} textStyle={instructionStyle} />
);

const styles = ScaledSheet.create({
  box: { width: '100%', minHeight: '72@ms', backgroundColor: Colors.FLORAL_WHITE },
});
