import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { EmptyState } from '@/components/loading/EmptyState';
import { FailedState } from '@/components/loading/FailedState';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { SurveyContainer } from '@/components/survey/SurveyContainer';
import { leaveProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { fetchAllIds } from '@/core/treatment/mediaRequests';
import { isFinished } from '@/core/treatment/stage';
import { useKnownTreatments } from '@/core/treatment/useKnownTreatments';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { progressLook } from '../progressLook';
import { JourneyProgress } from './JourneyProgress';
import { useClosingSurvey } from './useClosingSurvey';

/** How far the patient has come: photos, figures and plans of each treatment. */
export const TMMyProgress = (props: ScreenProps<'TMMyProgress'>) => {
  const params = props.route.params ?? {};
  const isFocused = useIsFocused();
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const treatments = useKnownTreatments();
  const list = useLoad(fetchAllIds, []);
  const [isLoading, setLoading] = useState(false);

  const isCompleted = treatment !== null && isFinished(treatment);
  const survey = useClosingSurvey(isCompleted, params);
  const { showSurvey } = survey;

  useBack(
    () =>
      isCompleted ? leaveProfileStack() : navigateTo('TMHome', { refreshHome: params.refreshHome }),
    isCompleted || params.comingFrom === 'TMHome',
  );
  useFocusEffect(
    useCallback(() => {
      if (!isLoading && !showSurvey) bugReports.setScreen('My Progress');
    }, [isLoading, showSurvey]),
  );

  return (
    <View style={progressLook.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      {treatments?.length ? (
        <JourneyProgress
          // Other treatments begin anew. The same ones, loaded again, leave the patient where they are.
          key={[isCompleted, ...treatments.map(({ id }) => id)].join()}
          {...props}
          journey={{ treatments, isCompleted }}
          treatment={treatment}
          isLoading={isLoading}
          setLoading={setLoading}
        />
      ) : (
        <Page title={translations.my_progress_small} isLoading={list.status === 'loading'}>
          {list.status === 'failed' && <FailedState onTryAgain={list.reload} />}
          {list.status === 'loaded' && <EmptyState title={translations.no_items} />}
        </Page>
      )}
      {isLoading && !showSurvey && (
        <View collapsable={false} style={styles.belowArrow}>
          <CustomLoader />
        </View>
      )}
      {isCompleted && survey.surveyDetails && <SurveyContainer {...survey} />}
    </View>
  );
};

const styles = ScaledSheet.create({
  // The way back stays open.
  belowArrow: {
    position: 'absolute',
    top: '80@mvs',
    right: 0,
    bottom: 0,
    left: 0,
    overflow: 'hidden',
  },
});
