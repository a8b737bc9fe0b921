import { store } from '@/core/store/store';
import { setShopWebView } from '@/core/website/webViewActions';

/** Shows a plan's 3D viewer over the app. It cannot draw without the phone's graphics processor. */
export const open3dViewer = (url: string) =>
  void store.dispatch(
    setShopWebView({
      url,
      visible: true,
      toWebsite: 'lumpluse_3d_viewer',
      androidHardwareAccelerationDisabled: false,
    }),
  );
