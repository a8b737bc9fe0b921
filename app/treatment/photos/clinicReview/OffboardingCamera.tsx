import { useEffect, useState } from 'react';

import { CameraChip, CameraFrame } from '@/components/camera/CameraFrame';
import { CustomModal } from '@/components/dialogs/CustomModal';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Logger } from '@/core/logging/Logger';
import { showFailure } from '@/core/messages/showFailure';
import { land, navigateToTMDashboard } from '@/core/navigation/landings';
import { useAppSelector } from '@/core/store/hooks';
import { keptReviewPhotos, reviewNameOf, reviewTypeOf } from '@/core/treatment/keptPhotos';
import { useSubmission } from '@/core/treatment/photoSubmissions';
import { translations } from '@/localization/translations';

import { GuidedCamera } from '../series/GuidedCamera';
import { useEndOfSeries } from '../series/useEndOfSeries';
import { usePhotoSeries } from '../series/usePhotoSeries';
import { opinionIn } from './reviewComment';
import { ReviewPhotoSteps } from './reviewPoses';
import { reviewTracking, submitReview, uploadClinicReviewPhotoToS3 } from './reviewRequests';
import { SubmitPhotos } from './SubmitPhotos';
import type { Opinion } from './SubmitPhotos';
import { useFreshAddresses } from './useFreshAddresses';

const leadOn = () => land(navigateToTMDashboard({ comingFrom: 'NewHome' }));

const ReviewCamera = ({ onEnd }: { onEnd: () => void }) => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const stored = useAppSelector(({ auth }) => auth.clinic_review_photos);
  const kept = keptReviewPhotos(stored, treatment);
  const { addresses, renew } = useFreshAddresses(kept);
  const [isReminding, setIsReminding] = useState(true);
  const tried = useAppSelector(({ auth }) => auth.triedReview);
  const [opinion, setOpinion] = useState<Opinion>(() =>
    opinionIn(tried?.name === reviewNameOf(treatment) ? tried.comment : undefined),
  );
  const isSending = useSubmission(reviewNameOf(treatment), leadOn, true, onEnd);
  const { width, height } = useAppWindow();
  const id = treatment?.id;

  const upload = async (photo: string, pose: number) => {
    const view = ReviewPhotoSteps[pose]?.caption.toUpperCase();
    if (id === undefined || !view) {
      showFailure();
      return false;
    }
    const uploaded = await uploadClinicReviewPhotoToS3(id, photo, {
      view,
      reviewType: reviewTypeOf(treatment),
    });
    if (uploaded.length === 0) Logger.error('Review single photo upload error');
    return uploaded.length > 0;
  };

  const series = usePhotoSeries({
    saved: addresses,
    save: upload,
    trackingDetails: reviewTracking(treatment),
    countsSince: 'pose',
    hasSideMarks: (pose) => ReviewPhotoSteps[pose]?.side === 'face_forward',
  });

  // The treatment may tell at any time that an earlier try has arrived.
  const hasArrived = series.isOver && !isSending;
  useEffect(() => {
    if (hasArrived) onEnd();
  }, [hasArrived, onEnd]);

  const submit = (comment: string) => {
    const images = kept.flatMap((photo) => photo?.s3Key ?? []);
    // The treatment can move on to another review while the summary shows.
    if (id === undefined || images.length < kept.length) return series.review(kept.indexOf(null));
    void submitReview({ ...treatment, id }, images, comment);
  };

  if (series.isSummary)
    return (
      <SubmitPhotos
        data={ReviewPhotoSteps.map(({ caption }, index) => ({
          caption,
          savedImage: addresses[index],
        }))}
        marked={series.marked}
        opinion={opinion}
        setOpinion={setOpinion}
        handleSubmit={submit}
        handleRetake={series.reopen}
        isLoading={isSending}
        onPhotoError={renew}
      />
    );

  const Outline = ReviewPhotoSteps[series.pose]?.outlines[series.side];
  return (
    <>
      <GuidedCamera
        poses={ReviewPhotoSteps}
        series={series}
        flash="off"
        outline={Outline && <Outline width={Math.min(width * 0.75, height * 0.35)} />}
        foot={<CameraChip text={translations.please_remove_aligners} />}
        onPhotoError={renew}
      />
      <CustomModal
        isVisible={isReminding}
        setModalVisible={setIsReminding}
        title={translations.show_off_new_smile}
        message={translations.remember_to_remove_aligners}
        successButtonText={translations.got_it}
      />
    </>
  );
};

/** The five photos for the clinic's review. Each goes to storage as soon as it is confirmed. */
export const OffboardingCamera = () => {
  // What is taken here is for this review: with the next one, the series begins anew.
  const review = useAppSelector(({ auth }) => reviewNameOf(auth.treatment));
  const { isOver, end } = useEndOfSeries(leadOn);
  return isOver ? <CameraFrame>{null}</CameraFrame> : <ReviewCamera key={review} onEnd={end} />;
};
