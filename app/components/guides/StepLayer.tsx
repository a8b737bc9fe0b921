import { use, useState } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Colors } from '@/core/constants/Colors';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';
import { usePlace } from '@/platform/screen/usePlace';

import { outOfReach } from '../layout/outOfReach';
import { useAppWindow } from '../layout/useAppWindow';
import { openGap } from './GuideGap';

const EDGE = 8;

type Props = { copy: ReactNode; bubble: ReactNode; isCopyAbove: boolean; veilColor?: string };

/** The veil, with the copy in the page's gap, or as near to it as leaves the bubble in sight. */
export const StepLayer = ({
  copy,
  bubble,
  isCopyAbove,
  veilColor = Colors.JAGUAR_MEDIUM,
}: Props) => {
  const { place: gap, layerRef } = usePlace(openGap);
  const insets = use(SafeAreaInsetsContext);
  const { height } = useAppWindow();
  const [stepHeight, setStepHeight] = useState(0);

  const lowest = height - stepHeight - EDGE - (insets?.bottom ?? 0);
  const inGap = gap && (isCopyAbove ? gap.top : gap.top + gap.height - stepHeight);
  const marginTop = Math.max(EDGE + (insets?.top ?? 0), Math.min(inGap ?? lowest / 2, lowest));

  const picture = (
    <View {...outOfReach(true)} pointerEvents="none">
      {copy}
    </View>
  );
  return (
    <View
      ref={layerRef}
      accessibilityViewIsModal
      collapsable={false}
      style={[styles.veil, { backgroundColor: veilColor }]}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.column}>
        <View
          onLayout={({ nativeEvent }) => setStepHeight(nativeEvent.layout.height)}
          style={[styles.step, { marginTop }]}
        >
          {isCopyAbove && picture}
          {bubble}
          {!isCopyAbove && picture}
        </View>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    elevation: 24,
    alignItems: 'center',
  },
  column: { width: '100%', maxWidth: COLUMN_WIDTH },
  step: { gap: 4, paddingHorizontal: 20 },
});
