import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { displaySuccessToast } from '@/appointments/displaySuccessToast';
import { submitPhotos } from '@/assessment/requests/assessmentRequests';
import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Logger } from '@/core/logging/Logger';
import { navigateTo } from '@/core/navigation/navigationService';
import { notePlace } from '@/core/navigation/place';
import { imageTypes } from '@/core/records/Lead';
import type { Pose } from '@/core/records/Lead';
import { isBody } from '@/core/requests/answers';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { useLoad } from '@/core/requests/useLoad';
import { useSend } from '@/core/requests/useSend';
import { readStoredEmail } from '@/core/storage/assessmentDetails';
import { Storage } from '@/core/storage/Storage';
import { SET_PENDING_OBT_IMAGES } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { AlignerAcquisitionState } from '@/core/store/slices/alignerAcquisition';
import { formatString, translations } from '@/localization/translations';

import { HelperBox } from '../boxes/HelperBox';
import { navigateToStatusPage } from '../router/journeyNavigation';
import {
  pageAfterResubmission,
  rejectedPoses,
  rejectionLines,
  resubmissionBody,
  retakeCount,
  reviewedPhoto,
  wantedRetakes,
} from './photoReview';
import { LargePhoto, Thumbnail } from './ReviewedPhotos';
import { SubmissionSummary } from './SubmissionSummary';

/** Gives the status page that follows, by the photos as they were before the lead is fetched anew. */
const sendRetakes = async (lead: AlignerAcquisitionState) => {
  const email = (await readStoredEmail()) || lead.email;
  const answer = await submitPhotos(resubmissionBody(lead, email));
  if (!isBody(answer)) {
    Logger.error(
      new Error('The retaken photos were not accepted'),
      'error while submitting OBT assessment photos',
    );
    return undefined;
  }
  await Storage._storeDataItem('OBT_completed', 'true');
  return pageAfterResubmission(lead);
};

const backToRouter = () => navigateTo('AlignerAcquisition', { source: 'Zazir Profile' });

/** The four photos of the assessment and what the review made of each. */
export const SmileProfile = () => {
  const dispatch = useAppDispatch();
  const userName = useAppSelector(({ auth }) => auth.user.firstName ?? '');
  const lead = useAppSelector(({ alignerAcquisition }) => alignerAcquisition);
  const { status, reload } = useLoad(fetchLeadDetails, []);
  const { send, isSending } = useSend();
  const [sheetHeight, setSheetHeight] = useState(0);

  // A failed fetch leaves a lead without any rejection, which says nothing about the retakes.
  const hasLead = lead.email !== '' || lead.status !== '';
  useEffect(() => {
    const images = wantedRetakes(lead);
    if (hasLead && retakeCount(images) < retakeCount(lead.pendingOBTImages))
      dispatch({ type: SET_PENDING_OBT_IMAGES, images });
  }, [dispatch, hasLead, lead]);

  const resubmit = () => {
    const isInFront = notePlace();
    void send(() => sendRetakes(lead), {
      leadOn: navigateToStatusPage,
      tellElsewhere: () => displaySuccessToast(translations.nice_photos_submitted),
      onFailure: () => {
        if (isInFront()) navigateTo('OBTAssessmentComplete', { isSuccess: false });
      },
    });
  };

  const isFetching = lead.isLoading || status === 'loading';
  return (
    <View style={look.fills}>
      <Page title={translations.your_smile_profile} onBack={backToRouter} isLoading={isSending}>
        {hasLead ? (
          <View style={[look.page, { paddingBottom: sheetHeight }]}>
            <View style={styles.texts}>
              <Text style={typography.strong}>{formatString(translations.hi_name, userName)}</Text>
              <Text style={[typography.note]}>{translations.here_are_the_photos}</Text>
            </View>
            <Photos lead={lead} />
            {retakeCount(wantedRetakes(lead)) > 0 && (
              <ActionButton text={translations.resubmit} onPress={resubmit} />
            )}
            <Reasons lines={rejectionLines(lead)} />
          </View>
        ) : (
          <NotLoaded
            load={{ status: isFetching ? 'loading' : 'failed', reload }}
            skeleton={
              <View style={look.page}>
                <CustomSkeleton customStyle={styles.rowSkeleton} />
                <CustomSkeleton customStyle={styles.photoSkeleton} />
                <CustomSkeleton customStyle={styles.rowSkeleton} />
              </View>
            }
          />
        )}
      </Page>
      {hasLead && !isSending && (
        <SubmissionSummary summary={lead} onCollapsedHeight={setSheetHeight} />
      )}
    </View>
  );
};

const Photos = ({ lead }: { lead: AlignerAcquisitionState }) => {
  // A choice holds for the photos among which it was made; new ones begin at the front view.
  const [choice, setChoice] = useState<{ pose: Pose; among: unknown }>();
  const selected = reviewedPhoto(lead, choice?.among === lead.images ? choice.pose : 'front_view');
  const retake = () =>
    navigateTo('OBTCamera', { retakeReason: 'rejected', photosRequired: rejectedPoses(lead) });

  return (
    <View style={look.group}>
      <LargePhoto photo={selected} onRetake={retake} />
      <Text style={[typography.smallStrong, typography.centred]}>{selected.caption}</Text>
      <View style={styles.thumbnails}>
        {imageTypes.map((pose) => (
          <Thumbnail
            key={pose}
            photo={reviewedPhoto(lead, pose)}
            isSelected={pose === selected.pose}
            onPress={() => setChoice({ pose, among: lead.images })}
          />
        ))}
      </View>
    </View>
  );
};

const Reasons = ({ lines }: { lines: readonly string[] }) => {
  if (lines.length === 0) return null;
  const content = lines.map((line) => (
    <Text key={line} style={typography.small}>
      {line}
    </Text>
  ));
  return (
    <HelperBox type="danger" dangerBoxInfo={{ title: translations.what_went_wrong, content }} />
  );
};

const styles = StyleSheet.create({
  texts: { gap: 4 },
  thumbnails: { flexDirection: 'row', gap: 4 },
  rowSkeleton: { height: 64, borderRadius: 12 },
  photoSkeleton: { height: 232, borderRadius: 12 },
});
