import type { TextTable } from './en/table';

export const table: Partial<TextTable> = {
  Referafriend_addressDetails_placeholder_2: 'Phone Number (i.e. 09012345678)',
  Referafriend_addressDetails_placeholder_7: 'Delivery Postal Code (i.e 1000001)',
  disclaimer:
    'You’re talking to the Dorvik customer care team. In a medical emergency, please contact your dentist[ {0}] at the clinic, or call 119 in Japan or your local emergency number elsewhere.',
};
