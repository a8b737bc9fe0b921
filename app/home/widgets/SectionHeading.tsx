import { Text, TouchableOpacity, View } from 'react-native';
import type { TouchableOpacityProps } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { homeLook } from '../homeLook';

export const TextButton = ({
  text,
  isUnderlined = false,
  style,
  ...button
}: TouchableOpacityProps & { text: string; isUnderlined?: boolean }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    style={[styles.button, style]}
    {...button}
  >
    <Text style={[styles.text, isUnderlined && typography.underlined]}>{text}</Text>
  </TouchableOpacity>
);

type Props = { title: string; link?: TouchableOpacityProps & { text: string } };

export const SectionHeading = ({ title, link }: Props) => (
  <View style={[homeLook.row, styles.heading]}>
    <Text accessibilityRole="header" style={[typography.section, styles.title]}>
      {title}
    </Text>
    {link && <TextButton {...link} style={styles.link} />}
  </View>
);

const styles = ScaledSheet.create({
  heading: { flexWrap: 'wrap', marginTop: 8 },
  title: { flexGrow: 1, maxWidth: '100%' },
  // Its touch area is higher than the heading's line.
  link: { marginVertical: -10, marginLeft: 'auto' },
  button: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  text: { ...typography.smallStrong, color: Colors.CERULEAN },
});
