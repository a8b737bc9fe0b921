import type { PhotosRoutes } from '@/core/navigation/params/photos';

import { walk } from './walk';

const wirasPhotos = '/control-panel/v1/treatment/v2/images?treatmentIds=treatment-wira';

export const photos = walk<PhotosRoutes>({
  Camera: { person: 'yuting', shows: /^Aligner #4 .* A#4$/ },
  TMCamera: {
    person: 'hana',
    shows: 'Photo 1 of 3',
    andThen: async (phone, texts) => {
      await phone.press(texts.take_photo);
      await phone.press(texts.confirm);
      await phone.sees('Photo 2 of 3');
      await phone.press(texts.need_some_help);
      await phone.sees(texts.camera_tip_2_side);
    },
  },
  TMCameraV2: { person: 'wira', shows: (texts) => texts.wear_aligners },
  TMCapturePhoto: {
    person: 'ploy',
    params: { comingFrom: 'onBoarding' },
    shows: (texts) => texts.smile_for_the_camera,
    andThen: async (phone, texts) => {
      await phone.press(texts.take_a_picture_now);
      await phone.sees(texts.wear_aligners);
    },
  },
  TMAddImage: {
    person: 'wira',
    // Her next aligner is due.
    shows: (texts) => texts.switch_and_add,
    andThen: async (phone, texts) => {
      await phone.press(texts.not_now);
      await phone.press(texts.just_tap_add_photo);
      await phone.sees(texts.select_one);
    },
  },
  SubmitPhotos: { person: 'wira', shows: (texts) => texts.show_off_new_smile },
  PhotoEdit: {
    person: 'wira',
    params: async (ask) => {
      const [{ id, url, treatment_id, date_of_upload }] = await ask('GET', wirasPhotos);
      return {
        title: 'Aligner #1',
        image: { uri: url, treatment_id },
        oldImageId: id,
        date_of_upload,
      };
    },
    shows: /^Aligner #1 \| /,
    andThen: async (phone, texts) => {
      await phone.press(texts.photo_download);
      if (phone.system === 'android') {
        await phone.sees(texts.photo_saved);
        await phone.press(texts.ok);
      }
      await phone.press(texts.edit);
      await phone.sees(texts.take_photo_restore_original);
      await phone.press(texts.save);
      await phone.sees(texts.photo_saved);
    },
  },
  ImageZoomViewer: {
    person: 'wira',
    params: async (ask) => ({
      imageArray: await ask('GET', wirasPhotos),
      imageIndex: 2,
    }),
    shows: '3 / 7',
  },
  OffboardingCamera: {
    person: 'wira',
    shows: (texts) => texts.show_off_new_smile,
    andThen: async (phone, texts) => {
      await phone.press(texts.got_it);
      await phone.sees('Photo 1 of 5');
    },
  },
  DentistReview: { person: 'wira', shows: (texts) => texts.take_five_pictures },
  LumSmartCameraGuide: {
    person: 'ploy',
    params: { comingFrom: 'lumSmartOnBoarding' },
    shows: (texts) => texts.LumSmartS2_Onboarding_try_camera,
    andThen: async (phone, texts) => {
      await phone.press(texts.LumSmartS2_Onboarding_3angles);
      await phone.sees(texts.LumSmartS2_Onboarding_3angles_description);
    },
  },
  LumSmartPhotoSummary: { person: 'mei', shows: 'Too dark' },
});
