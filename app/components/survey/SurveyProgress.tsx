import { Fragment } from 'react';
import { View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** A dot a question, joined by lines: done, asked now, to come. */
export const SurveyProgress = ({ current, total }: { current: number; total: number }) => (
  <View
    accessible
    role="progressbar"
    aria-label={translations.progress}
    aria-valuemin={1}
    aria-valuenow={current}
    aria-valuemax={total}
    aria-valuetext={`${current} / ${total}`}
    style={styles.row}
  >
    {Array.from({ length: total }, (_, index) => index + 1).map((num) => (
      <Fragment key={num}>
        {num > 1 && <View style={[styles.line, num <= current && styles.done]} />}
        <View style={[styles.ring, num === current && styles.currentRing]}>
          <View style={[styles.dot, num <= current && styles.done]} />
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: '24@ms' },
  line: { flex: 1, height: 2, backgroundColor: Colors.LIGHT_BLUE_30 },
  ring: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  currentRing: { backgroundColor: Colors.LIGHT_BLUE_30 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.SKY_BLUE },
  done: { backgroundColor: Colors.LIGHT_BLUE },
});
