import { useCallback } from 'react';
import { Image, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { IntercomService } from '@/core/chat/IntercomService';
import { openChat } from '@/core/chat/openChat';
import { global_images } from '@/core/constants/global_images';
import { deliveryOf } from '@/core/navigation/landings';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { isStillAhead } from '@/core/treatment/stage';

import { progressLook } from '../progressLook';
import { EstimationCard } from './EstimationCard';
import { ReferralOffer } from './ReferralOffer';
import { offersReferral, statusPageOf } from './statusPages';
import type { StatusAction } from './statusPages';
import { awaitedTreatmentType, deliveryWindow, nextStartStep } from './statusRules';

const navigateToHome = () => navigateAndReset('NewHome');

/** Where a treatment stands while there is no dashboard for it yet. */
export const StatusScreen = ({ navigation, route: { params } }: ScreenProps<'StatusScreen'>) => {
  const { type, deliveryDate, comingFrom } = params;
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const isChatRemoved = useIsChatRemoved();
  // It goes to the store. Where it cannot be had, the saved one stands.
  const { status, reload } = useLoad(getMyTreatment, []);
  const isLoading = status === 'loading';
  // The page can be left open from the order of the aligners to their arrival.
  useReloadOnReturn(
    useCallback(async () => {
      const loaded = await reload();
      const awaited = loaded && (isStillAhead(loaded) ? loaded : loaded.upcoming_treatment);
      if (awaited) navigation.setParams(deliveryOf(awaited));
    }, [navigation, reload]),
  );

  const page = statusPageOf(type, { isChatRemoved, ...streamsOf(treatment) });
  useScreenTime(page?.isWaiting ? 'Waiting for Aligners' : undefined, {
    treatment_type: awaitedTreatmentType(treatment),
  });
  useScreenTime(
    type === 'REFINEMENT_TREATMENT_ONBOARDING' ? 'Dentist Review Refinements' : undefined,
  );

  const navigateToAppointments = () => {
    navigateToProfileStack('TMAppointments', {
      comingFrom: 'AlignersOrdered',
      alignerData: params,
      submitSuccess: false,
    });
    logEvent(events.appointment_clicked.id);
  };

  const perform = (action: StatusAction) => {
    switch (action.does) {
      case 'goHome':
        return navigateToHome();
      case 'chatWithIntroduction':
        return void openChat();
      case 'chat':
        logEvent(events.chat_with_cc_clicked.id, { screen: action.screen });
        return void IntercomService.displayMessenger();
      case 'start': {
        const step = nextStartStep(action.kind, treatment);
        return navigateTo(step.name, step.params);
      }
    }
  };

  return (
    <Page onBack={comingFrom ? navigateToHome : undefined} isLoading={isLoading}>
      {page && (
        <View style={styles.page}>
          <Image
            aria-hidden
            source={global_images[page.image]}
            resizeMode="contain"
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text role="heading" style={[typography.heading, typography.centred]}>
              {translations[page.title]}
            </Text>
            <Text style={[typography.strong, typography.centred]}>
              {translations[page.subTitle]}
            </Text>
            {[...page.contents, ...(page.customContent ?? [])].map((key) => (
              <Text key={key} style={[typography.note, typography.centred]}>
                <CustomText text={translations[key]} textStyles={{ 1: progressLook.strong }} />
              </Text>
            ))}
          </View>
          {page.isWaiting && (
            <EstimationCard
              instruction={deliveryWindow(deliveryDate, countryCode)}
              onButtonClick={navigateToAppointments}
            />
          )}
          {offersReferral(type) && <ReferralOffer alignerData={params} isLoading={isLoading} />}
          <View style={styles.buttons}>
            {page.actions
              .filter(({ hide }) => !hide)
              .map((action) => (
                <ActionButton
                  key={action.does}
                  kind={action.buttonType === 'Primary' ? 'filled' : 'outlined'}
                  text={translations[action.buttonLabel]}
                  onPress={() => perform(action)}
                />
              ))}
          </View>
        </View>
      )}
    </Page>
  );
};

const styles = ScaledSheet.create({
  page: { flexGrow: 1, gap: 24, paddingHorizontal: 20 },
  picture: { width: '100%', height: '170@mvs' },
  texts: { gap: 8 },
  buttons: { gap: 12, marginTop: 'auto' },
});
