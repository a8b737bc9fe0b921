import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { IconButton } from '../buttons/IconButton';
import { ChevronRightBlack } from '../icons/ChevronRightBlack';
import { LiveText } from '../text/LiveText';
import { typography } from '../text/typography';

type Props = { shown: number; count: number; onTurn: (step: -1 | 1) => void };

/** Lies over the foot of a photo viewer and turns its pages: a mouse cannot swipe. */
export const PhotoArrows = ({ shown, count, onTurn }: Props) => {
  if (count < 2) return null;

  const arrow = (step: -1 | 1, label: string) => {
    const isAtEnd = shown + step < 0 || shown + step >= count;
    return (
      <IconButton
        accessible
        accessibilityLabel={label}
        disabled={isAtEnd}
        icon={<ChevronRightBlack color={Colors.WHITE} width={24} />}
        onClick={() => onTurn(step)}
        containerStyle={[step < 0 && styles.turned, isAtEnd && styles.faded]}
      />
    );
  };

  return (
    <View style={styles.pager}>
      {arrow(-1, translations.photo_previous)}
      <LiveText style={styles.position}>{`${shown + 1} / ${count}`}</LiveText>
      {arrow(1, translations.photo_next)}
    </View>
  );
};

const styles = StyleSheet.create({
  pager: {
    position: 'absolute',
    bottom: 48,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.JAGUAR,
  },
  position: { ...typography.smallStrong, color: Colors.WHITE },
  turned: { transform: [{ scaleX: -1 }] },
  faded: { opacity: 0.3 },
});
