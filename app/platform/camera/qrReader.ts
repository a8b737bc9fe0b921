/** Whether the camera can read QR codes now; on a phone it always can. */
export const useQrReader = (_isWanted: boolean, _onFailure: () => void): boolean => true;
