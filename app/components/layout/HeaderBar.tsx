import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { LiveText } from '../text/LiveText';
import { typography } from '../text/typography';
import { BackArrow } from './BackArrow';
import { HEADER_ROW, useHeaderTop } from './HeaderWithBackIcon';

type Props = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Leaves room for one icon across from the arrow, and sets the title between the two. */
  isCentred?: boolean;
  isOnDark?: boolean;
  onBack?: () => void;
  /** In place of the plain arrow; null for none. */
  arrow?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** What follows the title. */
  children?: ReactNode;
};

/** A header with more in it than the way back. Its arrow stands where that of a plain page does. */
export const HeaderBar = ({
  title,
  titleStyle,
  isCentred = false,
  isOnDark = false,
  onBack,
  arrow = <BackArrow isOnDark={isOnDark} onPress={onBack} />,
  style,
  children,
}: Props) => (
  <View pointerEvents="box-none" style={[styles.bar, { paddingTop: useHeaderTop() }, style]}>
    {(arrow || isCentred) && <View style={styles.side}>{arrow}</View>}
    <View pointerEvents="box-none" style={styles.line}>
      {title ? (
        <LiveText
          role="heading"
          numberOfLines={2}
          maxFontSizeMultiplier={1.3}
          style={[
            styles.title,
            isCentred && typography.centred,
            isOnDark && typography.onDark,
            titleStyle,
          ]}
        >
          {title}
        </LiveText>
      ) : null}
      {!isCentred && children}
    </View>
    {isCentred && <View style={styles.side}>{children}</View>}
  </View>
);

const styles = ScaledSheet.create({
  bar: { flexDirection: 'row', gap: 12, paddingBottom: 8, paddingHorizontal: '20@ms' },
  side: { width: '24@ms', height: HEADER_ROW, alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, minHeight: HEADER_ROW, flexDirection: 'row', alignItems: 'center', gap: 20 },
  title: { ...typography.section, flexGrow: 1, flexShrink: 1 },
});
