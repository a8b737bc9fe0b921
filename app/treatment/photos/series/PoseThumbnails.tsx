import { Pressable, StyleSheet, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { Colors } from '@/core/constants/Colors';

import { photoLook } from '../shared/photoLook';
import { PhotoView } from '../shared/PhotoView';

type Props = {
  poses: readonly { label: string; photo: string | undefined }[];
  selected: number;
  onSelect: (index: number) => void;
  /** Around those that are not selected. */
  borderColor: string;
  disabled?: boolean;
  onPhotoError?: () => void;
};

export const PoseThumbnails = ({
  poses,
  selected,
  onSelect,
  borderColor,
  disabled,
  onPhotoError,
}: Props) => (
  <View style={styles.row}>
    {poses.map(({ label, photo }, index) => (
      <Pressable
        key={index}
        role="button"
        aria-label={label}
        {...currentProps(index === selected)}
        disabled={disabled}
        onPress={() => onSelect(index)}
        style={({ pressed }) => [
          styles.thumbnail,
          { borderColor: index === selected ? Colors.LIGHT_BLUE : borderColor },
          pressed && photoLook.pressed,
        ]}
      >
        <PhotoView uri={photo} hasSpinner={false} onError={onPhotoError} style={styles.photo} />
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  thumbnail: { width: 48, height: 48, padding: 1, borderWidth: 2, borderRadius: 10 },
  photo: { flex: 1, borderRadius: 7 },
});
