import { Pressable, StyleSheet, Text, View } from 'react-native';

import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { ChevronUpIcon } from '@/components/icons/ChevronUpIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { LABEL } from '@/core/requests/photos/PhotoJournalConstants';
import { translations } from '@/localization/translations';

import { CaptionTab } from '../CaptionTab';
import { HeaderPanel } from '../HeaderPanel';
import { progressLook } from '../progressLook';
import { dateRange, hasTabs, refinementName, titleOf } from './progressRules';
import type { Choice, Journey, ProgressTab } from './progressRules';

type Props = {
  journey: Journey;
  choice: Choice;
  isListOpen: boolean;
  onPressTab: (tab: ProgressTab) => void;
  onPressArrow: () => void;
  onHeight: (height: number) => void;
};

const { REFINEMENT_PROGRESS, ALIGNER_TREATMENT } = LABEL;

export const ProgressHeader = ({
  journey,
  choice,
  isListOpen,
  onPressTab,
  onPressArrow,
  onHeight,
}: Props) => {
  const range = dateRange(journey, choice);
  const hasSeveral = journey.treatments.length > 2;
  const isOnRefinement = choice.tab === REFINEMENT_PROGRESS;
  return (
    <HeaderPanel onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <View style={[progressLook.inset, styles.titles]}>
        <View style={styles.titleRow}>
          <Text role="heading" style={[typography.heading, styles.shrinks]}>
            {translations[titleOf(journey)]}
          </Text>
          {hasSeveral && isOnRefinement && (
            <View style={styles.tag}>
              <Text style={[typography.smallStrong]}>{refinementName(choice.refinement)}</Text>
            </View>
          )}
        </View>
        {range ? (
          <View style={styles.dates}>
            <CalendarIcon width={16} color={Colors.GRAY_35} />
            <Text style={[typography.note, progressLook.rest]}>{range}</Text>
          </View>
        ) : null}
      </View>
      {hasTabs(journey) && (
        <View style={[progressLook.inset, styles.tabs]}>
          <CaptionTab
            text={translations[REFINEMENT_PROGRESS]}
            isSelected={isOnRefinement}
            selectedColor={Colors.CERULEAN}
            onPress={() => onPressTab(REFINEMENT_PROGRESS)}
          >
            {hasSeveral && (
              <Pressable
                role="button"
                aria-label={translations.Refinement}
                aria-expanded={isListOpen}
                hitSlop={8}
                onPress={isOnRefinement ? onPressArrow : () => onPressTab(REFINEMENT_PROGRESS)}
                style={[styles.arrow, !isListOpen && styles.down]}
              >
                <ChevronUpIcon
                  width={18}
                  color={isOnRefinement ? Colors.CERULEAN : Colors.GRAY_35}
                />
              </Pressable>
            )}
          </CaptionTab>
          <CaptionTab
            text={translations[ALIGNER_TREATMENT]}
            isSelected={!isOnRefinement}
            selectedColor={Colors.CERULEAN}
            onPress={() => onPressTab(ALIGNER_TREATMENT)}
          />
        </View>
      )}
    </HeaderPanel>
  );
};

const styles = StyleSheet.create({
  titles: { gap: 4, paddingBottom: 20 },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  shrinks: { flexShrink: 1 },
  tag: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.WHITE,
  },
  dates: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tabs: { flexDirection: 'row', gap: 12, marginTop: -12 },
  arrow: { width: 28, alignItems: 'center', justifyContent: 'center' },
  down: { transform: [{ rotate: '180deg' }] },
});
