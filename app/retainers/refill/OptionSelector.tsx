import { Image, Pressable, Text, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../retainerLook';

type Props = {
  text: string;
  isSelected: boolean;
  onPress: () => void;
  /** Keeps the picture's place, also where this option has none. */
  hasImage: boolean;
  image?: ImageSourcePropType;
  /** The free text, of the option that opens it. */
  input?: { value: string; onChangeValue: (text: string) => void };
};

const LONGEST_TEXT = 100;

export const OptionSelector = ({ text, isSelected, onPress, hasImage, image, input }: Props) => (
  <>
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && look.pressed]}
    >
      {hasImage && (
        <View style={styles.picture}>
          {image && <Image aria-hidden source={image} style={styles.picture} />}
        </View>
      )}
      <Text style={[typography.body, styles.label]}>{text}</Text>
      <View style={[styles.box, isSelected && styles.filled]}>
        {isSelected && <Image aria-hidden source={global_images.check_mark} style={styles.mark} />}
      </View>
    </Pressable>
    {isSelected && input && (
      <CustomTextInput
        {...input}
        isMultiLine
        autoCapitalize="sentences"
        maximumlength={LONGEST_TEXT}
        placeholder={translations.tell_us_more}
        placeholderTextColor={Colors.COMET}
        containerStyle={styles.field}
        textInputStyle={styles.fieldText}
      />
    )}
  </>
);

const styles = ScaledSheet.create({
  row: {
    minHeight: '56@ms',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
  },
  picture: { width: '40@ms', height: '40@ms' },
  label: { flex: 1 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.GRAY_76,
    borderRadius: 6,
  },
  filled: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.LIGHT_BLUE },
  mark: { width: 18, height: 18 },
  field: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderColor: Colors.GRAY_80,
    borderRadius: 12,
    boxShadow: 'none',
  },
  fieldText: { minHeight: '80@ms', textAlignVertical: 'top' },
});
