import type { WarrantyRoutes } from '@/core/navigation/params/warranty';

import { toCome, walk } from '../walk';

export const warranty = walk<WarrantyRoutes>({
  WarrantyRedirection: toCome,
  ActivateWarranty: toCome,
  WarrantyForm: toCome,
  FindSerialNo: toCome,
  QRCodeScanner: toCome,
  SuccessScreen: toCome,
  MyDevices: toCome,
  DeviceDetails: toCome,
  MyWarranty: toCome,
  WarrantyPolicy: toCome,
  GetHelp: toCome,
  Troubleshooting: toCome,
});
