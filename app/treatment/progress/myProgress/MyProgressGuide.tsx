import { StyleSheet, View } from 'react-native';

import { SkipPill } from '@/components/guides/SkipPill';
import { StepLayer } from '@/components/guides/StepLayer';
import { TipBubble } from '@/components/guides/TipBubble';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { RUNNING_CHIPS } from './progressRules';
import { Chip, chipRow } from './Tab';

/** Points out the chips, on the first visit. */
export const MyProgressGuide = ({ onDone }: { onDone: () => void }) => (
  <StepLayer
    isCopyAbove
    veilColor={Colors.JAGUAR_LIGHT}
    copy={
      <View style={[chipRow, styles.chips]}>
        {RUNNING_CHIPS.map((screen, index) => (
          <Chip key={screen} screen={screen} isSelected={index === 0} />
        ))}
      </View>
    }
    bubble={
      <View style={styles.tip}>
        <TipBubble
          content={translations.slide_to_browse_tabs}
          arrowDirection="up"
          arrowPosition={20}
          width={239}
          buttonPressHandler={onDone}
        />
        <SkipPill onPress={onDone} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  chips: { paddingBottom: 8, paddingHorizontal: 0 },
  tip: { alignItems: 'flex-start', gap: 12 },
});
