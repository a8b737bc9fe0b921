import { events } from '@/core/analytics/events';
import type { ImageDetails } from '@/core/records/PhotoRecords';
import type { WarrantyProduct } from '@/core/records/Warranty';
import type { FormField } from '@/core/requests/createForm';
import { getColorCode, getColorLabel } from '@/core/shop/shopMappers';
import { inputValidator } from '@/core/validation/inputValidator';

import { WARRANTY_FORM_FIELDS, WARRANTY_FORM_SUBMISSION_URLS } from '../warrantyConstants';

const { NAME, ORDER_ID } = WARRANTY_FORM_FIELDS;

export const claimModes = {
  invalidSerial: {
    title: 'warranty_invalid_serial_number',
    type: WARRANTY_FORM_SUBMISSION_URLS.InvalidSerialNo,
    event: events.warranty_invalid_serial_number_submitted.id,
    thanks: 'warranty_submit_screen_description_invalid_serial_no',
    screenName: events.warranty_serial_number_claim_submitted_success.name,
  },
  misplacedCard: {
    title: 'warranty_misplaced_warranty_card',
    type: WARRANTY_FORM_SUBMISSION_URLS.MisplacedWarrantyCard,
    event: events.warranty_card_misplaced_claim_submitted.id,
    thanks: 'warranty_submit_screen_description_misplaced_card',
    screenName: events.warranty_card_misplaced_claim_submitted_success.name,
  },
} as const;

export type Variant = NonNullable<WarrantyProduct['variants']>[number];
export type TextField = 'NAME' | 'EMAIL' | 'ORDER_ID';

export type Claim = Record<TextField, string> & {
  DEVICE?: string;
  DEVICE_VARIANT?: Variant;
  PROOF_OF_PURCHASE: readonly ImageDetails[];
};

export type Flags = { NAME?: boolean; EMAIL?: boolean };

/** A name is judged while it is typed. An address is unfinished until then: typing only clears it. */
export const flagsAfterTyping = (flags: Flags, field: TextField, text: string): Flags => {
  if (field === ORDER_ID) return flags;
  if (inputValidator(field, text)) return { ...flags, [field]: false };
  return field === NAME ? { ...flags, NAME: true } : flags;
};

/** The only device is the chosen one, however late the list came. */
export const deviceOf = (products: readonly WarrantyProduct[], chosenId?: string) =>
  products.length === 1 ? products[0] : products.find(({ id }) => id === chosenId);

export const variantIn = (device: WarrantyProduct | undefined, colorCode: string) =>
  device?.variants?.find(({ color }) => getColorCode(color) === colorCode);

/** False where the app cannot draw every colour: the variants are then listed by their names. */
export const hasColors = ({ variants = [] }: WarrantyProduct) =>
  variants.every(({ color }) => getColorCode(color));

export const variantName = ({ color, product }: Variant) =>
  getColorLabel(color ?? '') || (product?.sku ?? '');

/** The only variant needs no choice either, unless it can be recognised by its colour. */
export const variantOf = (device: WarrantyProduct | undefined, chosen?: Variant) =>
  device?.variants?.length === 1 && !hasColors(device) ? device.variants[0] : chosen;

export const canSubmit = (claim: Claim, flags: Flags) =>
  Boolean(
    claim.NAME && claim.EMAIL && claim.DEVICE_VARIANT && claim.PROOF_OF_PURCHASE.length > 0,
  ) &&
  !flags.NAME &&
  !flags.EMAIL;

export const getFormData = (claim: Claim, productName: string): FormField[] => {
  const { color = '', product } = claim.DEVICE_VARIANT ?? {};
  const fields: FormField[] = [
    ...claim.PROOF_OF_PURCHASE.map((photo): FormField => ['files', photo]),
    ['fullName', claim.NAME],
    ['email', claim.EMAIL.normalize('NFKC').trim()],
    ['productID', String(product?.id ?? '')],
    ['productName', productName],
    ['sku', product?.sku ?? ''],
    ['color', color],
  ];
  return claim.ORDER_ID ? [...fields, ['orderId', claim.ORDER_ID]] : fields;
};
