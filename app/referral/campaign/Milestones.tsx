import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FlagIcon } from '@/components/icons/FlagIcon';
import { LinearProgress } from '@/components/progress/LinearProgress';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { ReferralCampaign } from '@/core/records/Referral';

import { look } from '../referralLook';
import { phasesOf, progressOf } from './phaseRules';
import type { Phase } from './phaseRules';

export const ProgressCard = ({ now, ...phase }: Phase & { now: number }) => {
  const { isAhead, bar, timeLeft } = progressOf(phase, now);
  return (
    <View style={[styles.card, isAhead && styles.cardAhead]}>
      <View style={[styles.content, isAhead && styles.contentAhead]}>
        {phase.timelineText ? (
          <Text style={[typography.caption, styles.timeline]}>{phase.timelineText}</Text>
        ) : null}
        {bar && (
          <LinearProgress
            {...bar}
            Icon={FlagIcon}
            incompleteIconColor={isAhead ? Colors.GRAY_40 : Colors.LIGHT_BLUE}
          />
        )}
        <Text style={typography.caption}>{phase.phaseNumber}</Text>
        <Text accessibilityRole="header" style={[typography.section, isAhead && styles.titleAhead]}>
          {phase.title}
        </Text>
        {phase.descriptionOne ? <Text style={typography.small}>{phase.descriptionOne}</Text> : null}
        {timeLeft ? <Text style={typography.caption}>{timeLeft}</Text> : null}
      </View>
    </View>
  );
};

const MINUTE = 60_000;

/** Keeps the time itself, so that nothing else is drawn when it moves on. */
export const Milestones = ({ campaign }: { campaign: ReferralCampaign }) => {
  const [now, setNow] = useState(Date.now);
  useFocusEffect(
    useCallback(() => {
      const tick = () => setNow(Date.now());
      tick();
      const timer = setInterval(tick, MINUTE);
      return () => clearInterval(timer);
    }, []),
  );
  return (
    <View style={look.group}>
      {phasesOf(campaign, now).map((phase) => (
        <ProgressCard key={phase.phaseNumber} {...phase} now={now} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 12, backgroundColor: Colors.ALICE_BLUE },
  content: { gap: 4 },
  timeline: { textAlign: 'right' },
  cardAhead: { opacity: 0.8 },
  contentAhead: { opacity: 0.3 },
  titleAhead: { opacity: 0.4 },
});
