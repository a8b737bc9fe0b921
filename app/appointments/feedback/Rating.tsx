import { Image, Pressable, View } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  /** 0 is not rated. */
  rating: number;
  /** The stars are counted from 0. */
  onPressStar?: (index: number) => void;
  /** What is rated, for screen readers. */
  label: string;
};

const stars = [0, 1, 2, 3, 4];

export const Rating = ({ rating, onPressStar, label }: Props) => (
  <View role="radiogroup" aria-label={label} style={styles.row}>
    {stars.map((index) => (
      <Pressable
        key={index}
        role="radio"
        aria-label={`${index + 1} / ${stars.length}`}
        aria-checked={rating === index + 1}
        onPress={() => onPressStar?.(index)}
        style={styles.place}
      >
        <Image
          aria-hidden
          source={rating > index ? global_images.star_blue : global_images.star_grey}
          style={styles.star}
        />
      </Pressable>
    ))}
  </View>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  place: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  star: { width: '24@s', height: '24@s', margin: '6@s' },
});
