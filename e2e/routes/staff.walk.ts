import type { StaffRoutes } from '@/core/navigation/params/staff';

import { walk } from './walk';

export const staff = walk<StaffRoutes>({
  Patients: {
    person: 'drlim',
    shows: 'Aligner 8/20',
    andThen: async (phone, texts) => {
      await phone.press('Wira Tan');
      await phone.sees(/^Photo from \d\d /);
      await phone.press(texts.flagged_patients);
      await phone.press(texts.treatment_plan);
      await phone.sees('8/20');
      await phone.press('Top View');
    },
  },
  Filter: {
    person: 'drlim',
    shows: (texts) => texts.apply_filters,
    andThen: async (phone, texts) => {
      await phone.press(texts.from);
      await phone.sees(texts.done);
    },
  },
  PatientPhotos: { person: 'drlim', shows: (texts) => texts.treatment_plan },
  TreatmentDetails: { person: 'drlim', shows: (texts) => texts.the_video_below },
  PictureViewer: {
    person: 'drlim',
    params: async (ask) => {
      const { list } = await ask('GET', '/control-panel/v1/chat/media/list/treatment-wira');
      const photoOf = ({ media }: { media: string }) => ({ id: '', date: '05 Mar', image: media });
      return { images: list.map(photoOf), selectedImageIndex: 2 };
    },
    shows: '3 / 7',
  },
});
