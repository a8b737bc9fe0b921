import type { TextTable } from './en/table';

export const table: Partial<TextTable> = {
  Appointment_Details_content_scan:
    'Captures detailed 3D images of teeth to enhance the accuracy of your smile plan',
  Referafriend_addressDetails_placeholder_2: 'Phone Number (i.e. 0123456789)',
  Referafriend_addressDetails_placeholder_7: 'Delivery Postal Code (i.e 50450)',
  disclaimer:
    'You’re talking to the Dorvik customer care team. In a medical emergency, please contact your dentist[ {0}] at the clinic, or call 999 in Malaysia or your local emergency number elsewhere.',
};
