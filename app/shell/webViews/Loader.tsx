import { Image, Platform, Text, View } from 'react-native';

import { GradientSurface } from '@/components/layout/GradientSurface';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const destinations: Readonly<Record<string, TextKey>> = {
  shop: 'redirect_shop',
  obt: 'redirect_website',
  blog: 'redirect_blog',
  terms_condition: 'redirect_terms_conditions',
  privacy_policy: 'redirect_privacy_policy',
  lumpluse_3d_viewer: 'redirect_lumplus_3d_viewer',
  skytrail: 'redirect_to_sky_trail',
};

/** Waits with people for a web page, and says which one. */
export const Loader = ({ toWebsite }: { toWebsite: string }) => {
  const { width } = useAppWindow();
  const diameter = width * 0.2;
  const destination = destinations[toWebsite];
  return (
    <GradientSurface colors={[Colors.DARK_SKY_BLUE, Colors.LIGHT_SKY_BLUE]} style={styles.page}>
      <View style={[styles.disc, { width: diameter, height: diameter, borderRadius: diameter }]}>
        <Image
          source={global_images.app_loader}
          style={{ width: diameter * 1.9, height: diameter * 1.9 }}
        />
      </View>
      <View
        accessibilityRole="progressbar"
        aria-label={[translations.loading, destination && translations[destination]]
          .filter(Boolean)
          .join(' ')}
        accessibilityLiveRegion="polite"
      >
        <Text style={styles.loading}>{translations.loading}</Text>
        {destination && <Text style={styles.destination}>{translations[destination]}</Text>}
      </View>
    </GradientSurface>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: '40@ms' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: Platform.OS === 'android' ? 63 : '80@s',
    overflow: 'hidden',
    backgroundColor: Colors.WHITE,
  },
  loading: { ...typography.section, color: Colors.WHITE, marginTop: 24, textAlign: 'center' },
  destination: { ...typography.body, color: Colors.WHITE, marginTop: 4, textAlign: 'center' },
});
