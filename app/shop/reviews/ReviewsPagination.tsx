import { Pressable, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { NextArrowIcon } from '@/components/icons/NextArrowIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  currentPage: number;
  lastPage: number;
  fetchReviews: (page: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const WINDOW = 3;

/** Three page numbers at most, with the current one in the middle where it can be. */
const pageWindow = (currentPage: number, lastPage: number) => {
  const first = Math.max(1, Math.min(currentPage - 1, lastPage - WINDOW + 1));
  return Array.from({ length: Math.min(WINDOW, lastPage) }, (_, index) => first + index);
};

export const ReviewsPagination = ({
  currentPage,
  lastPage,
  fetchReviews,
  containerStyle,
}: Props) => {
  const jump = (label: string, page: number, arrows: 1 | 2) => (
    <Pressable
      role="button"
      aria-label={label}
      onPress={() => fetchReviews(page)}
      style={({ pressed }) => [
        styles.button,
        page < currentPage && styles.backwards,
        pressed && styles.pressed,
      ]}
    >
      <NextArrowIcon />
      {arrows === 2 && <NextArrowIcon style={styles.secondArrow} />}
    </Pressable>
  );
  const canJump = lastPage > WINDOW;

  // A group without buttons keeps its place, so that the numbers do not move.
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.jumps}>
        {canJump && currentPage > 1 && (
          <>
            {jump(translations.page_first, 1, 2)}
            {jump(translations.page_previous, currentPage - 1, 1)}
          </>
        )}
      </View>
      <View style={styles.numbers}>
        {pageWindow(currentPage, lastPage).map((page) => (
          <Pressable
            key={page}
            role="button"
            {...currentProps(page === currentPage)}
            onPress={() => fetchReviews(page)}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <View style={[styles.circle, page === currentPage && styles.current]}>
              <Text style={[typography.smallStrong, page === currentPage && typography.onDark]}>
                {page}
              </Text>
            </View>
          </Pressable>
        ))}
      </View>
      <View style={styles.jumps}>
        {canJump && currentPage < lastPage && (
          <>
            {jump(translations.page_next, currentPage + 1, 1)}
            {jump(translations.page_last, lastPage, 2)}
          </>
        )}
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row' },
  jumps: { flex: 2, flexDirection: 'row' },
  numbers: { flex: 3, flexDirection: 'row' },
  button: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  backwards: { transform: [{ rotate: '180deg' }] },
  secondArrow: { marginLeft: -10 },
  circle: {
    minWidth: '34@ms',
    minHeight: '34@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
  },
  current: { backgroundColor: Colors.JAGUAR },
});
