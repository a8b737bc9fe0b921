import type { ShopWebViewRequest, WebViewRequest } from '@/core/records/WebViewRequest';
import { SET_BLOG_WEBVIEW, SET_SHOP_WEBVIEW, SET_SKYTRAIL_WEBVIEW } from '@/core/store/ActionTypes';
import type { AsyncAction } from '@/core/store/storeActions';

/** What one page asked for does not hold for the next. */
const afresh = {
  toWebsite: undefined,
  injectedJavaScript: undefined,
  androidHardwareAccelerationDisabled: undefined,
  androidLayerType: undefined,
} satisfies Partial<WebViewRequest>;

const requestOf = <Request extends Partial<WebViewRequest>>(request: Request): Request =>
  request.url ? { ...afresh, ...request } : request;

/** The web-view overlay follows these three: what is left out of a record stays as it was, unless a page opens. */
export const setShopWebView =
  (payload: Partial<ShopWebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_SHOP_WEBVIEW, payload: requestOf(payload) });
  };

export const setBlogWebView =
  (payload: Partial<WebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_BLOG_WEBVIEW, payload: requestOf(payload) });
  };

export const setSkyTrailWebView =
  (payload: Partial<WebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_SKYTRAIL_WEBVIEW, payload });
  };
