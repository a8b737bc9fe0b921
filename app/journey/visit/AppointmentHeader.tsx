import { useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { BackArrow } from '@/components/layout/BackArrow';
import { HEADER_ROW, useHeaderTop } from '@/components/layout/HeaderWithBackIcon';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { font } from '@/components/text/font';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

/** The proportions of its picture. */
export const useHeaderHeight = () => (useAppWindow().width * 61) / 75;

type Props = { userName: string; onClickBack: () => void; scrollY: Animated.Value };

/** Lies over the page and leaves with it, but for a strip behind the status bar. */
export const AppointmentHeader = ({ userName, onClickBack, scrollY }: Props) => {
  const isFocused = useIsFocused();
  const height = useHeaderHeight();
  const statusBar = use(SafeAreaInsetsContext)?.top ?? 0;
  const way = height - (statusBar + 5);
  const paddingTop = useHeaderTop();
  const along = (...outputRange: [start: number, halfWay: number, end: number]) =>
    scrollY.interpolate({ inputRange: [0, way / 2, way], outputRange, extrapolate: 'clamp' });
  const radius = along(10, 5, 0);

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[
        styles.header,
        {
          height,
          borderBottomLeftRadius: radius,
          borderBottomRightRadius: radius,
          transform: [{ translateY: along(0, -way / 2, -way) }],
        },
      ]}
    >
      {isFocused && <StatusBar barStyle="light-content" />}
      {/* Only the arrow takes touches: a drag anywhere else scrolls the page. */}
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles.content,
          { opacity: along(1, 1, 0), paddingTop, paddingBottom: height * 0.05 },
        ]}
      >
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Image aria-hidden source={global_images.appointment_detail} style={styles.picture} />
        </View>
        <BackArrow isOnDark onPress={onClickBack} style={styles.back} />
        <View pointerEvents="none" style={styles.texts}>
          <Image aria-hidden source={global_images.dorvik_icon} style={styles.logo} />
          <Text accessibilityRole="header" maxFontSizeMultiplier={1.3} style={styles.welcome}>
            {translations.welcome_}
          </Text>
          <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.greeting}>
            {formatString(translations.hi_username, userName)}
          </Text>
        </View>
      </Animated.View>
    </Animated.View>
  );
};

const styles = ScaledSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    overflow: 'hidden',
    backgroundColor: Colors.DODGER_BLUE,
  },
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: '20@ms',
  },
  picture: { width: '100%', height: '100%' },
  back: { height: HEADER_ROW, alignSelf: 'flex-start', justifyContent: 'center' },
  // In one line with the page below, which is set in further than the arrow.
  texts: { marginLeft: '4@ms' },
  // The picture has a margin of its own.
  logo: { width: '111.2@ms', height: '72@ms', marginLeft: '-23@ms', marginBottom: 8 },
  welcome: font.bold(28, Colors.WHITE),
  greeting: { ...typography.body, color: Colors.WHITE },
});
