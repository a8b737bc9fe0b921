import { useMemo } from 'react';
import { Text, View } from 'react-native';

import { fonts } from '@/core/constants/fonts';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { readRichText } from './readRichText';
import { typography } from './typography';

/** Draws a short text with tags that comes from outside: paragraphs, lists and bold text. */
export const RichText = ({ html }: { html: string }) => {
  const blocks = useMemo(() => readRichText(html), [html]);
  return (
    <View style={styles.blocks}>
      {blocks.map(({ runs, marker, depth }, index) => (
        <View key={index} style={[styles.block, { paddingLeft: Math.max(0, depth - 1) * INDENT }]}>
          {marker && <Text style={[tagsStyles.p, styles.marker]}>{marker}</Text>}
          <Text style={[tagsStyles.p, styles.text]}>
            {runs.map(({ text, isBold }, at) => (
              <Text key={at} style={isBold && tagsStyles.b}>
                {text}
              </Text>
            ))}
          </Text>
        </View>
      ))}
    </View>
  );
};

const INDENT = moderateScale(18);

const tagsStyles = ScaledSheet.create({
  p: typography.small,
  b: { fontFamily: fonts.PRIMARY_FONT_BOLD },
});

const styles = ScaledSheet.create({
  blocks: { gap: '8@ms' },
  block: { flexDirection: 'row' },
  marker: { minWidth: INDENT },
  text: { flex: 1 },
});
