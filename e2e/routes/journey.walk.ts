import type { JourneyRoutes } from '@/core/navigation/params/journey';

import { walk } from './walk';

export const journey = walk<JourneyRoutes>({
  AlignerAcquisition: [
    {
      person: 'jiahao',
      leadsTo: 'AlignerStatusScreen',
      shows: (texts) => texts.view_submitted_photos,
    },
    { person: 'aisyah', shows: (texts) => texts.back_to_app },
  ],
  AlignerStatusScreen: {
    person: 'ethan',
    params: { type: 'schedule_call', subType: 'others' },
    shows: (texts) => texts.we_have_questions,
    andThen: async (phone, texts) => {
      await phone.press(texts.schedule_call);
      await phone.press(texts.open);
      await phone.sees(texts.back_to_app);
    },
  },
  AppointmentWelcomeScreen: {
    person: 'linh',
    params: { title: 'whats_next' },
    shows: (texts) => texts.next_treatment_plan,
  },
  AppointmentDetailsScreen: {
    person: 'linh',
    shows: 'Nha Khoa Sài Gòn',
    andThen: async (phone, texts) => {
      await phone.press(`${texts.location}: Nha Khoa Sài Gòn`);
      await phone.sees(texts.open_in_google_maps);
    },
  },
  SlotSummaryHome: {
    person: 'linh',
    params: { type: 'ZUZAppointmentBooking', slots: [{ startTime: '2099-06-05T12:00:00Z' }] },
    shows: /0[56]\/06\/2099/,
  },
  BehindTheScenes: { person: 'linh', shows: (texts) => texts.plan_being_reviewed },
  ClinicCheckIn: [
    { person: 'linh', shows: (texts) => texts.swipe_to_check_in },
    {
      person: 'nadia',
      setUp: (ask) =>
        ask('POST', '/dev/lead', {
          person: 'nadia',
          lead: { opportunity: { appointment: { appt_date: '2020-06-05T04:00:00Z' } } },
        }),
      shows: (texts) => texts.ZUZ_ShowUpOrNoShow_i_showed_up,
      andThen: async (phone, texts) => {
        await phone.press(texts.ZUZ_ShowUpOrNoShow_i_could_not_make_it);
        await phone.press(texts.ZUZ_NoShowSelectReason_skip);
        await phone.sees(texts.ZUZ_InviteReschedule_description);
      },
    },
  ],
  RescheduleAppointment: {
    person: 'linh',
    shows: (texts) => texts.ZUZ_SelectReschedule_description,
  },
  ThankYouScreenHome: { person: 'linh', shows: (texts) => texts.continue },
});
