import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { Page } from '@/components/layout/Page';
import { navigateAndReset } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Activity } from '@/core/records/Activity';
import { useAppSelector } from '@/core/store/hooks';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { ClinicSurvey } from './ClinicSurvey';
import { enterJourney } from './enterJourney';
import { openStep } from './openStep';

const leave = (navigation: ScreenProps<'AlignerAcquisition'>['navigation']) =>
  navigation.canGoBack() ? navigation.goBack() : navigateAndReset('NewHome');

/** The way into the journey before the treatment: it loads the lead and gives way to the screen that fits. */
export const AlignerAcquisition = ({ navigation, route }: ScreenProps<'AlignerAcquisition'>) => {
  const source = route.params?.source;
  const [asked, setAsked] = useState<{ survey: Activity; isWanted: () => boolean }>();

  useFocusEffect(
    useCallback(() => {
      bugReports.setScreen('Aligner Acquisition');
      let hasFocus = true;
      const isWanted = () => hasFocus;
      void enterJourney({
        source,
        isWanted,
        askSurvey: (survey) => setAsked({ survey, isWanted }),
      });
      return () => {
        hasFocus = false;
        setAsked(undefined);
      };
    }, [source]),
  );

  const isAssessing = useAppSelector(
    ({ auth }) => auth.blog_webview?.visible && auth.blog_webview.toWebsite === WEBVIEW_TYPES.OBT,
  );
  const wasAssessing = useRef(false);
  useEffect(() => {
    const hasClosed = wasAssessing.current && !isAssessing;
    wasAssessing.current = Boolean(isAssessing);
    if (hasClosed && navigation.isFocused()) leave(navigation);
  }, [isAssessing, navigation]);

  return (
    <Page isLoading onPressArrow={() => leave(navigation)}>
      {asked && (
        <ClinicSurvey
          survey={asked.survey}
          onOver={() => {
            setAsked(undefined);
            void openStep(source, asked.isWanted);
          }}
        />
      )}
    </Page>
  );
};
