import { Pressable, StyleSheet, Text, View } from 'react-native';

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
      <Pressable
        role="button"
        onPress={onDone}
        style={({ pressed }) => [styles.skip, pressed && progressLook.pressed]}
      >
        <Text style={[progressLook.text, progressLook.strong, styles.skipText]}>
          {translations.skip_capital}
        </Text>
      </Pressable>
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
  skip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: Colors.JAGUAR_75,
  },
  skipText: { color: Colors.WHITE },
});
