import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Slider } from '@/components/fields/Slider';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

/** From 1 up to `maximum`; the buttons go by `step`. */
type ZoomRange = { maximum: number; step: number };

type Props = {
  zoom: number;
  range: ZoomRange;
  onChange: (zoom: number) => void;
  disabled: boolean;
};

/** In hundredths: steps that are added up must meet the ends exactly. */
export const withinRange = (zoom: number, { maximum }: ZoomRange) =>
  Math.min(maximum, Math.max(1, Math.round(zoom * 100) / 100));

export const ZoomBar = ({ zoom, range, onChange, disabled }: Props) => {
  const button = (sign: string, label: string, step: number) => {
    const next = withinRange(zoom + step, range);
    const isOff = disabled || next === zoom;
    return (
      <Pressable
        role="button"
        aria-label={label}
        disabled={isOff}
        onPress={() => onChange(next)}
        style={({ pressed }) => [styles.button, (pressed || isOff) && styles.faded]}
      >
        <Text style={[typography.heading, styles.sign]}>{sign}</Text>
      </Pressable>
    );
  };
  return (
    <View style={styles.bar}>
      {button('−', translations.photo_zoom_out, -range.step)}
      <Slider
        value={(zoom - 1) * 100}
        maximum={(range.maximum - 1) * 100}
        step={5}
        color={Colors.WHITE}
        trackColor={Colors.GRAY_35}
        onSlide={(value) => onChange(withinRange(1 + value / 100, range))}
        accessibilityLabel={translations.photo_zoom}
        valueText={`${zoom.toFixed(1)}×`}
      />
      {button('+', translations.photo_zoom_in, range.step)}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 40,
    marginBottom: 16,
    borderRadius: 22,
    backgroundColor: Colors.NEW_MIDNIGHT_BLUE,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // The font draws both signs below the middle of their line.
  sign: { marginBottom: 6, color: Colors.WHITE },
  faded: { opacity: 0.5 },
});
