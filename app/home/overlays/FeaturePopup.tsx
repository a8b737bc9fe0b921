import { useState } from 'react';
import {
  PixelRatio,
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import Svg, { Circle, Defs, Mask, Polygon, Rect } from 'react-native-svg';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';

import { getDeviceAdjustment, popupGeometry } from './featureGeometry';
import type { Point } from './featureGeometry';
import { Pill } from './Pill';
import { useSpace } from './useSpace';

type Props = {
  visible: boolean;
  onClose: () => void;
  onGoNow: () => void;
  highlightPosition?: Point;
  highlightSize?: number;
};

const pixels = (points: number) => PixelRatio.getPixelSizeForLayoutSize(points);

/** Dims everything but a round hole, and says above it where the photos are now. */
export const FeaturePopup = ({
  visible,
  onClose,
  onGoNow,
  highlightPosition: point = { x: 0, y: 0 },
  highlightSize = 78,
}: Props) => {
  const space = useSpace();
  const { width, height } = space;
  const [cardHeight, setCardHeight] = useState(0);
  const adjustment = getDeviceAdjustment(Platform.OS, pixels(height), pixels(width));
  const place = popupGeometry(space, point, { highlightSize, adjustment, cardHeight });

  return (
    <Modal visible={visible} animationType="fade" onRequestClose={onClose}>
      <Svg aria-hidden width={width} height={height} style={StyleSheet.absoluteFill}>
        <Defs>
          <Mask id="mask">
            <Rect width={width} height={height} fill="white" />
            <Circle cx={point.x} cy={point.y} r={place.diameter / 2} fill="black" />
          </Mask>
        </Defs>
        <Rect width={width} height={height} fill="rgba(40, 40, 41, 0.8)" mask="url(#mask)" />
      </Svg>
      <View testID="feature-ring" style={[styles.ring, place.ring]} />
      <View
        style={[styles.tooltip, place.card]}
        onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
      >
        <View style={styles.card}>
          <ScrollView bounces={false} contentContainerStyle={styles.texts}>
            <Pill text={translations.take_photo_improved} />
            <Text accessibilityRole="header" style={typography.section}>
              {translations.take_photo_your_photos_live_here_now}
            </Text>
            <Text style={typography.note}>{translations.take_photo_improved_description}</Text>
          </ScrollView>
          <View style={styles.buttons}>
            <TouchableOpacity accessibilityRole="button" onPress={onClose} style={styles.button}>
              <Text style={[typography.note, typography.semiBold]}>{translations.close}</Text>
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              activeOpacity={0.8}
              onPress={onGoNow}
              style={[styles.button, styles.filled]}
            >
              <Text style={[typography.note, typography.semiBold, typography.onDark]}>
                {translations.take_photo_go_now}
              </Text>
            </TouchableOpacity>
          </View>
        </View>
        <View style={[styles.arrow, place.arrow]}>
          <Svg aria-hidden width={18} height={10}>
            <Polygon points="0,0 9,10 18,0" fill={Colors.WHITE} />
          </Svg>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  ring: { position: 'absolute', borderWidth: 2, borderColor: 'rgba(255, 255, 255, 0.8)' },
  tooltip: { position: 'absolute' },
  card: {
    flexShrink: 1,
    gap: 4,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
  },
  texts: { gap: 4 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
    marginTop: 4,
  },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 20, borderRadius: 22 },
  filled: { backgroundColor: Colors.LIGHT_BLUE },
  arrow: { alignItems: 'flex-end', marginTop: -1 },
});
