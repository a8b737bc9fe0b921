import type { WarrantyRoutes } from '@/core/navigation/params/warranty';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { ScreenToCome } from '../ScreenToCome';

export const warrantyScreens: ScreenTable<WarrantyRoutes> = {
  WarrantyRedirection: ScreenToCome,
  ActivateWarranty: ScreenToCome,
  WarrantyForm: ScreenToCome,
  FindSerialNo: ScreenToCome,
  QRCodeScanner: ScreenToCome,
  SuccessScreen: ScreenToCome,
  MyDevices: ScreenToCome,
  DeviceDetails: ScreenToCome,
  MyWarranty: ScreenToCome,
  WarrantyPolicy: ScreenToCome,
  GetHelp: ScreenToCome,
  Troubleshooting: ScreenToCome,
};
