import { Text, TouchableOpacity, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { periodOf, renderTimeSlot } from '../slots/slotTimes';

type Props = {
  date: string;
  preferredSlots?: readonly PreferredSlot[];
  onEditPress: (position: number) => void;
  slotText: string;
};

/** The slots of one day, under the numbers that they have in the whole list. */
export const SlotList = ({ date, preferredSlots = [], onEditPress, slotText }: Props) =>
  preferredSlots.map((slot, position) => {
    if (slot.date !== date) return null;
    const title = `${slotText} ${position + 1}`;
    return (
      <View key={position} style={[look.card, look.row, styles.card]}>
        <View style={look.fills}>
          <Text style={typography.smallStrong}>{title}</Text>
          <Text style={[typography.note]}>{renderTimeSlot(periodOf(slot), slot.allDay)}</Text>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`${translations.edit}, ${title}`}
          onPress={() => onEditPress(position)}
          style={[look.touchable, styles.link]}
        >
          <Text style={[typography.smallStrong, typography.accent]}>{translations.edit}</Text>
        </TouchableOpacity>
      </View>
    );
  });

const styles = ScaledSheet.create({
  card: { paddingVertical: 8, paddingRight: 0 },
  link: { paddingHorizontal: '16@ms' },
});
