import { memo } from 'react';
import type { ComponentType } from 'react';
import { Image, PixelRatio, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import type { IconProps } from '@/components/icons/Icon';
import { Colors } from '@/core/constants/Colors';
import { PI, TAU } from '@/core/constants/wearRing';
import { moderateVerticalScale } from '@/platform/screen/scaledSizes';

import { CircularProgress, turned } from './CircularProgress';

type Size = readonly [diameter: number, hole: number];

export type RingLook = {
  large: Size;
  small: Size;
  /** Six-digit hex colours. */
  start: string;
  end: string;
  /** Of the part that is not filled. */
  bg: string;
  /** Runs from the start colour to the end colour, clockwise from its right end. */
  img: ImageSourcePropType;
  icon: ComponentType<IconProps>;
  iconSize: number;
};

const radiusOf = (diameter: number) =>
  PixelRatio.roundToNearestPixel(moderateVerticalScale(diameter) / 2);

const disc = (radius: number) => ({ width: radius * 2, height: radius * 2, borderRadius: radius });

const between = (from: string, to: string, share: number) => {
  const channels = [1, 3, 5].map((at) => {
    const [a = 0, b = 0] = [from, to].map((color) => parseInt(color.slice(at, at + 2), 16));
    return Math.round(a + (b - a) * share);
  });
  return `rgb(${channels.join(', ')})`;
};

export const AngularGradient = ({ radius, look }: { radius: number; look: RingLook }) => (
  <View style={[disc(radius), { backgroundColor: look.start }]}>
    <Image source={look.img} fadeDuration={0} style={disc(radius)} />
  </View>
);

type Props = {
  look: RingLook;
  /** Up to two turns, in radians. */
  theta: number;
  /** Small, without ends or icon. */
  progressSummary: boolean;
};

/** One ring with its hole, filled clockwise from 12 o'clock. */
export const Ring = memo(function Ring({ look, theta, progressSummary }: Props) {
  const [diameter, hole] = progressSummary ? look.small : look.large;
  const radius = radiusOf(diameter);
  const cap = disc((radius - radiusOf(hole)) / 2);
  const isFull = theta >= TAU;
  const endColor = between(look.start, look.end, Math.min(1, theta / TAU));
  const { icon: RingIcon } = look;

  return (
    <View style={[StyleSheet.absoluteFill, styles.centred]}>
      <View style={[disc(radius), styles.centred]}>
        {/* In the second turn the whole face goes along, so that its end stays at the angle. */}
        <View style={[StyleSheet.absoluteFill, turned(PI / 2 + (isFull ? theta : 0))]}>
          <CircularProgress
            theta={theta}
            radius={radius}
            fg={<AngularGradient radius={radius} look={look} />}
            bg={look.bg}
          />
        </View>
        <View style={[disc(radiusOf(hole)), styles.hole]} />
        {!progressSummary && (
          <>
            {!isFull && <View style={[styles.atTop, cap, { backgroundColor: look.start }]} />}
            <View style={[StyleSheet.absoluteFill, styles.centred, turned(theta)]}>
              <View style={[styles.atTop, cap, { backgroundColor: endColor }]} />
            </View>
            <View style={[styles.atTop, styles.centred, cap]}>
              <RingIcon
                width={moderateVerticalScale(look.iconSize)}
                color={isFull ? Colors.WHITE : Colors.JAGUAR}
              />
            </View>
          </>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  hole: { backgroundColor: Colors.SNOW },
  atTop: { position: 'absolute', top: 0 },
});
