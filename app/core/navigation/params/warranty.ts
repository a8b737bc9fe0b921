import type { global_images } from '@/core/constants/global_images';

/** How the activation screen was reached. The scanner hands it back with what it has read. */
type ActivationOrigin = { fromScreen?: 'LoadingScreen'; entryPoint?: string };

export type WarrantyRoutes = {
  WarrantyRedirection:
    { source?: string; entryPoint?: string; fromSignInScreen?: boolean } | undefined;
  ActivateWarranty:
    | (ActivationOrigin & {
        qrCodeData?: { data: string };
        /** Given once the activation after a sign-in has failed: true where the serial was refused. */
        isWarrantyActivationFailed?: boolean;
      })
    | undefined;
  WarrantyForm: { isMisplacedWarrantyCard?: boolean } | undefined;
  FindSerialNo: undefined;
  QRCodeScanner: ActivationOrigin | undefined;
  SuccessScreen:
    | {
        title?: string;
        description?: string;
        /** With marked runs; the first kind is drawn in the accent colour. */
        customDescription?: string;
        image?: keyof typeof global_images;
        buttonText?: string;
        /** For analytics, like `productName`. */
        screenName?: string;
        productName?: string;
      }
    | undefined;
  MyDevices: undefined;
  DeviceDetails: { deviceId?: string; isWarrantyActivationSuccess?: boolean } | undefined;
  MyWarranty: { entryPoint?: string } | undefined;
  WarrantyPolicy: undefined;
  GetHelp: undefined;
  Troubleshooting: undefined;
};
