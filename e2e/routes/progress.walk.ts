import type { ProgressRoutes } from '@/core/navigation/params/progress';

import { backendPort } from '../../settings/settings';
import { walk } from './walk';

export const progress = walk<ProgressRoutes>({
  TMMyProgress: [
    {
      person: 'meiling',
      shows: (texts) => texts.slide_to_browse_tabs,
      andThen: async (phone, texts) => {
        await phone.press(texts.skip_capital);
        await phone.press(texts.photo_next);
        await phone.press(texts.summary);
        await phone.sees(texts.total_days);
        await phone.press(texts.teeth_simulation);
        await phone.sees(texts.show_3d_viewer);
        await phone.press(texts.Refinement);
        await phone.press(`${texts.Refinement} 1`);
      },
    },
    {
      person: 'winnie',
      shows: /^How likely are you/,
      andThen: async (phone, texts) => {
        await phone.press(texts.close);
        await phone.sees(`${texts.before} / ${texts.after}`);
        await phone.press(texts.share_your_picture);
      },
    },
  ],
  ProgressDetails: {
    person: 'wira',
    params: { stage: 'Yourjourney_photo_submission' },
    shows: (texts) => texts.Yourjourney_photosubmission_upload_photos_now,
  },
  YourJourney: {
    person: 'wira',
    params: { context: 'TMRefinement', currentStep: 6, pastRefinements: 1 },
    shows: (texts) => texts.Yourjourney_refinement_production,
    andThen: async (phone, texts) => {
      await phone.press(texts.Yourjourney_doctors_review);
      await phone.sees(texts.Yourjourney_futuredesc_4);
    },
  },
  PDFViewer: {
    person: 'wira',
    params: { source: { uri: `http://localhost:${backendPort()}/website/files/plan.pdf` } },
    shows: 'Back Icon',
  },
  StatusScreen: {
    person: 'dewi',
    params: { type: 'ALIGNERS_ORDERED', deliveryDate: '2024-03-01' },
    shows: (texts) => texts.estimated_delivery_date,
  },
});
