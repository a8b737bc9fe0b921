import { StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { findText, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from './typography';

type Props = {
  /** A key of the strings table. */
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
};

/** The medical disclaimer as the small print of a page. */
export const Disclaimer = ({
  text = 'disclaimer_content',
  containerStyle,
  titleStyle,
  contentContainerStyle,
  contentStyle,
}: Props) => (
  <View style={[styles.block, containerStyle]}>
    <Text style={[styles.title, titleStyle]}>{translations.disclaimer_title}</Text>
    <View style={[styles.body, contentContainerStyle]}>
      <Text style={[typography.caption, contentStyle]}>{findText(text) ?? ''}</Text>
    </View>
  </View>
);

const styles = ScaledSheet.create({
  block: {
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.GRAY_80,
  },
  title: { ...typography.smallStrong, color: Colors.COMET },
  body: { marginTop: 4 },
});
