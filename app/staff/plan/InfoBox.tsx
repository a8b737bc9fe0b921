import { Image, Pressable, Text } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { staffLook } from '../staffLook';

type Props = {
  iconSource: ImageSourcePropType;
  text?: string;
  isDisabled?: boolean;
  onPress: () => void;
};

/** A square tile, two to a row. */
export const InfoBox = ({ iconSource, text = '', isDisabled = true, onPress }: Props) => {
  const side = Math.floor((useAppWindow().width - 60) / 2);
  return (
    <Pressable
      role="button"
      disabled={isDisabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        { width: side, height: side },
        pressed && staffLook.pressed,
      ]}
    >
      <Image aria-hidden source={iconSource} style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
};

const styles = ScaledSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    margin: 10,
    padding: 10,
    borderRadius: 5,
    backgroundColor: Colors.WHITE,
    boxShadow: '0 2px 10px rgba(21, 35, 72, 0.12)',
  },
  icon: { width: 48, height: 48 },
  text: {
    fontFamily: fonts.PRIMARY_FONT_LIGHT,
    fontSize: 12,
    textAlign: 'center',
    color: Colors.DARK_CHARCOAL,
  },
});
