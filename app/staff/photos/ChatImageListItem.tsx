import { Pressable, StyleSheet, Text } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { formatString, translations } from '@/localization/translations';
import { PrivatePicture } from '@/platform/media/PrivatePicture';

import { ACCENT, staffLook } from '../staffLook';

type Props = {
  image?: string;
  date?: string;
  onPressItem: () => void;
  /** A doctor's grid has four to a row. */
  comefrom?: 'doctor' | 'default';
};

export const ChatImageListItem = ({
  image = '',
  date = '',
  onPressItem,
  comefrom = 'default',
}: Props) => {
  const { width } = useAppWindow();
  const isInGrid = comefrom === 'doctor';
  const side = isInGrid ? width / 4 - 10 : 80;
  return (
    <Pressable
      role="button"
      aria-label={formatString(translations.photo_of_day, date)}
      onPress={onPressItem}
      style={({ pressed }) => [
        styles.cell,
        { width: side, height: side, marginVertical: isInGrid ? 5 : 0 },
        pressed && staffLook.pressed,
      ]}
    >
      {image ? <PrivatePicture uri={image} fit="cover" /> : null}
      <Text numberOfLines={1} style={[typography.captionStrong, styles.date]}>
        {date}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  cell: {
    justifyContent: 'flex-end',
    marginHorizontal: 5,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: Colors.WHITE,
  },
  date: { textAlign: 'center', color: Colors.WHITE, backgroundColor: ACCENT },
});
