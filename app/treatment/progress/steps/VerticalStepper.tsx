/*
 * Draws the steps as pressable cards beside a line with a dot for each. Comparing a step's id with
 * the current step gives its state, and from that state follow the colours of line, dot and card
 * and the mark of the current one. It keeps no state itself: a press hands the whole step to the
 * caller, which decides what opens.
 */
import { Image, Pressable, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { progressLook } from '../progressLook';
import type { Step } from './journeySteps';

type Props = { data: readonly Step[]; currentStep?: number; onItemClick: (step: Step) => void };

/**
 * Works on ids that rise from 1 in the order of the list. At step 3, id 2 is past and id 4 is
 * future; a current step beyond the last id makes every stage past.
 */
const stateOf = (id: number, currentStep: number) => {
  if (id === currentStep) return 'current';
  return id < currentStep ? 'past' : 'future';
};

/**
 * The stages as cards along a line. Each row draws the line up to its dot and on from it, so the line
 * runs from middle to middle however high the cards turn out.
 */
export const VerticalStepper = ({ data, currentStep = 1, onItemClick }: Props) => (
  <View role="list">
    {data.map((step) => {
      const { id, stage, stageName, info, infoString } = step;
      const state = stateOf(id, currentStep);
      // The upper half of the line is navy once the stage is reached, the lower half only once it
      // is past. At the current stage the line thus arrives navy and leaves grey, matching the
      // grey upper half of the next row. The ids also mark the ends: 1 has no line above it, and
      // the id equal to data.length none below.
      const isReached = state !== 'future';
      // A ready infoString wins over the key in info. An empty one wins too, as ?? passes over
      // only null and undefined, and then no second line is drawn.
      const line = infoString ?? (info && translations[info]);
      return (
        <View key={id} role="listitem" style={styles.row}>
          <View style={styles.rail}>
            <View style={[styles.line, id > 1 && (isReached ? styles.navy : styles.grey)]} />
            <View
              style={[
                styles.line,
                id < data.length && (state === 'past' ? styles.navy : styles.grey),
              ]}
            />
            {state === 'current' && <View style={[styles.halo, styles.navy]} />}
            <View style={[styles.dot, isReached ? styles.navy : styles.grey]} />
          </View>
          <Pressable
            role="button"
            {...currentProps(state === 'current')}
            onPress={() => onItemClick(step)}
            style={({ pressed }) => [styles.card, styles[state], pressed && progressLook.pressed]}
          >
            <View style={styles.texts}>
              <Text style={[typography.strong, !isReached && styles.toCome]}>
                {stageName ?? translations[stage]}
              </Text>
              {line ? <Text style={typography.note}>{line}</Text> : null}
            </View>
            <Image
              aria-hidden
              source={global_images.right_arrow}
              resizeMode="contain"
              style={styles.arrow}
            />
          </Pressable>
        </View>
      );
    })}
  </View>
);

/**
 * The rail is as high as its row, which includes the card's vertical margin, so the line has no
 * gaps between cards. The dot and the halo are taken out of the flow and centred by the rail,
 * which leaves the two halves of the line equal. The styles past, current and future are picked by
 * the result of stateOf, so their names must match it.
 */
const styles = ScaledSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  rail: { width: '16@ms', alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, width: '1@ms' },
  dot: { position: 'absolute', width: '8@ms', height: '8@ms', borderRadius: '4@ms' },
  halo: {
    position: 'absolute',
    width: '16@ms',
    height: '16@ms',
    borderRadius: '8@ms',
    opacity: 0.25,
  },
  navy: { backgroundColor: Colors.NAVY_BLUE_1 },
  grey: { backgroundColor: Colors.SILVER_1 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: '12@mvs',
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.TRANSPARENT,
    borderRadius: 12,
  },
  past: { backgroundColor: Colors.AZURE },
  current: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.ALICE_BLUE_3 },
  future: { backgroundColor: Colors.SNOW },
  texts: { flex: 1, gap: 4 },
  toCome: { color: Colors.GRAY_35 },
  arrow: { width: '16@ms', height: '16@ms' },
});
