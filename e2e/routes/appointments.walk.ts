import type { AppointmentsRoutes } from '@/core/navigation/params/appointments';

import { walk } from './walk';

const slot = {
  date: '2099-06-05',
  start: { hr: '09', min: '00', ampm: 'am' },
  end: { hr: '11', min: '00', ampm: 'am' },
} as const;

export const appointments = walk<AppointmentsRoutes>({
  TMAppointments: [
    { person: 'hana', shows: (texts) => texts.get_started_to_view },
    {
      person: 'wira',
      stored: { tm_appointment_guided: 'true' },
      params: { currentAppointmentTab: '2' },
      shows: (texts) => texts.Appointment_CheckIn_i_showed_up,
      andThen: async (phone, texts) => {
        await phone.press(texts.Appointment_CheckIn_i_could_not_make_it);
        await phone.press(texts.Appointment_NoShow_others);
        await phone.press(texts.submit);
        await phone.type(texts.Appointment_NoShow_tell_us_more, 'The train did not run');
      },
    },
  ],
  TMAppointmentDetails: {
    person: 'wira',
    params: { appointmentId: 'visit-wira-2' },
    shows: /Smile Studio Orchard/,
    andThen: (phone) => phone.press(/^Add to your calendar/i),
  },
  TMRescheduleAppointment: {
    person: 'wira',
    params: { type: 'TMA', appointmentId: 'visit-wira-3', selectedSlots: [slot] },
    shows: (texts) => texts.Appointments_booking_slot_selection,
    andThen: async (phone, texts) => {
      await phone.press(/^Slot 1, /);
      await phone.press(texts.Appointments_AddTimePopUp_add_new_time);
      await phone.sees(texts.minutes);
    },
  },
  AppointmentAttendance: { person: 'ploy', shows: 'Dr. Anan Chaiyasit' },
  AppointmentBooking: {
    person: 'wira',
    params: { appointmentId: 'visit-wira-3', slots: [slot] },
    shows: /05\/06\/2099/,
  },
  TMRating: { person: 'wira', shows: (texts) => texts.how_have_journey },
  ThankYouScreen: {
    person: 'wira',
    params: { comingFrom: 'AppointmentAttendanceSurvey' },
    shows: 'Thanks for sharing, Wira!',
  },
});
