/*
 * Lets somebody look through the photos before sending them. A thumbnail picks the pose shown
 * large, and that same choice decides which pose is retaken. Photos, busy state and both actions
 * come from the parent; only the selection lives here.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomButton } from '@/components/buttons/CustomButton';
import { PhotoView } from '@/components/camera/PhotoView';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { pressBack } from '@/core/navigation/back';
import type { Pose } from '@/core/records/Lead';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from '../assessmentLook';
import { StepPage } from '../frame/StepPage';
import type { Photos } from './cameraSteps';
import { imageViews } from './cameraTables';
import { Thumbnails } from './Thumbnails';

type Props = {
  photos: Photos;
  isBusy: boolean;
  /**
   * Receives the pose on display at the time of the press, whereas submitting takes no argument
   * because it concerns the whole set.
   */
  handleRetake: (pose: Pose) => void;
  handleSubmit: () => void;
};

/** The four photos, to look through before they are submitted. */
export const SubmitAssessment = ({ photos, isBusy, handleRetake, handleSubmit }: Props) => {
  // Starts at the front view on each mount, so somebody who returns from retaking another pose
  // sees the front view first.
  const [selected, setSelected] = useState<Pose>('front_view');
  // One text serves twice, as the picture's label and as the caption beneath it, so the two cannot
  // drift apart.
  const label = translations[imageViews[selected]];
  // The large photo is read with `?.` since Photos may lack a pose, which then gives an undefined
  // address. The bar stands at 1, its end, because nothing is left to fill in.
  return (
    <StepPage
      isBusy={isBusy}
      progress={1}
      caption={translations.assessment_3}
      handleBackClick={pressBack}
    >
      <View style={[look.column, styles.content]}>
        <Text role="heading" style={[typography.heading, typography.centred]}>
          {translations.all_set}
        </Text>
        <PhotoView uri={photos[selected]?.src} label={label} style={styles.photo} />
        <Text style={[typography.body, typography.centred]}>{label}</Text>
        <Thumbnails
          photos={photos}
          selected={selected}
          onSelect={setSelected}
          borderColor={Colors.WHITE}
          doneColor={Colors.WHITE}
        />
        <Text style={[typography.small, typography.centred, typography.quiet]}>
          {translations.all_set_instruction}
        </Text>
        <View style={styles.buttons}>
          <CustomButton
            text={translations.retake}
            handleButtonClick={() => handleRetake(selected)}
            buttonStyle={styles.retake}
            textStyle={typography.strong}
          />
          <ActionButton text={translations.submit} onPress={handleSubmit} style={styles.submit} />
        </View>
      </View>
    </StepPage>
  );
};

/**
 * A zero basis with growth lets the submit button take whatever width the retake button leaves in
 * the row.
 */
const styles = ScaledSheet.create({
  content: { gap: 16 },
  photo: {
    width: '272@ms',
    height: '216@ms',
    alignSelf: 'center',
    borderRadius: 12,
    backgroundColor: Colors.GRAY_94,
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  retake: { backgroundColor: Colors.GRAY_92 },
  submit: { flexGrow: 1, flexBasis: 0 },
});
