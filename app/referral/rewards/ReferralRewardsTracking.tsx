import { useState } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { ArrowRight } from '@/components/icons/ArrowRight';
import { DollarIcon } from '@/components/icons/DollarIcon';
import { ProfileIconSmall } from '@/components/icons/ProfileIconSmall';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { font } from '@/components/text/font';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import type { ReferralPage } from '@/core/records/Referral';
import { translations } from '@/localization/translations';
import { scale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { COUNTRIES_WITHOUT_EARNINGS, CURRENCY_CONTAINER_STYLE_MAP } from '../referralConstants';
import { look } from '../referralLook';
import type { ReferralRecords } from './rewardRequests';
import { rewardStateOf } from './rewardRules';

type Props = {
  /** Missing until they are loaded. */
  referralRecords?: ReferralRecords;
  referralPageDetails: ReferralPage;
  userCountry: string;
  showRedeemButton?: boolean;
  activityIndicator?: boolean;
  onPressRedeem: () => void;
  openReferralActivities: () => void;
  /** Given while the records could not be loaded. */
  onTryAgain?: () => void;
};

const UNKNOWN = '--';

const Count = ({ caption, count, color }: { caption: string; count?: number; color: string }) => (
  <View style={styles.count}>
    <View style={styles.caption}>
      <Text style={[typography.small, typography.onDark, styles.shrinking]}>{caption}</Text>
      <ArrowRight color={Colors.WHITE} />
    </View>
    <Text style={[styles.large, { color }]}>{count ?? UNKNOWN}</Text>
  </View>
);

const CurrencyBadge = ({ symbol, country }: { symbol?: string; country: string }) => {
  const size = scale(CURRENCY_CONTAINER_STYLE_MAP[country]?.width ?? 20);
  if (!symbol) return <DollarIcon color={Colors.WHITE} />;
  return (
    <View aria-hidden style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
      <Text
        allowFontScaling={false}
        style={[styles.symbol, { fontSize: size * (symbol.length > 2 ? 0.36 : 0.5) }]}
      >
        {symbol}
      </Text>
    </View>
  );
};

const StatusArea = ({ referralRecords, referralPageDetails, ...props }: Props) => {
  const [now] = useState(Date.now);
  if (props.activityIndicator)
    return <ActivityIndicator aria-label={translations.loading} color={Colors.WHITE} />;
  if (!referralRecords || referralRecords.wonCount < 1) return null;
  if (props.showRedeemButton)
    return (
      <CustomButton
        text={translations.Referafriend_redeem}
        handleButtonClick={props.onPressRedeem}
        containerStyle={styles.redeemFrame}
        buttonStyle={styles.redeem}
        textStyle={[typography.strong, styles.redeemText]}
      />
    );

  const state = rewardStateOf(referralRecords, referralPageDetails, now);
  if (!state) return null;
  const updated = state.updated ? (
    <Text style={[typography.caption, styles.quiet]}>{state.updated}</Text>
  ) : null;
  return referralRecords.status ? (
    <View style={styles.state}>
      {state.heading ? (
        <Text style={[typography.strong, styles.status]}>{state.heading}</Text>
      ) : null}
      {updated}
      <Text style={[typography.small, typography.onDark]}>{state.description}</Text>
    </View>
  ) : (
    <View style={styles.state}>
      <Text style={[typography.body, typography.onDark]}>{state.description}</Text>
      {updated}
    </View>
  );
};

export const ReferralRewardsTracking = (props: Props) => {
  const { referralRecords: records, userCountry, onTryAgain } = props;
  const symbol = props.referralPageDetails.currency_symbol;
  const isStacked = useAppWindow().hasLargeText;
  return (
    <View style={styles.card}>
      <View style={look.row}>
        <ProfileIconSmall color={Colors.WHITE} />
        <Text accessibilityRole="header" style={[typography.strong, typography.onDark, look.fill]}>
          {translations.Referafriend_track_your_referrals}
        </Text>
      </View>
      <Pressable
        role="button"
        onPress={props.openReferralActivities}
        style={({ pressed }) => [
          styles.counts,
          isStacked && styles.stacked,
          pressed && look.pressed,
        ]}
      >
        <Count
          caption={translations.order_status.Pending}
          count={records?.pendingCount}
          color={Colors.SUNGLOW}
        />
        {!isStacked && <View style={styles.upright} />}
        <Count
          caption={translations.Referafriend_successful}
          count={records?.wonCount}
          color={Colors.TURQUOISE}
        />
      </Pressable>
      {!COUNTRIES_WITHOUT_EARNINGS.includes(userCountry) && (
        <View style={styles.earnings}>
          <View style={look.row}>
            <CurrencyBadge symbol={symbol} country={userCountry} />
            <Text style={[typography.strong, typography.onDark, look.fill]}>
              {translations.Referafriend_your_earnings}
            </Text>
          </View>
          <Text
            style={[styles.large, typography.onDark]}
          >{`${symbol || '$'} ${records ? records.totalAmount || 0 : UNKNOWN}`}</Text>
          <StatusArea {...props} />
        </View>
      )}
      {onTryAgain && (
        <LoadFailure isOnDark message={translations.something_wrong} onTryAgain={onTryAgain} />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  card: { gap: 16, padding: 20, borderRadius: 12, backgroundColor: Colors.DARK_NAVY },
  counts: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: Colors.RESOLUTION_BLUE,
  },
  stacked: { flexDirection: 'column', gap: 12 },
  // In a row the two are equally wide.
  count: { flexGrow: 1, flexBasis: '45%', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  caption: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1, textAlign: 'center' },
  large: font.bold(28),
  upright: { width: 1, backgroundColor: Colors.CHETWODE_BLUE },
  earnings: { gap: 8, paddingTop: 16, borderTopWidth: 1, borderTopColor: Colors.EAST_BAY },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE },
  symbol: { fontFamily: fonts.PRIMARY_FONT_BOLD, color: Colors.DARK_NAVY },
  redeemFrame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms', marginTop: 4 },
  redeem: { backgroundColor: Colors.TURQUOISE },
  redeemText: { color: Colors.DARK_NAVY },
  state: { gap: 4 },
  status: { color: Colors.SUNGLOW },
  quiet: { color: Colors.PERIWINKLE },
});
