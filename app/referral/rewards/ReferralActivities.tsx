import { useState } from 'react';
import type { Ref } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { useLoad } from '@/core/requests/useLoad';
import { translations } from '@/localization/translations';
import { sideways } from '@/platform/screen/sideways';

import { look } from '../referralLook';
import { activityStatuses, NoActivity, ReferralList } from './ReferralList';
import type { ActivityFilter } from './ReferralList';
import { fetchReferralActivities } from './rewardRequests';

const chips = [
  { status: 'ALL', label: 'referral_status_all', Icon: null, color: undefined },
  ...activityStatuses,
] as const;

type Props = {
  userId: string;
  /** Lets the sheet around it follow the table's scrolling. */
  scroll?: ScrollViewProps & { ref: Ref<ScrollViewInstance> };
};

export const ReferralActivities = ({ userId, scroll }: Props) => {
  const { height } = useAppWindow();
  const [filter, setFilter] = useState<ActivityFilter>('ALL');
  const {
    status,
    body: activities = [],
    reload,
  } = useLoad(fetchReferralActivities, userId ? [userId] : null);

  const content = () => {
    if (status === 'loading')
      return (
        <ActivityIndicator
          aria-label={translations.loading}
          size="large"
          color={Colors.BLACK}
          style={styles.spinner}
        />
      );
    if (status === 'failed')
      return (
        <LoadFailure message={translations.something_wrong} onTryAgain={() => void reload()} />
      );
    if (activities.length === 0)
      return <NoActivity text={translations.Referafriend_no_referral_activity} />;
    return (
      <>
        <ScrollView {...sideways} style={styles.strip} contentContainerStyle={styles.chips}>
          {chips.map(({ status: value, label, Icon, color }) => {
            const isActive = value === filter;
            return (
              <Pressable
                key={value}
                role="button"
                {...currentProps(isActive)}
                onPress={() => setFilter(value)}
                style={({ pressed }) => [
                  styles.chip,
                  isActive && styles.activeChip,
                  pressed && look.pressed,
                ]}
              >
                {Icon && <Icon width={18} color={isActive ? Colors.WHITE : color} />}
                <Text style={[typography.small, isActive && typography.onDark]}>
                  {translations[label]}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
        <ScrollView {...scroll} style={[styles.table, { height: height * 0.55 }]}>
          <ReferralList referralActivities={activities} activeTab={filter} />
        </ScrollView>
      </>
    );
  };

  return (
    <View style={[look.fill, look.group]}>
      <Text accessibilityRole="header" style={[typography.heading, styles.heading]}>
        {translations.Referafriend_activities}
      </Text>
      {content()}
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 20 },
  spinner: { marginTop: 48 },
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 20 },
  chip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.GRAY_80,
    borderRadius: 22,
  },
  activeChip: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.LIGHT_BLUE },
  table: { flexGrow: 0 },
});
