import { Image, Text, TouchableOpacity, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { slotLine } from '../slots/sentSlots';
import type { ColouredSlots } from './calendarMarks';

type Props = ColouredSlots & {
  maxSlots: number;
  /** Marks the place of the next slot. */
  hasBlank: boolean;
  addLabel: string;
  onPressSlot: (position: number) => void;
  onClickAddSlot: () => void;
};

export const SlotBubbles = ({ slots, selected, colors, borders, hasBlank, ...props }: Props) => {
  const free = props.maxSlots - slots.length;
  return (
    <View style={styles.row}>
      {slots.map((slot, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          aria-label={`${props.slotText} ${index + 1}, ${slotLine(slot)}`}
          {...currentProps(index === selected)}
          onPress={() => props.onPressSlot(index)}
          style={styles.place}
        >
          <View
            style={[
              styles.circle,
              styles.bubble,
              {
                backgroundColor: colors[index],
                borderColor: (index === selected ? borders : colors)[index],
              },
            ]}
          >
            <Text maxFontSizeMultiplier={1.3} style={typography.smallStrong}>
              {index + 1}
            </Text>
          </View>
        </TouchableOpacity>
      ))}
      {hasBlank && free > 0 && (
        <View style={styles.place} testID="blank-slot">
          <Image aria-hidden source={global_images.blank_slot} style={styles.circle} />
        </View>
      )}
      {free > (hasBlank ? 1 : 0) && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={props.addLabel}
          onPress={props.onClickAddSlot}
          style={styles.place}
        >
          <Image aria-hidden source={global_images.plus_icon_in_circle} style={styles.circle} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -4 },
  place: { ...centred, minWidth: 44, minHeight: 44 },
  circle: { width: '32@ms', height: '32@ms' },
  bubble: { ...centred, borderWidth: 1.5, borderRadius: '16@ms' },
});
