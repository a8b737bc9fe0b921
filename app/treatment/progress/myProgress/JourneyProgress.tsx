import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { GuideGap } from '@/components/guides/GuideGap';
import { outOfReach } from '@/components/layout/outOfReach';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Treatment } from '@/core/records/Treatment';

import { progressLook } from '../progressLook';
import { MyProgressGuide } from './MyProgressGuide';
import { ProgressHeader } from './ProgressHeader';
import { chipsOf, clubbedIdsOf, firstChoice, shownTreatment } from './progressRules';
import type { Choice, Journey, ProgressTab } from './progressRules';
import { RefinementPicker } from './RefinementPicker';
import { Tab } from './Tab';
import type { SetLoading } from './useHostLoader';
import { useProgressGuide } from './useProgressGuide';
import { BeforeAfter } from './views/BeforeAfter';
import { MyPhotoJournal } from './views/MyPhotoJournal';
import { Summary } from './views/Summary';
import { TeethSimulation } from './views/TeethSimulation';

type Props = ScreenProps<'TMMyProgress'> & {
  journey: Journey;
  /** The current one. */
  treatment: Treatment | null;
  isLoading: boolean;
  setLoading: SetLoading;
};

/** The tabs, chips and views of one list of treatments. */
export const JourneyProgress = ({
  journey,
  treatment,
  isLoading,
  setLoading,
  navigation,
  route,
}: Props) => {
  const { treatments, isCompleted } = journey;
  const [choice, setChoice] = useState(() => firstChoice(journey));
  const [activeImage, updateImage] = useState(0);
  const [isListOpen, setIsListOpen] = useState(false);
  const [headerHeight, setHeaderHeight] = useState(0);
  const { showGuide, finishGuide } = useProgressGuide(!isCompleted && !isLoading);

  const choose = (change: Partial<Choice>) => {
    const chosen = { ...choice, ...change };
    // Another journal begins at its first photo.
    if (!shallowEqual(chosen, choice)) updateImage(0);
    setChoice(chosen);
    setIsListOpen(false);
  };
  const handleCaptionButton = (tab: ProgressTab) =>
    choose(tab === choice.tab ? {} : { tab, screen: chipsOf(journey, tab)[0] });

  const shown = shownTreatment(journey, choice) ?? {};
  const isCombined = isCompleted && treatments.length > 1;
  const common = { setLoading, isCompleted, clubbedIds: clubbedIdsOf(treatments) };
  const views = {
    before_after: <BeforeAfter {...common} treatmentDetails={(isCombined && treatment) || shown} />,
    photo_journal: (
      <MyPhotoJournal
        {...common}
        treatmentDetails={shown}
        treatment={treatment}
        alignerNumber={route.params?.alignerNumber ?? 0}
        activeImage={activeImage}
        updateImage={updateImage}
      />
    ),
    summary: <Summary {...common} treatmentDetails={shown} allTreatments={treatments} />,
    teeth_simulation: (
      <TeethSimulation
        treatmentDetails={isCombined ? treatments : shown}
        isCompleted={isCompleted}
        setLoading={setLoading}
        navigation={navigation}
      />
    ),
  };

  return (
    <>
      <View {...outOfReach(showGuide)} style={progressLook.rest}>
        <ProgressHeader
          journey={journey}
          choice={choice}
          isListOpen={isListOpen}
          onPressTab={handleCaptionButton}
          onPressArrow={() => setIsListOpen(!isListOpen)}
          onHeight={setHeaderHeight}
        />
        <View key={choice.tab} {...outOfReach(isListOpen)} style={progressLook.rest}>
          {showGuide ? (
            <GuideGap style={styles.roomForChips} />
          ) : (
            <Tab
              chips={chipsOf(journey, choice.tab)}
              currentScreen={choice.screen}
              handleScreenSwitchPress={(screen) => choose({ screen })}
            />
          )}
          <ScrollView
            key={choice.screen}
            // The figures hold no control by which the keys could scroll them.
            tabIndex={choice.screen === 'summary' ? 0 : undefined}
            contentContainerStyle={[progressLook.inset, styles.view]}
          >
            {views[choice.screen]}
          </ScrollView>
        </View>
      </View>
      {isListOpen && (
        <RefinementPicker
          count={treatments.length - 1}
          selected={choice.refinement}
          top={headerHeight}
          onChoose={(refinement) => choose({ refinement })}
          onClose={() => setIsListOpen(false)}
        />
      )}
      {showGuide && <MyProgressGuide onDone={finishGuide} />}
    </>
  );
};

const styles = StyleSheet.create({
  roomForChips: { height: 76 },
  view: { flexGrow: 1, gap: 12, paddingBottom: 24 },
});
