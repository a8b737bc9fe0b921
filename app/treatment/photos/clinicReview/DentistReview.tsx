import { Image, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { global_images } from '@/core/constants/global_images';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { askForCamera } from '@/core/permissions/photoPermissions';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const DentistReview = ({ navigation }: ScreenProps<'DentistReview'>) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);

  const onButtonClick = () => {
    logEvent(events.offboarding_dentist_review_started.id, {
      treatment_type: getTreatmentTypeForTracking(treatment),
    });
    navigation.navigate('OffboardingCamera');
  };

  return (
    <Page
      footer={
        <ActionButton
          text={translations.take_pictures_now}
          onPress={() => void askForCamera(onButtonClick)}
        />
      }
    >
      <View style={styles.body}>
        <Image
          aria-hidden
          source={global_images.dentist_review}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text role="heading" style={[typography.heading, typography.centred]}>
          {translations.dentist_review}
        </Text>
        <Text style={[typography.body, typography.centred]}>{translations.take_five_pictures}</Text>
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  body: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 28,
    paddingBottom: 48,
  },
  picture: { width: '100%', height: '220@mvs', marginBottom: 12 },
});
