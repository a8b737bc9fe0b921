import { Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { Page } from '@/components/layout/Page';
import { Stepper } from '@/components/progress/Stepper';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { navigateAndReset } from '@/core/navigation/navigationService';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { StatusPicture } from './StatusPicture';

export const behindTheScenesSteps = {
  1: { title: 'scans_successfully_uploaded', status: 'scans_successfully_uploaded_details' },
  2: { title: 'plan_being_developed', status: 'plan_being_developed_details' },
  3: { title: 'plan_being_reviewed', status: 'plan_being_reviewed_details' },
} as const;

const LAST_STEP = 3;

/** Shown while the treatment plan is being prepared. */
export const BehindTheScenes = () => {
  const { title, status } = behindTheScenesSteps[LAST_STEP];
  return (
    <Page header={<HeaderBar arrow={null} />}>
      <View style={look.page}>
        <Stepper totalSteps={LAST_STEP} currentStep={LAST_STEP} />
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={typography.heading}>
            {translations['almost_there!']}
          </Text>
          <Text style={typography.strong}>{translations.behind_the_scenes}</Text>
          <Text style={typography.small}>{translations.behind_the_scenes_content}</Text>
        </View>
        <StatusPicture name="review_failed" />
        <View style={styles.texts}>
          <Text style={typography.strong}>{translations[title]}</Text>
          <Text style={typography.small}>{translations[status]}</Text>
        </View>
        <ActionButton
          text={translations.back_to_home}
          onPress={() => navigateAndReset('NewHome')}
        />
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  texts: { gap: 8 },
});
