import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ratingScale } from '@/core/constants/timeLists';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { useNativeDriver, useReducedMotion } from '../layout/motion';
import { SlideIn } from '../layout/SlideIn';
import { typography } from '../text/typography';
import { ratingColors } from './ratingLook';
import { getColor } from './surveyRules';
import { surveyStyles } from './surveyStyles';

type Props = {
  stage: 'scale' | 'chosen' | 'settled';
  /** Empty while none is chosen. */
  rating: string;
  isNewLook: boolean;
  comesIn: boolean;
  minText: string;
  maxText: string;
  /** What is rated, for screen readers. */
  label: string;
  onChoose: (rating: string) => void;
};

const useMotionValue = (from: number) => useState(() => new Animated.Value(from))[0];

const EDGE = moderateScale(8);

/**
 * The ratings in a row. Of a chosen one the others fade and the strip shrinks to it; then it moves
 * to the right, where it stands beside the comment.
 */
export const RatingScale = ({
  stage,
  rating,
  isNewLook,
  comesIn,
  minText,
  maxText,
  label,
  onChoose,
}: Props) => {
  const isMotionReduced = useReducedMotion();
  const [width, setWidth] = useState(0);
  const shrinking = useMotionValue(0);
  const leaving = useMotionValue(0);

  const cell = width / ratingScale.length;
  const start = ratingScale.findIndex((each) => each === rating) * cell;

  useEffect(() => {
    if (stage === 'scale' || isMotionReduced) return;
    const animation =
      stage === 'chosen'
        ? Animated.timing(shrinking, { toValue: 1, delay: 200, duration: 400, useNativeDriver })
        : Animated.timing(leaving, {
            toValue: 1,
            delay: 100,
            duration: 400,
            easing: Easing.inOut(Easing.cubic),
            useNativeDriver,
          });
    animation.start();
    return () => animation.stop();
  }, [isMotionReduced, leaving, shrinking, stage]);

  const others = shrinking.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  const { fill, label: labelColor } = ratingColors(rating, isNewLook);

  return (
    <SlideIn from={60} duration={400} isStill={!comesIn}>
      <View
        role="radiogroup"
        aria-label={label}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.strip}
      >
        {!isNewLook && stage !== 'settled' && (
          <Animated.View
            style={[
              styles.ground,
              {
                transform: [
                  {
                    translateX: shrinking.interpolate({
                      inputRange: [0, 1],
                      outputRange: [0, start + cell / 2 - width / 2],
                    }),
                  },
                  {
                    scaleX: shrinking.interpolate({
                      inputRange: [0, 1],
                      outputRange: [1, width ? (cell + 4) / width : 1],
                    }),
                  },
                ],
              },
            ]}
          />
        )}
        {ratingScale.map((each, index) => {
          const isChosen = each === rating;
          const caption = index === 0 ? minText : index === ratingScale.length - 1 ? maxText : '';
          return (
            <Animated.View
              key={each}
              style={[
                styles.cell,
                stage !== 'scale' && !isChosen && { opacity: others },
                stage === 'settled' && styles.gone,
              ]}
            >
              <Pressable
                role="radio"
                aria-checked={isChosen}
                aria-label={caption ? `${each}, ${caption}` : each}
                disabled={stage !== 'scale'}
                onPress={() => onChoose(each)}
                style={({ pressed }) => [
                  styles.target,
                  isNewLook && { backgroundColor: getColor(each, 'background') },
                  index === 0 && styles.first,
                  index === ratingScale.length - 1 && styles.last,
                  pressed && styles.pressed,
                  isChosen && stage === 'chosen' && [styles.chosen, { borderColor: fill }],
                ]}
              >
                <Text
                  allowFontScaling={false}
                  style={[styles.label, isNewLook && { color: getColor(each, 'text') }]}
                >
                  {each}
                </Text>
              </Pressable>
            </Animated.View>
          );
        })}
        {stage === 'settled' && (
          <Animated.View
            style={[
              styles.settled,
              {
                backgroundColor: fill,
                transform: [
                  {
                    translateX: leaving.interpolate({
                      inputRange: [0, 1],
                      outputRange: [start + cell / 2 - HEIGHT / 2, width - HEIGHT],
                    }),
                  },
                  {
                    rotate: leaving.interpolate({
                      inputRange: [0, 1],
                      outputRange: ['0deg', '360deg'],
                    }),
                  },
                ],
              },
            ]}
          >
            <Text allowFontScaling={false} style={[styles.label, { color: labelColor }]}>
              {rating}
            </Text>
          </Animated.View>
        )}
      </View>
      {!isNewLook && (
        <View style={[styles.captions, stage !== 'scale' && styles.gone]}>
          <Text style={[surveyStyles.caption, styles.caption]}>{minText}</Text>
          <Text style={[surveyStyles.caption, styles.caption, styles.right]}>{maxText}</Text>
        </View>
      )}
    </SlideIn>
  );
};

const HEIGHT = moderateScale(48);

const styles = ScaledSheet.create({
  strip: { height: HEIGHT, flexDirection: 'row' },
  ground: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    borderWidth: 1,
    borderColor: Colors.GRAY_92,
    borderRadius: EDGE,
    backgroundColor: Colors.SNOW,
  },
  cell: { flex: 1 },
  gone: { opacity: 0 },
  target: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: Colors.LIGHT_BLUE_20 },
  first: { borderTopLeftRadius: EDGE, borderBottomLeftRadius: EDGE },
  last: { borderTopRightRadius: EDGE, borderBottomRightRadius: EDGE },
  chosen: { borderWidth: 2, borderRadius: EDGE },
  label: {
    ...typography.strong,
    fontVariant: ['tabular-nums'],
  },
  settled: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: HEIGHT,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: HEIGHT / 2,
  },
  captions: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 6 },
  caption: { flexShrink: 1 },
  right: { textAlign: 'right' },
});
