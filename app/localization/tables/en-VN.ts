import type { TextTable } from './en/table';

export const table: Partial<TextTable> = {
  Referafriend_addressDetails_placeholder_2: 'Phone Number (i.e. 0912345678)',
  Referafriend_addressDetails_placeholder_7: 'Delivery Postal Code (i.e 700000)',
  disclaimer:
    'You’re talking to the Dorvik customer care team. In a medical emergency, please contact your dentist[ {0}] at the clinic, or call 115 in Vietnam or your local emergency number elsewhere.',
};
