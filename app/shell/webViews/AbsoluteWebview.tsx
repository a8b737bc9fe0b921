import { useEffect, useRef } from 'react';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { WebPageRoom } from '@/components/layout/WebPageRoom';
import { allowAttachments } from '@/core/logging/allowAttachments';
import { actualDownload } from '@/core/storage/downloadPDF';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { RouteNames } from '@/core/navigation/RouteNames';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { externalUrlGenerator, isPaymentPage, WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { SKY_TRAIL_INJECTED_JAVASCRIPT } from '@/core/website/pageScripts';
import { setBlogWebView, setShopWebView, setSkyTrailWebView } from '@/core/website/webViewActions';
import { Modal } from '@/platform/modals/Modal';
import { StatusBar } from '@/platform/screen/StatusBar';
import type { WebPageRef } from '@/platform/webPages/WebPage';

import { isWebsite } from './knownPages';
import { pageFileOf } from './pageFiles';
import { letPagesTurn } from './pageRotation';
import { followReviews, leaveReviews, reviewFlowStart } from './reviewFlow';
import { WebViewComponent } from './WebViewComponent';

type Page = 'shop' | 'blog' | 'skyTrail';
type Navigation = { url: string; loading: boolean };

const closed = { visible: false, url: false } as const;
const firstScreens = [WEBVIEW_TYPES.PrivacyPolicy, WEBVIEW_TYPES.TermsCondition];

const openShop = () => {
  navigateAndReset(RouteNames.NEWHOME);
  navigateTo(RouteNames.NEWHOME, { screen: 'Shop' });
};

/**
 * Shows web pages over the whole app. The store says which; a page that is hidden but not closed
 * stays loaded, so that people find it as they left it.
 */
export const AbsoluteWebview = () => {
  const dispatch = useAppDispatch();
  const shop = useAppSelector(({ auth }) => auth.shop_webview);
  const blog = useAppSelector(({ auth }) => auth.blog_webview);
  const skyTrail = useAppSelector(({ auth }) => auth.skyTrail_webview);
  const skyTrailPage = useRef<WebPageRef>(null);
  const reviews = useRef(reviewFlowStart);
  const currentAddress = useRef('');

  const shownPage = [skyTrail, blog, shop].find((page) => page?.visible);
  const isVisible = shownPage !== undefined;

  const closePage = (page: Page) => {
    if (page === 'shop') void dispatch(setShopWebView({ ...closed, isReviewCollection: false }));
    if (page === 'blog') void dispatch(setBlogWebView(closed));
    if (page === 'skyTrail') void dispatch(setSkyTrailWebView(closed));
  };

  const backButtonHandler = () => {
    allowAttachments(true);
    if (shop?.isReviewCollection) {
      navigateAndReset(RouteNames.NEWHOME);
      leaveReviews(reviews.current, currentAddress.current, shop.shopReviewNotificationInfo);
      reviews.current = reviewFlowStart;
    }
    if (shop?.visible)
      void dispatch(
        setShopWebView({
          ...closed,
          isReviewCollection: false,
          key: 0,
          isInitialScreen: true,
        }),
      );
    if (blog?.visible) closePage('blog');
    if (skyTrail?.visible) closePage('skyTrail');
  };

  useEffect(() => {
    letPagesTurn(isVisible);
  }, [isVisible]);

  /** The website's own shop gives way to the app's. */
  const leaveForShop = async (page: Page) => {
    const shopPage = await externalUrlGenerator(WEBVIEW_TYPES.ShopAll);
    if (!currentAddress.current.includes(shopPage)) return;
    closePage(page);
    openShop();
  };

  const follow = (page: Page, { url, loading }: Navigation) => {
    if (skyTrail?.visible) skyTrailPage.current?.runScript(SKY_TRAIL_INJECTED_JAVASCRIPT);
    currentAddress.current = url;
    allowAttachments(!isPaymentPage(url));

    if (loading || !shop?.isReviewCollection || url === reviews.current.lastAddress) {
      void leaveForShop(page);
      return;
    }
    if (firstScreens.some((kind) => url.includes(kind)))
      void dispatch(setShopWebView({ isInitialScreen: false }));
    const step = followReviews(reviews.current, url, shop.shopReviewNotificationInfo);
    reviews.current = step.flow;
    if (!step.isDone) return;
    closePage('shop');
    openShop();
  };

  const skyTrailEventHandler = (message: string, fromUrl: string) => {
    if (!isWebsite(fromUrl)) return;
    const hide = () => void dispatch(setSkyTrailWebView({ visible: false }));
    switch (message) {
      case 'referral_click':
        hide();
        navigateToProfileStack('ReferAFriend');
        return;
      case 'retainer-journey':
        hide();
        navigateToProfileStack('RetainerJourney');
        return;
      case 'photo_module':
        hide();
        navigateTo('Camera');
        return;
      default: {
        const file = pageFileOf(message, Date.now());
        if (!file) return;
        const { source, fileName, extension } = file;
        actualDownload({
          pdfInfo: { pdfName: fileName, pdfSource: source },
          appendExt: extension,
        });
      }
    }
  };

  return (
    <Modal
      visible={isVisible}
      keepsContent
      label={siteOf(shownPage?.url)}
      onRequestClose={backButtonHandler}
    >
      <View style={styles.pages}>
        {isVisible && <StatusBar barStyle="light-content" />}
        <Area isVisible={Boolean(shop?.visible)}>
          {shop?.url ? (
            <WebViewComponent
              key={shop.key}
              authenticated
              url={shop.url}
              toWebsite={shop.toWebsite ?? ''}
              injectedJavaScript={shop.injectedJavaScript ?? ''}
              androidHardwareAccelerationDisabled={shop.androidHardwareAccelerationDisabled}
              backButtonHandler={backButtonHandler}
              handleNavigationFromWebView={(navigation) => follow('shop', navigation)}
            />
          ) : null}
        </Area>
        <Area isVisible={Boolean(blog?.visible && !shop?.visible)}>
          {blog?.url ? (
            <WebViewComponent
              url={blog.url}
              toWebsite={blog.toWebsite ?? ''}
              androidHardwareAccelerationDisabled={blog.androidHardwareAccelerationDisabled}
              androidLayerType={blog.androidLayerType}
              allowsInlineMediaPlayback
              mediaPlaybackRequiresUserAction={false}
              backButtonHandler={backButtonHandler}
              handleNavigationFromWebView={(navigation) => follow('blog', navigation)}
            />
          ) : null}
        </Area>
        <Area isVisible={Boolean(skyTrail?.visible && !shop?.visible && !blog?.visible)}>
          {skyTrail?.url ? (
            <WebViewComponent
              webViewRef={skyTrailPage}
              url={skyTrail.url}
              toWebsite={skyTrail.toWebsite ?? ''}
              injectedJavaScript={skyTrail.injectedJavaScript ?? ''}
              allowsInlineMediaPlayback
              androidHardwareAccelerationDisabled={false}
              onMessage={skyTrailEventHandler}
              backButtonHandler={backButtonHandler}
              handleNavigationFromWebView={(navigation) => follow('skyTrail', navigation)}
            />
          ) : null}
        </Area>
      </View>
    </Modal>
  );
};

const siteOf = (url?: string | false | null) => (url ? url.split('/')[2] : undefined);

/** Keeps its native views, and so its page, while nobody can see or reach it. */
const Area = ({ isVisible, children }: { isVisible: boolean; children: ReactNode }) => (
  <View
    collapsable={false}
    aria-hidden={!isVisible}
    pointerEvents={isVisible ? 'auto' : 'none'}
    style={[StyleSheet.absoluteFill, !isVisible && styles.hidden]}
  >
    <WebPageRoom>{children}</WebPageRoom>
  </View>
);

const styles = StyleSheet.create({
  pages: { flex: 1 },
  // iOS destroys what is not displayed; in a browser, keys would still reach what is transparent.
  hidden: Platform.OS === 'web' ? { display: 'none' } : { opacity: 0 },
});
