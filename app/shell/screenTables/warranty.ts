import type { WarrantyRoutes } from '@/core/navigation/params/warranty';
import type { ScreenTable } from '@/core/navigation/ScreenProps';

import { lazyScreen } from '../lazyScreen';

export const warrantyScreens: ScreenTable<WarrantyRoutes> = {
  WarrantyRedirection: lazyScreen(() => import('@/warranty/activation/WarrantyRedirection'), 'WarrantyRedirection'),
  ActivateWarranty: lazyScreen(() => import('@/warranty/activation/ActivateWarranty'), 'ActivateWarranty'),
  WarrantyForm: lazyScreen(() => import('@/warranty/claim/WarrantyForm'), 'WarrantyForm'),
  FindSerialNo: lazyScreen(() => import('@/warranty/activation/FindSerialNo'), 'FindSerialNo'),
  QRCodeScanner: lazyScreen(() => import('@/warranty/activation/QRCodeScanner'), 'QRCodeScanner'),
  SuccessScreen: lazyScreen(() => import('@/warranty/claim/SuccessScreen'), 'SuccessScreen'),
  MyDevices: lazyScreen(() => import('@/warranty/devices/MyDevices'), 'MyDevices'),
  DeviceDetails: lazyScreen(() => import('@/warranty/devices/DeviceDetails'), 'DeviceDetails'),
  MyWarranty: lazyScreen(() => import('@/warranty/devices/MyWarranty'), 'MyWarranty'),
  WarrantyPolicy: lazyScreen(() => import('@/warranty/help/WarrantyPolicy'), 'WarrantyPolicy'),
  GetHelp: lazyScreen(() => import('@/warranty/help/GetHelp'), 'GetHelp'),
  Troubleshooting: lazyScreen(() => import('@/warranty/help/Troubleshooting'), 'Troubleshooting'),
};
