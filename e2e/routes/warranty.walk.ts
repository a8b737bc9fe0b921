import type { WarrantyRoutes } from '@/core/navigation/params/warranty';

import { walk } from './walk';

export const warranty = walk<WarrantyRoutes>({
  WarrantyRedirection: [
    { person: null, leadsTo: 'ActivateWarranty', shows: (texts) => texts.warranty_activate },
    {
      person: 'meiling',
      leadsTo: 'MyWarranty',
      shows: 'DW900001',
      andThen: async (phone, texts) => {
        await phone.press(texts.see_all);
        await phone.press('DW900001');
        await phone.press(texts.select);
        await phone.sees('Cold Storage');
      },
    },
  ],
  ActivateWarranty: {
    person: 'aisyah',
    params: { qrCodeData: { data: 'DS123456' } },
    shows: 'DS123456',
    andThen: async (phone, texts) => {
      await phone.press(texts.warranty_purchase_from);
      await phone.press('Shopee');
      await phone.press(texts.warranty_activate);
      await phone.sees(`${texts.warranty_warranty_activated}!`);
    },
  },
  WarrantyForm: {
    person: null,
    shows: (texts) => texts.warranty_personal_information,
    andThen: async (phone, texts) => {
      await phone.press(texts.warranty_upload_file);
      await phone.sees(texts.warranty_photo_library);
    },
  },
  FindSerialNo: { person: null, shows: (texts) => texts.warranty_i_misplaced_my_warranty_card },
  QRCodeScanner: {
    person: null,
    shows: (texts) => texts.warranty_scan_qr_code,
    andThen: (phone) => phone.seesView('ViewManagerAdapter_ExpoCamera'),
  },
  SuccessScreen: {
    person: null,
    params: { title: 'Sent', image: 'submission_success', buttonText: 'Home' },
    shows: 'Sent',
  },
  MyDevices: { person: 'meiling', shows: (texts) => texts.warranty_my_devices },
  DeviceDetails: { person: 'meiling', shows: (texts) => texts.warranty_what_can_i_claim },
  MyWarranty: { person: 'wira', shows: (texts) => texts.warranty_you_can_activate_the_warranty },
  WarrantyPolicy: { person: 'meiling', shows: (texts) => texts.warranty_first_30_days },
  GetHelp: { person: 'meiling', shows: (texts) => texts.warranty_email_us_warranty },
  Troubleshooting: { person: 'meiling', shows: (texts) => texts.warranty_still_having_trouble },
});
