import { initialAuthState } from '@/core/store/slices/auth';

import { keptReviewPhotos, keptSwitchPhotos } from './keptPhotos';

test.each([
  ['the aligner worn now', { treatmentId: '7', aligner: 5 }, true],
  ['the previous aligner', { treatmentId: 7, aligner: 4 }, false],
  ['another treatment', { treatmentId: 8, aligner: 5 }, false],
  ['nobody knows which aligner', {}, false],
])('a kept switch photo of %s', (_, noted, counts) => {
  const photo = { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpg', ...noted };
  const kept = keptSwitchPhotos(
    { photo1: null, photo2: photo, photo3: null },
    { id: 7, current_aligner: 5 },
  );
  expect(kept).toEqual([null, counts ? photo : null, null]);
});

test.each([
  ['its own review', { id: 7, aligner_in_effect: 20 }, true],
  ['the review after the LumStages', { id: 7, aligner_in_effect: 22 }, false],
  ['the review of another treatment', { id: 71, aligner_in_effect: 20 }, false],
])('a photo for the review after the set, in %s', (_, treatment, counts) => {
  const photoUpper = {
    s3Key: 'images/treatments/7/review_photos/UPPER_post-set.jpg',
    signedUrl: '',
  };
  const kept = keptReviewPhotos(
    { ...initialAuthState.clinic_review_photos, photoUpper },
    { ...treatment, clubbed_set_aligner_count: 20 },
  );
  expect(kept).toEqual([null, null, counts ? photoUpper : null, null, null]);
});
