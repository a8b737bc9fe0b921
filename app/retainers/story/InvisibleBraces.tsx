import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { TextAlert } from '@/components/dialogs/TextAlert';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { HEADER_ROW, useHeaderTop } from '@/components/layout/HeaderWithBackIcon';
import { useNativeDriver } from '@/components/layout/motion';
import { Page } from '@/components/layout/Page';
import { Colors } from '@/core/constants/Colors';
import { ROLES } from '@/core/constants/kinds';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { fetchAlignerPageContent } from './storyRequests';
import { hasStory } from './storyRules';
import { StorySections } from './StorySections';

/** How far the page has scrolled when the band is all there. */
const BAND_FULL_AT = 368;

/** The page that presents the aligner treatment. All that it says comes from the back-end. */
export const InvisibleBraces = ({ navigation, route }: ScreenProps<'InvisibleBraces'>) => {
  const isPatient = useAppSelector(({ auth }) => auth.user.roles?.includes(ROLES.PATIENT));
  const { status, body: alignerPageContent } = useLoad(fetchAlignerPageContent, []);
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const height = useHeaderTop() + HEADER_ROW + 8;
  const [canScroll, setCanScroll] = useState(true);
  const [offset] = useState(() => new Animated.Value(0));
  const navigateBack = () => navigation.goBack();

  if (status === 'loading') return <Page isLoading />;
  // The alert is the page's own, so that it can neither outlive the page nor come after it.
  if (!alignerPageContent || !hasStory(alignerPageContent))
    return (
      <TextAlert
        isVisible
        title={translations.something_went_wrong_title}
        primaryText={translations.back_to_shop}
        onClickPrimary={navigateBack}
        onBack={navigateBack}
      />
    );

  const source = route.params?.source;
  const translateY = offset.interpolate({
    inputRange: [0, BAND_FULL_AT],
    outputRange: [-height, 0],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <Animated.View
        testID="top-band"
        style={[styles.band, { height, transform: [{ translateY }] }]}
      />
      <HeaderBar onBack={navigateBack} style={styles.header} />
      <Animated.ScrollView
        scrollEnabled={canScroll}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver,
        })}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <StorySections content={alignerPageContent} setEnableScroll={setCanScroll} />
        <View style={styles.end} />
      </Animated.ScrollView>
      {!isPatient && alignerPageContent.buttonLabel ? (
        <View style={[styles.bar, { paddingBottom: bottom + 12 }]}>
          <ActionButton
            text={alignerPageContent.buttonLabel}
            onPress={() =>
              navigation.navigate('AlignerAcquisition', source ? { source } : undefined)
            }
          />
        </View>
      ) : null}
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
  band: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    backgroundColor: Colors.WHITE,
  },
  header: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 2 },
  end: { height: '80@ms' },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 12,
    paddingHorizontal: 20,
    backgroundColor: Colors.SNOW,
  },
});
