import type { TextTable } from './en/table';

export const table: Partial<TextTable> = {
  Appointment_Details_content_scan:
    'Captures detailed 3D images of teeth to enhance the accuracy of your smile plan',
  Appointment_NoShow_tell_us_more: 'Tell us more!',
  disclaimer:
    'You’re talking to the Dorvik customer care team. In a medical emergency, please contact your dentist[ {0}] at the clinic, or call 999 in Hong Kong or your local emergency number elsewhere.',
};
