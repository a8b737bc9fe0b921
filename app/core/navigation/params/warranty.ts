export type WarrantyRoutes = {
  WarrantyRedirection:
    { source?: string; entryPoint?: string; fromSignInScreen?: boolean } | undefined;
  ActivateWarranty: undefined;
  WarrantyForm: undefined;
  FindSerialNo: undefined;
  QRCodeScanner: undefined;
  SuccessScreen: undefined;
  MyDevices: undefined;
  DeviceDetails: undefined;
  MyWarranty: undefined;
  WarrantyPolicy: undefined;
  GetHelp: undefined;
  Troubleshooting: undefined;
};
