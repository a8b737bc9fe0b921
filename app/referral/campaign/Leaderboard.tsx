import { memo, useState } from 'react';
import { ActivityIndicator, FlatList, ScrollView, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { ListFooter } from '@/components/loading/ListFooter';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { sameId } from '@/core/records/Id';
import type { Load } from '@/core/requests/useLoad';
import { usePagedList } from '@/core/requests/usePagedList';
import { formatString, getLanguage, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { fetchEntireLeaderBoard } from './leaderboardRequests';
import type { Rank } from './leaderboardRequests';
import { placeText } from './ordinals';

const RankRow = memo(function RankRow({ rank, isOwn }: { rank: Rank; isOwn: boolean }) {
  const text = [typography.small, isOwn && typography.semiBold];
  return (
    <View
      accessible
      style={[
        styles.columns,
        styles.row,
        isOwn && styles.ownRow,
        rank.position === 1 && styles.firstRow,
      ]}
    >
      <Text style={[typography.smallStrong, styles.position]}>
        {placeText(rank.position, getLanguage())}
      </Text>
      <Text numberOfLines={1} style={[text, styles.name]}>
        {rank.rankingName}
      </Text>
      <Text style={[text, styles.consultations]}>{rank.consultation}</Text>
      <Text style={[text, styles.paid]}>{rank.paid}</Text>
    </View>
  );
});

const getFullList = (offset: number, crmCode: string) => fetchEntireLeaderBoard(crmCode, offset);

type Props = { crmCode: string | undefined; topList: Load<Rank[]> };

export const Leaderboard = ({ crmCode, topList }: Props) => {
  // Not set until the full list is first asked for; it is kept from then on.
  const [isListExpanded, setIsListExpanded] = useState<boolean>();
  const fullList = usePagedList(
    getFullList,
    crmCode && isListExpanded !== undefined ? [crmCode] : null,
  );

  const shown = isListExpanded ? fullList : topList;
  const data = isListExpanded ? fullList.rows : (topList.body ?? []);
  const isOwn = ({ id }: Rank) => Boolean(crmCode) && sameId(id, crmCode);
  const own = data.find(isOwn);
  const failure = shown.status === 'failed' && (
    <LoadFailure message={translations.something_wrong} onTryAgain={() => void shown.reload()} />
  );

  if (!isListExpanded && data.length === 0)
    return topList.status === 'loading' ? null : (
      <View style={styles.box}>
        {failure || (
          <Text style={[typography.small, typography.centred, styles.empty]}>
            {translations.ReferralCampaign_leaderboard_empty_text}
          </Text>
        )}
      </View>
    );

  const isFetchingList = fullList.status === 'loading' || fullList.more === 'loading';
  return (
    <View style={styles.box}>
      {own && (
        <Text accessibilityRole="header" style={[typography.section, typography.centred]}>
          {formatString(
            translations.ReferralCampaign_leaderboard_title,
            placeText(own.position, getLanguage()),
          )}
        </Text>
      )}
      <View style={styles.columns}>
        <View style={styles.position} />
        <Text allowFontScaling={false} style={[typography.caption, styles.name]}>
          {translations.ReferralCampaign_leaderboard_rankings}
        </Text>
        <Text allowFontScaling={false} style={[typography.caption, styles.consultations]}>
          {translations.ReferralCampaign_leaderboard_consultations}
        </Text>
        <Text allowFontScaling={false} style={[typography.caption, styles.paid]}>
          {translations.paid}
        </Text>
      </View>
      {/* Within a sideways scroll view the list counts as a scroller of its own, not as part of the page's. */}
      <ScrollView horizontal scrollEnabled={false} contentContainerStyle={styles.wholeWidth}>
        <FlatList
          key={isListExpanded ? 'full' : 'top'}
          testID="leaderboard"
          nestedScrollEnabled
          tabIndex={0}
          data={data}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => <RankRow rank={item} isOwn={isOwn(item)} />}
          windowSize={7}
          onEndReached={isListExpanded ? fullList.loadMore : undefined}
          onEndReachedThreshold={0.5}
          ListEmptyComponent={failure || <View style={styles.blank} />}
          ListFooterComponent={isListExpanded ? <ListFooter list={fullList} /> : undefined}
          style={styles.list}
        />
      </ScrollView>
      <ActionButton
        kind="plain"
        text={
          isListExpanded
            ? translations.ReferralCampaign_hide_full_list
            : translations.ReferralCampaign_see_full_list
        }
        onPress={() => setIsListExpanded(!isListExpanded)}
      />
      {isListExpanded && isFetchingList && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.spinner]}>
          <ActivityIndicator
            aria-label={translations.loading}
            size="large"
            color={Colors.LIGHT_BLUE}
          />
        </View>
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  box: {
    gap: 8,
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Colors.ALICE_BLUE,
  },
  empty: { paddingHorizontal: 8, paddingBottom: 12 },
  wholeWidth: { width: '100%' },
  list: { maxHeight: '450@s' },
  blank: { height: '70@s', borderRadius: 8, backgroundColor: Colors.WHITE },
  spinner: { justifyContent: 'center' },
  columns: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  row: { marginTop: 6, paddingVertical: 12, borderRadius: 8, backgroundColor: Colors.WHITE },
  ownRow: { marginTop: 14, marginBottom: 8, backgroundColor: Colors.SUNGLOW },
  firstRow: { marginTop: 0 },
  // A place of four digits takes the room it needs, and stays on one line.
  position: { minWidth: '17%', flexShrink: 0, paddingRight: 4 },
  name: { flex: 37 },
  consultations: { flex: 30, textAlign: 'center' },
  paid: { flex: 20, textAlign: 'center' },
});
