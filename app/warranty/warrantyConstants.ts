import { buildSetting } from '@/core/config/buildSettings';

export const WARRANTY_FORM_FIELDS = {
  NAME: 'NAME',
  EMAIL: 'EMAIL',
  DEVICE: 'DEVICE',
  DEVICE_VARIANT: 'DEVICE_VARIANT',
  PROOF_OF_PURCHASE: 'PROOF_OF_PURCHASE',
  ORDER_ID: 'ORDER_ID',
} as const;

// How the activation, and a guest's check before it, say that a serial number is not valid.
export const WARRANTY_ACTIVATION_ERROR_CODE = 'NO_PENDING_WARRANTY_ACTIVATION';
export const VALIDATE_SERIAL_NO_ERROR_CODE = 'INVALID_SERIAL_NUMBER';

export const WARRANTY_FORM_SUBMISSION_URLS = {
  InvalidSerialNo: 'invalid_serial_number',
  MisplacedWarrantyCard: 'misplaced_warranty_card',
} as const;
export type ClaimType =
  (typeof WARRANTY_FORM_SUBMISSION_URLS)[keyof typeof WARRANTY_FORM_SUBMISSION_URLS];

export const WARRANTY_TROUBLESHOOT_VIDEO_URL = buildSetting('WARRANTY_TROUBLESHOOT_VIDEO_URL');

/** `option` is shown as it is in every language, and is what the server keeps as the source. */
export type PurchaseOption = { id: number; option: string };

const soldAt = (...retailers: string[]): readonly PurchaseOption[] =>
  ['Dorvik Website', 'Dorvik App', ...retailers, 'Others'].map((option, index) => ({
    id: index + 1,
    option,
  }));

const inSingapore = soldAt('Shopee', 'Lazada', 'Qoo10', 'Zalora', 'Cold Storage', 'Guardian');

export const PURCHASE_FROM_LIST: Readonly<Record<string, readonly PurchaseOption[]>> = {
  SG: inSingapore,
  MY: soldAt('Shopee', 'Lazada'),
  HK: soldAt('HKTV Mall', 'EESE', 'Fortress'),
  VN: soldAt('Shopee', 'Tiki'),
  TW: soldAt('Shopee', 'Lazada', 'MoMo', 'PCHome', 'PinkOi'),
  TH: soldAt('Shopee', 'Lazada', 'JD Central'),
};

export const purchaseOptionsIn = (countryCode: string) =>
  PURCHASE_FROM_LIST[countryCode] ?? inSingapore;
