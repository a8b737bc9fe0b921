/*
 * Lists the stages of a journey and leads from each to what can be told of it. The route params
 * are turned into steps, which VerticalStepper draws and hands back when pressed; stepTarget then
 * decides between the sheet, the details page and TMMyProgress. The state of the sheet lives here,
 * with its title and stage set in the same update that opens it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { navigateAndReset } from '@/core/navigation/navigationService';
import type { Routes } from '@/core/navigation/params/Routes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { progressLook } from '../progressLook';
import { FutureEventBottomSheet } from './FutureEventBottomSheet';
import {
  getFormattedStepData,
  getNewRefinementJourneySteps,
  JourneyContexts,
  stageForTracking,
} from './journeySteps';
import type { Step } from './journeySteps';
import { stepTarget } from './stepTarget';
import { VerticalStepper } from './VerticalStepper';

/**
 * The context chooses the builder. 'ZUZ' combines its steps with progressInfo; the others ignore
 * that and pass the number of past refinements with the words for first, second and third.
 */
const stepsOf = ({ context, progressInfo = [], pastRefinements = 0 }: Routes['YourJourney']) => {
  const { steps } = JourneyContexts[context];
  if (context === 'ZUZ') return getFormattedStepData(steps, progressInfo);
  return getNewRefinementJourneySteps(steps, pastRefinements, {
    1: translations.Yourjourney_number_first,
    2: translations.Yourjourney_number_second,
    3: translations.Yourjourney_number_third,
  });
};

/** The stages of the treatment: those behind, the present one, and those ahead. */
export const ProgressScreen = ({ navigation, route: { params } }: ScreenProps<'YourJourney'>) => {
  const { context, currentStep, customText = {} } = params;
  const hasSkyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);
  const [sheet, setSheet] = useState({ title: '', futureStage: '', isSheetVisible: false });

  const isInTreatment = context !== 'ZUZ';
  // The callback must keep its identity between renders, since useFocusEffect runs again whenever
  // it gets a new one while the screen is focused.
  useFocusEffect(
    useCallback(() => {
      if (isInTreatment) bugReports.setScreen('Zazir Journey');
    }, [isInTreatment]),
  );

  const steps = stepsOf(params);
  // currentStep counts from 1 and the array from 0, so step 3 is steps[2]. A number outside the
  // list gives undefined, not an error.
  const currentStage = steps[currentStep - 1]?.stage;

  const onClickProgressItem = (step: Step) => {
    const { stage, stageName = translations[stage], id } = step;
    // The difference is negative for a stage behind and 0 for the present one: pressing id 5 at
    // step 3 logs 2. Nothing is logged for 'ZUZ'.
    if (isInTreatment)
      logEvent(events.journey_card_clicked.id, {
        current_treatment_stage: stageForTracking(currentStage),
        journey_stage: stageForTracking(stage),
        current_stage_diff: id - currentStep,
      });

    // Any target besides the sheet and the details leads to TMMyProgress, but only without
    // hasSkyTrail; with it the press opens nothing.
    const target = stepTarget(step, params);
    if (target.opens === 'sheet')
      setSheet({ title: stageName, futureStage: target.futureStage, isSheetVisible: true });
    else if (target.opens === 'details')
      navigation.navigate('ProgressDetails', {
        stage,
        stageName,
        progressStage: target.progressStage,
        customText,
        isPastStage: target.isPastStage,
        currentStage,
      });
    else if (!hasSkyTrail) navigation.navigate('TMMyProgress');
  };

  return (
    <Page
      title={translations[JourneyContexts[context].title]}
      onPressArrow={hasSkyTrail ? () => navigateAndReset('MyProfile') : undefined}
    >
      <View style={progressLook.inset}>
        <VerticalStepper data={steps} currentStep={currentStep} onItemClick={onClickProgressItem} />
      </View>
      <FutureEventBottomSheet
        {...sheet}
        setIsSheetVisible={(isSheetVisible) => setSheet({ ...sheet, isSheetVisible })}
      />
    </Page>
  );
};
