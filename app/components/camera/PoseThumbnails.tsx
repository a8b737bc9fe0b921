import { Pressable, StyleSheet, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { SuccessTick } from '@/components/icons/SuccessTick';
import { Colors } from '@/core/constants/Colors';

import { PhotoView } from './PhotoView';

type Props = {
  poses: readonly { label: string; photo: string | undefined }[];
  selected: number;
  onSelect: (index: number) => void;
  /** Around those that are not selected. */
  borderColor: string;
  /** Ticks off those that have a photo, and stands around them instead. */
  doneColor?: string;
  size?: number;
  disabled?: boolean;
  /** The one whose photo carries side marks. */
  marked?: number;
  onPhotoError?: () => void;
};

export const PoseThumbnails = ({
  poses,
  selected,
  onSelect,
  borderColor,
  doneColor,
  size = 48,
  disabled,
  marked,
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
          { width: size, height: size, borderColor: (photo && doneColor) || borderColor },
          index === selected && styles.selected,
          pressed && styles.pressed,
        ]}
      >
        <PhotoView
          uri={photo}
          hasSpinner={false}
          hasSideMarks={index === marked}
          onError={onPhotoError}
          style={styles.photo}
        />
        {photo && doneColor ? (
          <View style={styles.tick}>
            <SuccessTick width={18} />
          </View>
        ) : null}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  thumbnail: { padding: 1, borderWidth: 2, borderRadius: 10 },
  selected: { borderColor: Colors.LIGHT_BLUE },
  tick: { position: 'absolute', top: 3, right: 3 },
  photo: { flex: 1, borderRadius: 7 },
  pressed: { opacity: 0.6 },
});
