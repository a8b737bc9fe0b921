import { useIsFocused } from '@react-navigation/native';
import { Fragment, useMemo, useRef } from 'react';
import type { ReactNode } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GuideGap } from '@/components/guides/GuideGap';
import { lazyPart } from '@/components/layout/lazyPart';
import { NextStep } from '@/components/layout/NextStep';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { ReferralCard } from '@/components/referral/ReferralCard';
import { Colors } from '@/core/constants/Colors';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { isPatient } from '@/core/records/User';
import { useSend } from '@/core/requests/useSend';
import { mapPastPurchases } from '@/core/shop/shopMappers';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { useLanguage } from '@/localization/useLanguage';
import { ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';
import { useNavigateToSkyTrail } from '@/shop/purchases/useNavigateToSkyTrail';

import { HOME_TILES_FIRST_ROW, PRODUCT_IDS } from './homeConstants';
import type { HomeTile, RailKind } from './homeConstants';
import { EDGE, homeLook } from './homeLook';
import { HomeOverlay } from './overlays/HomeOverlay';
import { useOverlay } from './overlays/useOverlay';
import { HomeHeader } from './screen/HomeHeader';
import { homeSections, secondTileRow } from './screen/homeLayout';
import type { Section } from './screen/homeLayout';
import { HomeTimer } from './screen/HomeTimer';
import { OrderHistory } from './screen/OrderHistory';
import { TapLoader } from './screen/TapLoader';
import * as taps from './screen/taps';
import { TileRow } from './screen/TileRow';
import * as treatmentTaps from './screen/treatmentTaps';
import { useHomeFacts } from './screen/useHomeFacts';
import { useHomeLoads } from './screen/useHomeLoads';
import { AlignerSlider } from './widgets/AlignerSlider';
import { HomeBanner } from './widgets/HomeBanner';
import { ReferralCampaignCard } from './widgets/ReferralCampaignCard';
import { Retainer } from './widgets/Retainer';
import { SectionHeading } from './widgets/SectionHeading';
import { TrendingNow } from './widgets/TrendingNow';

/** Keeps the place of the shop's rail for the banners below it. */
const RailPlace = ({ railKind }: { railKind: RailKind }) => {
  const hasBanners = useAppSelector(({ utility }) => utility.banners.length > 0);
  return hasBanners ? (
    <View style={styles.railPlace}>
      <SectionHeading title={translations[railKind]} />
      <CustomSkeleton customStyle={homeLook.awaitedProducts} />
    </View>
  ) : null;
};

// It begins near the screen's lower edge or below it, and is the most work to draw.
const ShopRail = lazyPart(async () => {
  await afterFirstScreen();
  return (await import('./screen/ShopRail')).ShopRail;
}, RailPlace);

const usePastPurchases = () => {
  const orders = useAppSelector(({ shop }) => shop.filteredOrders);
  const country = useAppSelector(({ auth }) => auth.countryDetails);
  return useMemo(() => [...mapPastPurchases(orders, country).values()], [orders, country]);
};

/** Everybody's first screen: the way into the treatment, the shop and the offers of the moment. */
export const NewHome = (screen: ScreenProps<'NewHome'>) => {
  useLanguage();
  const isFocused = useIsFocused();
  const { top } = useSafeAreaInsets();
  const scroll = useRef<ScrollViewInstance>(null);
  const facts = useHomeFacts();
  const { isSignedIn, user, treatment, current_referral, skyTrail } = facts;
  const banners = useAppSelector(({ utility }) => utility.banners);
  const referral_banner = useAppSelector(({ utility }) => utility.referral_banner);
  const pastPurchases = usePastPurchases();
  const { orderHistory, isLoading } = useHomeLoads(facts);

  const sections = homeSections(facts);
  const railKind = isSignedIn && pastPurchases.length ? 'past_purchases' : 'recommended_for_you';
  const { overlay, close } = useOverlay(
    screen,
    facts,
    sections.includes('campaignCard') && !isLoading,
  );

  // Some taps ask the server where they lead.
  const { send, isSending } = useSend();
  const { navigateToSkyTrail, isOpening } = useNavigateToSkyTrail();
  const follow = (tap: () => Promise<() => unknown>) =>
    void send(() => tap(), { leadOn: (open) => open() });
  const onPressImage = (tile: HomeTile) =>
    tile.id === PRODUCT_IDS.MY_DORVIKCLEAR_JOURNEY
      ? follow(treatmentTaps.onPressJourneyTile)
      : taps.onPressImage(tile);

  // A section's code runs only for those who see it.
  const drawn: Record<Section, () => ReactNode> = {
    orderHistory: () =>
      orderHistory.length > 0 && (
        <OrderHistory products={orderHistory} skyTrail={skyTrail} onPress={navigateToSkyTrail} />
      ),
    referralBanner: () =>
      Boolean(user.id) &&
      Object.keys(referral_banner).length > 0 && (
        // It may come late, to where a finger was about to press something else.
        <NextStep>
          <HomeBanner banner={referral_banner} onClick={taps.navigateToReferral} />
        </NextStep>
      ),
    alignerSlider: () =>
      treatment && (
        <AlignerSlider
          treatment={treatment}
          onPressAlignerSlider={() => follow(treatmentTaps.onPressAlignerSlider)}
        />
      ),
    timerWidget: () => (
      <HomeTimer treatment={treatment} onPress={() => follow(treatmentTaps.onPressTimerWidget)} />
    ),
    retainer: () => (
      <Retainer onPressRetainerJourney={() => follow(treatmentTaps.handleOnRetainerJourney)} />
    ),
    sectionLine: () => (
      <SectionHeading
        title={translations[isPatient(user) ? 'explore_more' : 'what_would_you_like_to_do_2']}
      />
    ),
    firstTiles: () => <TileRow tiles={HOME_TILES_FIRST_ROW} onPressImage={onPressImage} />,
    secondTiles: () => (
      <TileRow tiles={secondTileRow(user, sections)} onPressImage={onPressImage} />
    ),
    campaignCard: () =>
      overlay?.kind === 'referralGuide' ? (
        <GuideGap style={styles.cardPlace} />
      ) : (
        <ReferralCampaignCard
          firstPrize={current_referral.referral_campaign?.first_prize ?? ''}
          isLoading={isLoading}
          onPressCard={taps.handleOnPressReferralContest}
        />
      ),
    referralCard: () => (
      <ReferralCard
        referralDetails={current_referral}
        onPressCard={() => taps.onPressReferralCard('CARD')}
      />
    ),
    shopRail: () => (
      <ShopRail railKind={railKind} pastPurchases={pastPurchases} isSignedIn={isSignedIn} />
    ),
    trending: () => (
      <TrendingNow banners={banners} isLoading={isLoading} pressHandler={taps.onPressProduct} />
    ),
  };

  return (
    <View style={[styles.screen, { paddingTop: Math.max(top, TOP) }]}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <ScrollView
        ref={scroll}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <HomeHeader facts={facts} railKind={railKind} />
        {sections.map((section) => (
          <Fragment key={section}>{drawn[section]()}</Fragment>
        ))}
      </ScrollView>
      {overlay && <HomeOverlay overlay={overlay} scroll={scroll} onClose={close} />}
      {(isSending || isOpening) && <TapLoader />}
    </View>
  );
};

const TOP = verticalScale(Platform.OS === 'ios' ? 35 : 25);

const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  page: { gap: 16, paddingTop: 12, paddingHorizontal: EDGE, paddingBottom: 32 },
  railPlace: { gap: 12 },
  cardPlace: { height: '64@s' },
});
