import type { TextTable } from './en/table';

export const table: Partial<TextTable> = {
  Checkout_tw_cod_description:
    'If you opt for “cash on delivery”, the total amount you pay will be rounded up to the nearest whole number. E.g. NT$54.50 would become NT$55.',
  Referafriend_addressDetails_placeholder_2: 'Phone Number (i.e. 0912345678)',
  Referafriend_addressDetails_placeholder_7: 'Delivery Postal Code (i.e 100)',
  disclaimer:
    'You’re talking to the Dorvik customer care team. In a medical emergency, please contact your dentist[ {0}] at the clinic, or call 119 in Taiwan or your local emergency number elsewhere.',
};
