import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { outOfReach } from '@/components/layout/outOfReach';
import { FailedState } from '@/components/loading/FailedState';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { Disclaimer } from '@/components/text/Disclaimer';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { translations } from '@/localization/translations';
import { isReadyToWrapUp } from '@/core/treatment/rules/facts';
import { StatusBar } from '@/platform/screen/StatusBar';

import { CustomCamera } from '../camera/CustomCamera';
import { DashboardHeader } from './screen/DashboardHeader';
import { Guides } from './screen/Guides';
import { InTreatment } from './screen/InTreatment';
import { Overlays } from './screen/Overlays';
import { ReferralSlot } from './screen/ReferralSlot';
import { TreatmentEnd } from './screen/TreatmentEnd';
import { useDashboard } from './useDashboard';
import type { Dashboard } from './useDashboard';

const DashboardPage = ({ dashboard }: { dashboard: Dashboard }) => {
  const { state, timer, showGuide, showReferralCampaignGuide } = dashboard;
  const { isLoading, isStale, treatment } = state;
  const isFocused = useIsFocused();
  const scroll = useRef<ScrollViewInstance>(null);
  const [disableScroll, setDisableScroll] = useState(false);
  const isGuided = showGuide || showReferralCampaignGuide;
  useHiddenTabBar(isGuided);

  const hasFailed = isStale && !isLoading;

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <View {...outOfReach(showReferralCampaignGuide)} style={styles.page}>
        <DashboardHeader dashboard={dashboard} />
        {hasFailed && treatment.id === undefined ? (
          <FailedState onTryAgain={state.askAgain} />
        ) : (
          <ScrollView ref={scroll} scrollEnabled={!disableScroll}>
            <View style={styles.sections}>
              {hasFailed && !isGuided && (
                <LoadFailure
                  message={translations.something_went_wrong}
                  onTryAgain={state.askAgain}
                  style={styles.failure}
                />
              )}
              <ReferralSlot dashboard={dashboard} position="TOP" />
              {isReadyToWrapUp(state) ? (
                <TreatmentEnd dashboard={dashboard} />
              ) : (
                <InTreatment dashboard={dashboard} setDisableScroll={setDisableScroll} />
              )}
              <ReferralSlot dashboard={dashboard} position="BOTTOM" />
            </View>
            {!isLoading && !isGuided && <Disclaimer />}
          </ScrollView>
        )}
        {(isLoading || timer.isSaving) && <CustomLoader />}
      </View>
      {!isLoading && <Guides dashboard={dashboard} scroll={scroll} />}
    </View>
  );
};

/** The dashboard of a patient in treatment: the day's wear, the next switch, and the ways to everything else. */
export const TMHome = (screen: ScreenProps<'TMHome'>) => {
  const { navigation, route } = screen;
  const dashboard = useDashboard(screen);
  const { state, photos, skyTrail } = dashboard;

  // Screens that return here bring params of their own, which take the place of these.
  const [isFromHome] = useState(route.params?.comingFrom === 'NewHome');
  useBack(
    () => {
      if (skyTrail) return navigation.reset({ index: 0, routes: [{ name: 'MyProfile' }] });
      // From the home tab the dashboard was opened on top of the profile menu.
      navigation.goBack();
      navigateTo('NewHome', { screen: 'NewHome' });
    },
    !photos.camera && (skyTrail || isFromHome),
  );

  if (skyTrail) return null;
  return (
    <>
      {photos.camera ? (
        <CustomCamera
          comingFrom="TMHome"
          showOverlay
          isLoading={photos.isSendingPhoto}
          firstPhoto={photos.owedPhoto}
          uploadOnWifi={state.treatment.patient?.upload_on_wifi}
          setCamera={photos.closeCamera}
          setLowResolutionImage={photos.setLowResolutionImage}
          submitPhoto={photos.handleSubmitPhoto}
        />
      ) : (
        <DashboardPage dashboard={dashboard} />
      )}
      <Overlays dashboard={dashboard} />
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  sections: { gap: 12, paddingHorizontal: 20, paddingBottom: 24 },
  failure: { borderRadius: 12, backgroundColor: Colors.FIRST_DAUGHTER },
});
