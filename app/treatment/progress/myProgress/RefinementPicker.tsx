import { Pressable, StyleSheet, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { SlideIn } from '@/components/layout/SlideIn';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { useBack } from '@/core/navigation/useBack';

import { progressLook } from '../progressLook';
import { refinementName } from './progressRules';

type Props = {
  count: number;
  /** Counted from 1, as they are named. */
  selected: number;
  /** The foot of the header, from which it hangs. */
  top: number;
  onChoose: (refinement: number) => void;
  onClose: () => void;
};

/** The list of refinements, over the page. */
export const RefinementPicker = ({ count, selected, top, onChoose, onClose }: Props) => {
  useBack(onClose);
  return (
    <View style={styles.layer}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <SlideIn from={-8} style={[styles.card, { marginTop: top + 4 }]}>
        {Array.from({ length: count }, (_, index) => index + 1).map((number) => (
          <Pressable
            key={number}
            role="button"
            {...currentProps(number === selected)}
            onPress={() => onChoose(number)}
            style={({ pressed }) => [styles.entry, pressed && progressLook.pressed]}
          >
            <Text
              style={[
                typography.note,
                number === selected && [progressLook.strong, typography.accent],
              ]}
            >
              {refinementName(number)}
            </Text>
          </Pressable>
        ))}
      </SlideIn>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2, alignItems: 'flex-start' },
  card: {
    minWidth: '43%',
    marginLeft: 20,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 6px 24px ${Colors.LUCKY_POINT}`,
  },
  entry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
