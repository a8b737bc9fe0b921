import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { TickIcon } from '@/components/icons/TickIcon';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { CatalogueHabit } from '@/core/records/Habit';

type Props = {
  habit: CatalogueHabit;
  isChosen: boolean;
  isExpanded: boolean;
  onChoose: () => void;
  onExpand: () => void;
};

export const HabitListItem = ({ habit, isChosen, isExpanded, onChoose, onExpand }: Props) => (
  <View style={[styles.row, isChosen && styles.chosenRow]}>
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={habit.title}
      aria-checked={isChosen}
      onPress={onChoose}
      style={styles.boxArea}
    >
      {isChosen ? (
        <GradientSurface colors={[Colors.LIGHT_BLUE, Colors.ENDEAVOUR]} style={styles.box}>
          <TickIcon width={18} color={Colors.WHITE} />
        </GradientSurface>
      ) : (
        <View style={[styles.box, styles.emptyBox]} />
      )}
    </TouchableOpacity>
    <TouchableOpacity
      accessibilityRole="button"
      aria-expanded={habit.description ? isExpanded : undefined}
      onPress={onExpand}
      style={styles.texts}
    >
      <Text style={typography.body}>{habit.title}</Text>
      {isExpanded && habit.description ? (
        <Text style={[typography.small, styles.description]}>{habit.description}</Text>
      ) : null}
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 12, backgroundColor: Colors.SOLITUDE },
  chosenRow: { backgroundColor: Colors.LIGHT_BLUE_20 },
  boxArea: { padding: 14 },
  box: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  emptyBox: { borderWidth: 1, borderColor: Colors.GRAY_58, backgroundColor: Colors.WHITE },
  texts: { flex: 1, gap: 4, paddingVertical: 14, paddingRight: 16 },
  description: { color: Colors.GRAY_35 },
});
