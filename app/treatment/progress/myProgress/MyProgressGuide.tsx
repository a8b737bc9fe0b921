import { StyleSheet, View } from 'react-native';

import { SkipPill } from '@/components/guides/SkipPill';
import { TipBubble } from '@/components/guides/TipBubble';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { progressLook } from '../progressLook';
import { RUNNING_CHIPS } from './progressRules';
import { Chip, chipRow } from './Tab';

type Props = {
  /** Where the page's own chips stand. */
  top: number;
  onDone: () => void;
};

/** Points out the chips, on the first visit. */
export const MyProgressGuide = ({ top, onDone }: Props) => (
  <View accessibilityViewIsModal style={[styles.scrim, { paddingTop: top }]}>
    <View aria-hidden style={chipRow}>
      {RUNNING_CHIPS.map((screen, index) => (
        <Chip key={screen} screen={screen} isSelected={index === 0} />
      ))}
    </View>
    <View style={[progressLook.inset, styles.tip]}>
      <TipBubble
        content={translations.slide_to_browse_tabs}
        arrowDirection="up"
        arrowPosition={20}
        width={239}
        buttonPressHandler={onDone}
      />
      <SkipPill onPress={onDone} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  scrim: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    overflow: 'hidden',
    backgroundColor: Colors.JAGUAR_LIGHT,
  },
  tip: { alignItems: 'flex-start', gap: 12 },
});
