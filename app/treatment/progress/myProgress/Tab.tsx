import { useRef } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { sideways } from '@/platform/screen/sideways';

import { progressLook } from '../progressLook';
import { chipLabels } from './progressRules';
import type { SubScreen } from './progressRules';

type Props = {
  chips: readonly SubScreen[];
  currentScreen: SubScreen;
  handleScreenSwitchPress: (screen: SubScreen) => void;
};

export const Chip = ({ screen, isSelected }: { screen: SubScreen; isSelected: boolean }) => (
  <View style={[styles.chip, isSelected && styles.selected]}>
    <Text style={[typography.smallStrong, isSelected && typography.onDark]}>
      {translations[chipLabels[screen]]}
    </Text>
  </View>
);

/** The row of chips that chooses what shows below it. */
export const Tab = ({ chips, currentScreen, handleScreenSwitchPress }: Props) => {
  const { width } = useAppWindow();
  const row = useRef<ScrollViewInstance>(null);

  const press = (screen: SubScreen) => {
    const isNearStart = screen === 'photo_journal' || screen === 'before_after';
    row.current?.scrollTo({ x: isNearStart ? 0 : width, animated: false });
    handleScreenSwitchPress(screen);
  };

  return (
    <ScrollView ref={row} {...sideways} style={styles.scroller} contentContainerStyle={chipRow}>
      {chips.map((screen) => (
        <Pressable
          key={screen}
          role="button"
          {...currentProps(screen === currentScreen)}
          onPress={() => press(screen)}
          style={({ pressed }) => pressed && progressLook.pressed}
        >
          <Chip screen={screen} isSelected={screen === currentScreen} />
        </Pressable>
      ))}
    </ScrollView>
  );
};

const styles = ScaledSheet.create({
  scroller: { flexGrow: 0, flexShrink: 0 },
  row: { flexDirection: 'row', gap: 8, paddingVertical: 16, paddingHorizontal: 20 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.SOLITUDE,
  },
  selected: { backgroundColor: Colors.SUMMER_SKY },
});

export const chipRow = styles.row;
