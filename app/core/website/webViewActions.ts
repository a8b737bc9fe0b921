import type { ShopWebViewRequest, WebViewRequest } from '@/core/records/WebViewRequest';
import { SET_BLOG_WEBVIEW, SET_SHOP_WEBVIEW, SET_SKYTRAIL_WEBVIEW } from '@/core/store/ActionTypes';
import type { AsyncAction } from '@/core/store/storeActions';

/** The web-view overlay follows these three: what is left out of a record stays as it was. */
export const setShopWebView =
  (payload: Partial<ShopWebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_SHOP_WEBVIEW, payload });
  };

export const setBlogWebView =
  (payload: Partial<WebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_BLOG_WEBVIEW, payload });
  };

export const setSkyTrailWebView =
  (payload: Partial<WebViewRequest>): AsyncAction =>
  async (dispatch) => {
    dispatch({ type: SET_SKYTRAIL_WEBVIEW, payload });
  };
