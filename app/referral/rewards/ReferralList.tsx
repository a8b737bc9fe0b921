import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ClockIcon } from '@/components/icons/ClockIcon';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { TickWithCircle } from '@/components/icons/TickWithCircle';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { slashDateFormat } from '@/core/constants/dateFormats';
import { formatDate } from '@/localization/dates';
import { formatString, translations } from '@/localization/translations';

import { look } from '../referralLook';
import type { ReferralActivity } from './rewardRequests';
import { maskName } from './rewardRules';

export const activityStatuses = [
  {
    status: 'PENDING',
    label: 'referral_status_pending',
    Icon: ClockIcon,
    color: Colors.MOON_YELLOW,
  },
  {
    status: 'WON',
    label: 'referral_status_successful',
    Icon: TickWithCircle,
    color: Colors.PERSIAN_GREEN,
  },
  { status: 'LOST', label: 'referral_status_unsuccessful', Icon: CloseIcon, color: Colors.GRAY_40 },
] as const;

export type ActivityFilter = 'ALL' | (typeof activityStatuses)[number]['status'];

const entryOf = (wanted: string) => activityStatuses.find(({ status }) => status === wanted);

const ActivityRow = ({ name, status, closedWonDate }: ReferralActivity) => {
  const entry = entryOf(status);
  return (
    <View style={[look.row, look.lineAbove, styles.row]}>
      <Text style={[typography.body, look.fill]}>{maskName(name)}</Text>
      <View style={styles.status}>
        {entry && (
          <View accessible role="img" aria-label={translations[entry.label]}>
            <entry.Icon color={entry.color} />
          </View>
        )}
      </View>
      <Text style={[typography.small, styles.date]}>
        {formatDate(closedWonDate, slashDateFormat) || '-'}
      </Text>
    </View>
  );
};

export const NoActivity = ({ text }: { text: string }) => (
  <View style={[look.greyBox, styles.empty]}>
    <Text style={[typography.body, typography.centred]}>{text}</Text>
  </View>
);

type Props = { referralActivities: readonly ReferralActivity[]; activeTab?: ActivityFilter };

export const ReferralList = memo(function ReferralList({
  referralActivities,
  activeTab = 'ALL',
}: Props) {
  const filter = entryOf(activeTab);
  const shown = referralActivities.filter(({ status }) => !filter || status === filter.status);
  if (filter && shown.length === 0)
    return (
      <NoActivity
        text={formatString(
          translations.Referafriend_No_activity,
          translations[`${filter.label}_small`],
        )}
      />
    );
  return (
    <>
      <View style={[look.row, styles.row]}>
        <Text style={[typography.caption, look.fill]}>{translations.name}</Text>
        <Text style={[typography.caption, look.fill, typography.centred]}>
          {translations.status1}
        </Text>
        <Text style={[typography.caption, styles.date]}>{translations.As_of}</Text>
      </View>
      {shown.map((activity, index) => (
        <ActivityRow key={index} {...activity} />
      ))}
    </>
  );
});

const styles = StyleSheet.create({
  row: { marginHorizontal: 20, paddingVertical: 12 },
  status: { flex: 1, alignItems: 'center' },
  date: { flex: 1, textAlign: 'right' },
  empty: { marginHorizontal: 20, marginTop: 12, paddingVertical: 32 },
});
