import { useRef, useState } from 'react';

import { CustomModal } from '@/components/dialogs/CustomModal';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Logger } from '@/core/logging/Logger';
import { getMyTreatment } from '@/core/requests/CoreApi';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { keptReviewPhotos, reviewTypeOf } from '@/core/treatment/keptPhotos';
import { translations } from '@/localization/translations';
import { land, navigateToTMDashboard } from '@/shell/shared/navigationFunctions';
import { showFailure } from '@/core/requests/showFailure';
import { showToast } from '@/treatment/dashboard/flows/toasts';

import { GuidedCamera } from '../series/GuidedCamera';
import { usePhotoSeries } from '../series/usePhotoSeries';
import { CameraChip } from '../shared/CameraFrame';
import { ReviewPhotoSteps } from './reviewPoses';
import {
  callRequestClinicReviewApi,
  reviewTracking,
  uploadClinicReviewPhotoToS3,
} from './reviewRequests';
import { SubmitPhotos } from './SubmitPhotos';
import type { Opinion } from './SubmitPhotos';
import { useFreshAddresses } from './useFreshAddresses';

/** The five photos for the clinic's review. Each goes to storage as soon as it is confirmed. */
export const OffboardingCamera = () => {
  const treatment = useAppSelector(({ auth }) => auth.treatment);
  const stored = useAppSelector(({ auth }) => auth.clinic_review_photos);
  const kept = keptReviewPhotos(stored, treatment);
  const { addresses, renew } = useFreshAddresses(kept);
  const [isReminding, setIsReminding] = useState(true);
  const [opinion, setOpinion] = useState<Opinion>({ typed: '' });
  const hasTried = useRef(false);
  const { send, isSending } = useSend();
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

  const submit = (comment: string) => {
    const images = kept.flatMap((photo) => photo?.s3Key ?? []);
    // The treatment can move on to another review while the summary shows.
    if (id === undefined || images.length < kept.length) return series.review(kept.indexOf(null));
    const isRetry = hasTried.current;
    hasTried.current = true;
    void send(() => callRequestClinicReviewApi({ ...treatment, id }, images, comment, isRetry), {
      leadOn: () => land(navigateToTMDashboard({ comingFrom: 'NewHome' })),
      // The dashboard would load it; what is stored still asks for the review.
      tellElsewhere: () => {
        showToast('success', translations.nice_photos_submitted);
        return getMyTreatment();
      },
    });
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
