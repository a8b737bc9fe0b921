import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { AppointmentTab } from '@/core/navigation/params/appointments';
import { translations } from '@/localization/translations';

type Props = { selected: AppointmentTab; onPress: (tab: AppointmentTab) => void };

const tabs = [
  { id: '1', label: 'upcoming' },
  { id: '2', label: 'past' },
] as const;

export const AppointmentTabs = ({ selected, onPress }: Props) => (
  <View role="tablist" style={styles.row}>
    {tabs.map(({ id, label }) => (
      <TouchableOpacity
        key={id}
        accessibilityRole="tab"
        aria-selected={id === selected}
        onPress={() => onPress(id)}
        style={[styles.tab, id === selected && styles.selected]}
      >
        <Text
          maxFontSizeMultiplier={1.3}
          style={[
            typography.strong,
            typography.centred,
            id === selected ? styles.current : typography.quiet,
          ]}
        >
          {translations[label]}
        </Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: 20 },
  tab: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: Colors.GRAY_92,
  },
  current: { color: Colors.LIGHT_BLUE },
  selected: { borderColor: Colors.LIGHT_BLUE },
});
