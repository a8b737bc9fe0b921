import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { GradientSurface } from '@/components/layout/GradientSurface';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { HomeReferralBanner } from '@/core/records/Settings';

import { homeLook } from '../homeLook';

type Props = {
  banner: HomeReferralBanner;
  onClick: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export const HomeBanner = ({ banner, onClick, containerStyle }: Props) => {
  const { title, description, icon_url, background_gradient: gradient } = banner;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={() => onClick()}
      style={containerStyle}
    >
      <GradientSurface
        colors={[gradient?.from || Colors.PUMPKIN, gradient?.to || Colors.TURBO]}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={[homeLook.row, styles.banner]}
      >
        <View style={styles.texts}>
          {title ? <Text style={[typography.section, typography.onDark]}>{title}</Text> : null}
          {description ? (
            <Text style={[typography.small, typography.onDark]}>{description}</Text>
          ) : null}
        </View>
        {icon_url ? (
          <Image aria-hidden source={{ uri: icon_url }} resizeMode="contain" style={styles.icon} />
        ) : null}
      </GradientSurface>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 12 },
  texts: { flex: 1, gap: 2 },
  icon: { width: '20%', aspectRatio: 1, borderRadius: 8 },
});
