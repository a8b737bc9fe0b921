import { StyleSheet, Text, View } from 'react-native';

import { Slider } from '@/components/fields/Slider';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';

import { ACCENT, staffLook } from '../staffLook';

type Props = {
  label: string;
  minimumValue?: number;
  maximumValue?: number;
  /** Null until it is moved. */
  value?: number | null;
  onChange: (value: number) => void;
};

/** A whole number, which stands below the thumb. */
export const CustomSlider = ({
  label,
  minimumValue = 0,
  maximumValue = 10,
  value = null,
  onChange,
}: Props) => {
  const numbers = new Set([minimumValue, value ?? minimumValue, maximumValue]);
  const shareOf = (number: number) => (number - minimumValue) / (maximumValue - minimumValue);
  return (
    <View style={styles.frame}>
      <View style={staffLook.row}>
        <Slider
          accessibilityLabel={label}
          minimum={minimumValue}
          maximum={maximumValue}
          value={value ?? minimumValue}
          valueText={value === null ? '–' : String(value)}
          color={value === null ? Colors.NOBEL : ACCENT}
          trackColor={Colors.GRAY_92}
          onSlide={onChange}
        />
      </View>
      <View aria-hidden style={styles.numbers}>
        {[...numbers].map((number) => (
          <Text
            key={number}
            maxFontSizeMultiplier={1.3}
            style={[
              typography.note,
              styles.number,
              { left: `${shareOf(number) * 100}%` },
              number === value && [typography.semiBold, styles.chosen],
            ]}
          >
            {number}
          </Text>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { marginHorizontal: 10 },
  numbers: { height: 20, marginTop: -4, pointerEvents: 'none' },
  number: { position: 'absolute', width: 32, marginLeft: -16, textAlign: 'center' },
  chosen: { color: ACCENT },
});
