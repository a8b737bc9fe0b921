/*
 * Shows the older referral page: headings with the reward, the link with its ways of sharing, and
 * a row that leads to the explanation. The record is loaded by useReferralRecord, and the page
 * passes through loading, failure and emptiness in that order before it reads any amounts. All of
 * these states share handleBack, since the way back depends on where the user came from.
 */
import { Text, View } from 'react-native';

import { marketOf } from '@/core/constants/markets';
import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import { HeaderWithBackIcon } from '@/components/layout/HeaderWithBackIcon';
import { Page } from '@/components/layout/Page';
import { FailedState } from '@/components/loading/FailedState';
import { GradientText } from '@/components/text/GradientText';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { navigateTo, resetRoot } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { User } from '@/core/records/User';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { HEADING_GRADIENT, look } from '../referralLook';
import { LinkRows, ListItem } from '../Rows';
import { useReferralRecord } from '../useReferralOffer';
import { LinkSharing } from './LinkSharing';

type Props = ScreenProps<'ReferAFriend'> & {
  /** Empty where the profile could not be loaded. */
  user: User;
  /**
   * Called for a retry when the user has no id.
   */
  reloadUser: () => unknown;
};

export const ReferAFriendOld = ({ navigation, route, user, reloadUser }: Props) => {
  // The referral is taken out by itself; record keeps the loading flags and the reload function.
  const { referral, ...record } = useReferralRecord(user);
  // Route parameters may be missing altogether, and the way back is then a plain goBack.
  const { comingFrom, alignerData } = route.params ?? {};

  // There are three ways back. From the home page or a deep link the stack is replaced by NewHome,
  // after an aligner order the status screen is opened, and everything else goes back one step.
  const handleBack = () => {
    // A deep link may have opened this page with nothing beneath it, so the root is reset rather
    // than relying on a previous screen.
    if (comingFrom === 'NewHome' || comingFrom === 'deeplink') resetRoot([{ name: 'NewHome' }]);
    else if (comingFrom === 'AlignersOrdered' && alignerData) {
      // The profile tab would otherwise go on showing this page.
      navigation.popTo('MyProfile');
      // Runs after popTo, so that MyProfile lies under the status screen. comingFrom is written
      // after the spread and therefore replaces any value within alignerData.
      navigateTo('StatusScreen', { ...alignerData, comingFrom: 'Referral' });
    } else navigation.goBack();
  };

  // Checked first, because while loading neither failure nor emptiness is settled.
  if (record.isLoading)
    return (
      <Page isLoading onBack={handleBack}>
        {null}
      </Page>
    );

  // An empty record for a user without an id says nothing about eligibility, so it counts as a
  // failure. The retry follows the cause: with an id the record is loaded again, without one the
  // profile is.
  if (record.hasFailed || (record.isEmpty && !user.id))
    return (
      <Page title={translations.refer_a_friend_small} onBack={handleBack}>
        <FailedState onTryAgain={() => void (user.id ? record.reload() : reloadUser())} />
      </Page>
    );
  // Reached with a known user alone, so here an empty record really means that there is no
  // referral, and the reasons are listed.
  if (record.isEmpty)
    return (
      <Page title={translations.refer_a_friend_small} onBack={handleBack} isForm>
        <View style={look.group}>
          <Text style={typography.body}>{translations.Referafriend_no_referral}</Text>
          <ListItem>{translations.Referafriend_not_eligible}</ListItem>
          <ListItem>{translations.Referafriend_not_in_your_country}</ListItem>
        </View>
      </Page>
    );

  // The amount travels as a route parameter, which spares HowReferralWork a request of its own.
  const explain = () => {
    logEvent(events.referrals_help_clicked.id);
    navigation.navigate('HowReferralWork', { referralAmount: referral.amount });
  };

  // The reward of the referrer may be missing. The second heading and the paragraph that names
  // both amounts are then left out.
  const { referrer_amount: own, referred_amount: friends = '' } = referral;
  // The texts serve as React keys below, so they must differ.
  const headings = [
    translations.Referafriend_invite_a_friend,
    ...(own ? [formatString(translations.Referafriend_earn, own)] : []),
  ];
  // In Taiwan this page is for partners, who get their links elsewhere.
  const isSharing = !marketOf(user.countryId).hasOpenRewards;
  // The headings are grouped into one accessible header, so a screen reader announces them
  // together. The paragraph uses a ternary with null because "own &&" could put an empty string
  // outside a Text, which React Native rejects. Without sharing, both the link and the row to the
  // explanation disappear.
  return (
    <Page
      onBack={handleBack}
      header={
        <View style={styles.grey}>
          <HeaderWithBackIcon />
        </View>
      }
    >
      <View style={[styles.grey, styles.upper]}>
        <View style={look.group}>
          <View accessible accessibilityRole="header">
            {headings.map((text) => (
              <GradientText
                key={text}
                text={text}
                colors={HEADING_GRADIENT}
                textStyle={typography.heading}
              />
            ))}
          </View>
          {own ? (
            <Text style={typography.body}>
              {formatString(translations.Referafriend_share_your_unique_code, own, friends)}
            </Text>
          ) : null}
        </View>
        {isSharing && <LinkSharing referral={referral} country={user.countryId} />}
      </View>
      {isSharing && (
        <View style={styles.lower}>
          <LinkRows
            rows={[{ text: translations.Referafriend_how_referal_works, onPress: explain }]}
            arrow={<ChevronRightBlack />}
          />
        </View>
      )}
    </Page>
  );
};

/**
 * The header and the upper part use the same grey, so they look like one surface.
 */
const styles = ScaledSheet.create({
  grey: { backgroundColor: Colors.GHOST_WHITE_1 },
  upper: { gap: 24, paddingHorizontal: 20, paddingBottom: 32 },
  lower: { paddingTop: 24, paddingHorizontal: 20 },
});
