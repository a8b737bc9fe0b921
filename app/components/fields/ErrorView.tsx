import type { ReactNode } from 'react';
import { Text } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { scale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { WarningRed } from '../icons/WarningRed';
import { AlertBox } from '../text/AlertBox';
import { typography } from '../text/typography';

type Props = {
  text: ReactNode;
  icon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One line that says what is wrong with the field above it. */
export const ErrorView = ({
  text,
  icon = <WarningRed width={scale(13)} height={scale(13)} />,
  textStyle,
  containerStyle,
}: Props) => (
  <AlertBox words={text} style={[styles.row, containerStyle]}>
    {icon}
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </AlertBox>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: '6@ms', marginTop: '6@ms' },
  text: {
    flexShrink: 1,
    ...typography.caption,
    color: Colors.ALIZARIN,
  },
});
