import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { askForCamera } from '@/core/permissions/photoPermissions';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { photoSpecificationOf } from '@/core/treatment/rules/aligners';

import { DottedList } from '../shared/DottedList';
import { fetchCurrentAlignerImages } from './fetchCurrentAlignerImages';
import { PhotoStrip } from './PhotoStrip';

/** The photos that the reviewers could not assess, why, and the way to new ones. */
export const LumSmartPhotoSummary = ({
  navigation,
  route,
}: ScreenProps<'LumSmartPhotoSummary'>) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const { id, current_aligner } = treatment ?? {};
  const reasons = photoSpecificationOf(treatment)?.details ?? [];
  const sent = useLoad(
    fetchCurrentAlignerImages,
    id === undefined || current_aligner === undefined ? null : [id, current_aligner],
  );
  const isLoading = sent.status === 'loading';

  const alignerSet = route.params?.alignerSet;
  const properties = useMemo(
    () => ({ lumsmart_flow: 'resubmit photo', aligner_set_number: alignerSet }),
    [alignerSet],
  );
  useScreenTime('LumSmart S2 Instructions Viewed', properties);

  const retake = () => {
    logEvent(events.lumSmart_s2_retake_photos_clicked.id, properties);
    navigation.navigate('TMCamera', {
      aligner: 'currentAligner',
      isPhotoResubmission: true,
      trackingDetails: { topic: 'LumSmart S2', ...properties },
    });
  };

  return (
    <Page
      title={translations.your_photo_summary}
      onBack={() => navigateTo('TMHome')}
      isLoading={isLoading}
      footer={
        <ActionButton
          text={translations.retake_photos}
          disabled={isLoading}
          onPress={() => void askForCamera(retake)}
        />
      }
    >
      <View style={styles.texts}>
        <Text style={typography.strong}>
          {translations.LumSmartS2_PreviousPhotoSummary_dental_experts}
        </Text>
        <Text style={typography.body}>
          {translations.LumSmartS2_PreviousPhotoSummary_could_not_assess}
        </Text>
        {reasons.length > 0 && <DottedList lines={reasons} />}
        <Text style={typography.body}>
          {translations.LumSmartS2_PreviousPhotoSummary_look_forward}
        </Text>
      </View>
      {sent.body && <PhotoStrip photos={sent.body.map(({ url }) => ({ uri: url }))} />}
      {sent.status === 'failed' && <NotLoaded load={sent} />}
    </Page>
  );
};

const styles = StyleSheet.create({ texts: { gap: 12, paddingHorizontal: 20, paddingBottom: 24 } });
