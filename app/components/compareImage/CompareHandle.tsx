import { View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ArrowLeft } from '../icons/ArrowLeft';
import { ArrowRight } from '../icons/ArrowRight';

/** The line between the pictures, with what shows that it can be dragged. */
export const CompareHandle = ({ isCircle }: { isCircle: boolean }) => (
  <View style={styles.frame}>
    <View style={[styles.line, !isCircle && styles.slimLine]} />
    {isCircle ? (
      <View style={styles.circle}>
        <ArrowLeft width={10} height={10} />
        <ArrowRight width={10} height={10} />
      </View>
    ) : (
      <View style={styles.pill}>
        <View style={styles.tick} />
        <View style={styles.tick} />
        <View style={styles.tick} />
      </View>
    )}
  </View>
);

const shadow = { boxShadow: '0px 1px 6px rgba(40, 40, 41, 0.25)' };

const styles = ScaledSheet.create({
  // As wide as nothing, so that it is centred on its place.
  frame: { width: 0, height: '100%', alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', width: 2, height: '100%', backgroundColor: Colors.WHITE },
  slimLine: { width: 1.5 },
  circle: {
    width: '36@ms',
    height: '36@ms',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: '18@ms',
    backgroundColor: Colors.WHITE,
    ...shadow,
  },
  pill: {
    width: '18@ms',
    height: '30@ms',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: '9@ms',
    backgroundColor: Colors.WHITE,
    ...shadow,
  },
  tick: { width: 1, height: '10@ms', borderRadius: 1, backgroundColor: Colors.GRAY_40 },
});
