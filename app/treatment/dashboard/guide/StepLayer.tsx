import { use, useState } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { openGap } from '@/components/guides/GuideGap';
import { guideStyles } from '@/components/guides/guideStyles';
import { outOfReach } from '@/components/layout/outOfReach';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';
import { usePlace } from '@/platform/screen/usePlace';

const EDGE = 8;

type Props = { copy: ReactNode; bubble: ReactNode; isCopyAbove: boolean };

/** The veil, with the copy in the dashboard's gap, or as near to it as leaves the bubble in sight. */
export const StepLayer = ({ copy, bubble, isCopyAbove }: Props) => {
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
    <View ref={layerRef} collapsable={false} style={[guideStyles.scrollContainer, styles.layer]}>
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
  layer: { paddingHorizontal: 0 },
  column: { width: '100%', maxWidth: COLUMN_WIDTH },
  step: { gap: 4, paddingHorizontal: 20 },
});
