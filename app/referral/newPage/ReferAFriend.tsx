import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';

import { CustomHeader } from '@/components/layout/CustomHeader';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { textOr } from '@/core/records/readRecord';
import type { User } from '@/core/records/User';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { openExternalLink } from '@/core/website/externalBrowser';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { hasRewardsCard, mayRedeem, programmeAddress } from '../pageRules';
import { BOTTOM_SHEET_TYPES } from '../referralConstants';
import type { SheetType } from '../referralConstants';
import { look } from '../referralLook';
import { AddressDetailsPopup } from '../rewards/AddressDetailsPopup';
import { ReferralRewardsTracking } from '../rewards/ReferralRewardsTracking';
import { fetchReferralRecords } from '../rewards/rewardRequests';
import { LinkRows } from '../Rows';
import { displayToastMessage } from '../sharing/copying';
import { ShareCard } from '../sharing/ShareCard';
import { useSharing } from '../sharing/useSharing';
import { useReferralLink, useReferralRecord } from '../useReferralOffer';
import { HelpSheet } from './HelpSheet';
import { OfferHeader } from './OfferHeader';
import { ReferralBanner } from './ReferralBanner';
import { ShareFooter } from './ShareFooter';
import { tutorialOf } from './tutorials';

const { openReferralTutorial, openRedeemTutorial, referralActivities, usefulInformation } =
  BOTTOM_SHEET_TYPES;

export const ReferAFriend = ({ user }: { user: User }) => {
  const { id = '', countryId = '' } = user;
  const page = useAppSelector(({ auth }) => auth.referral_page_details);
  const patientCode = useAppSelector(({ auth }) => auth.treatment?.patient?.crm_code);
  const campaign = useAppSelector(({ analytics }) =>
    textOr(analytics.attributes.utm_campaign, undefined),
  );

  const { referral, ...record } = useReferralRecord(user);
  const { link, ...linkLoad } = useReferralLink(user, { campaign, isDue: !record.isLoading });
  const rewards = useLoad(fetchReferralRecords, id ? [id] : null);
  const sharing = useSharing({
    referral,
    link,
    country: countryId,
    moreOption: 'Drawer Share More',
  });

  const [sheet, setSheet] = useState<{ type: SheetType; isVisible: boolean }>({
    type: openReferralTutorial,
    isVisible: false,
  });
  const [showShareCard, setShowShareCard] = useState(false);
  const [isFormOpen, setIsFormOpen] = useState(false);
  const [showRedeemButton, setShowRedeemButton] = useState(() => mayRedeem(user));

  const isFocused = useIsFocused();
  useHiddenTabBar();
  useFocusEffect(useCallback(() => bugReports.setScreen('Refer a Friend'), []));

  const openSheet = (type: SheetType) => setSheet({ type, isVisible: true });
  const explainEarning = () => {
    logEvent(events.referrals_help_clicked.id);
    openSheet(openReferralTutorial);
  };
  const explainRedeeming = () => {
    logEvent(events.rewards_help_clicked.id);
    openSheet(openRedeemTutorial);
  };
  const redeem = () => {
    logEvent(events.redeem_button_clicked.id, { email: user.email });
    setIsFormOpen(true);
  };
  const redirectToReferralLandingWebPage = () => void openExternalLink(programmeAddress(user));

  const amount = referral.referrer_amount ?? '';
  const helpRows = [
    ...(amount
      ? [{ text: tutorialOf(openReferralTutorial, page, amount).heading, onPress: explainEarning }]
      : []),
    { text: translations.Referafriend_how_to_redeem, onPress: explainRedeeming },
    {
      text: translations.Referafriend_useful_information,
      onPress: () => openSheet(usefulInformation),
    },
  ];
  const isShareCardReady = sharing.installedApps !== undefined && link !== '';

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={styles.header}>
        <CustomHeader />
      </View>
      {record.isLoading ? (
        <CustomLoader />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false}>
          <OfferHeader referral={referral} page={page} onStartEarning={explainEarning} />
          <View style={styles.content}>
            {record.hasFailed && !linkLoad.isMissing && (
              <LoadFailure
                message={translations.something_wrong}
                onTryAgain={() => void record.reload()}
              />
            )}
            {hasRewardsCard(user, patientCode) && (
              <ReferralRewardsTracking
                userCountry={countryId}
                referralRecords={rewards.body}
                referralPageDetails={page}
                showRedeemButton={showRedeemButton}
                activityIndicator={rewards.status === 'loading' || rewards.isReloading}
                onPressRedeem={redeem}
                openReferralActivities={() => openSheet(referralActivities)}
                onTryAgain={
                  rewards.status === 'failed' || rewards.isStale
                    ? () => void rewards.reload()
                    : undefined
                }
              />
            )}
            <View style={look.group}>
              <Text accessibilityRole="header" style={typography.section}>
                {translations.Referafriend_need_help}
              </Text>
              <LinkRows
                rows={helpRows}
                arrow={
                  <Image
                    aria-hidden
                    source={global_images.right_arrow_filled}
                    style={styles.arrow}
                  />
                }
              />
              <Pressable
                role="link"
                onPress={redirectToReferralLandingWebPage}
                style={({ pressed }) => [styles.learnMore, pressed && look.pressed]}
              >
                <Text style={[typography.body, typography.link]}>{translations.learn_more}</Text>
              </Pressable>
              <ReferralBanner
                text={translations.Referafriend_endless_rewards}
                imageUrl={global_images.man_with_loudspeaker}
              />
            </View>
          </View>
        </ScrollView>
      )}
      <ShareFooter
        country={countryId}
        hasLink={link !== ''}
        shareMedia={sharing.shareMedia}
        copyLink={sharing.copyLink}
        openShareCard={isShareCardReady ? () => setShowShareCard(true) : undefined}
        // A record that is asked for again brings the link after it.
        onTryAgain={
          linkLoad.isMissing
            ? () => void (record.hasFailed ? record : linkLoad).reload()
            : undefined
        }
      />
      <AddressDetailsPopup
        isOpen={isFormOpen}
        user={user}
        subTitle={page.personal_info_popup_description}
        setShowAddressDetailsPopup={setIsFormOpen}
        setShowRedeemButton={setShowRedeemButton}
        getReferralStatus={rewards.reload}
        displayToastMessage={displayToastMessage}
      />
      <HelpSheet
        {...sheet}
        onClose={() => setSheet({ ...sheet, isVisible: false })}
        page={page}
        amount={amount}
        userId={id}
        openProgramme={redirectToReferralLandingWebPage}
      />
      {isShareCardReady && (
        <ShareCard
          showShareCard={showShareCard}
          closeShareCard={() => setShowShareCard(false)}
          copyLink={sharing.copyLink}
          shareMedia={sharing.shareMedia}
          installedApps={sharing.installedApps}
        />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  // Above the loader, so that the way back stays open.
  header: { zIndex: 1, backgroundColor: Colors.DARK_NAVY },
  content: { gap: 24, paddingTop: 24, paddingHorizontal: 20, paddingBottom: '160@s' },
  arrow: { width: '20@ms', height: '20@ms' },
  learnMore: { minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
});
