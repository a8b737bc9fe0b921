import type { ReactNode, Ref } from 'react';
import { useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { translations } from '@/localization/translations';

import { addressesIn } from './intentLinks';

export type WebPageRef = { goBack(): void; reload(): void; runScript(script: string): void };

export type WebPageProps = {
  url: string;
  /** Shown in place of the page at `url`, as if it came from there. */
  html?: string;
  /** Runs in the page after each load. */
  injectedScript?: string;
  /** A text that the page sent, with the address of the page. */
  onMessage?: (text: string, fromUrl: string) => void;
  onNavigate?: (navigation: { url: string; canGoBack: boolean; loading: boolean }) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  onError?: (description: string) => void;
  /** Stands in place of a page that did not load. A browser has words of its own for that. */
  renderFailure?: (tryAgain: () => void) => ReactNode;
  /** Whether the page sees the cookies of the app's requests (iOS; elsewhere it always does). */
  sharedCookies?: boolean;
  scrollEnabled?: boolean;
  allowsInlineMediaPlayback?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  androidHardwareAccelerationDisabled?: boolean;
  androidLayerType?: 'none' | 'software' | 'hardware';
  /** For pages that open windows by themselves and read files of the phone. */
  trusted?: boolean;
  /**
   * For pages that take photos by themselves: any other gets no camera, whatever the app has. Where links lead to
   * another site, Android gives it none, and an iPhone asks people by the site's name.
   */
  usesCamera?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<WebPageRef>;
};

/** "normal", which only iOS takes as a word: Android's view crashes on anything but a number. */
const DECELERATION = 0.998;

const opensInside = (url: string) => /^(https?:\/\/|about:(blank|srcdoc))/i.test(url);

/**
 * Any other address is handed to the phone to open, such as that of a bank's app; on iOS even that of a frame
 * within the page. The package would do it too, but logs an address that it can't open, and that can hold a token.
 */
const openOutside = async (url: string) => {
  for (const address of addressesIn(url)) {
    const isOpen = await Linking.openURL(address).then(
      () => true,
      () => false,
    );
    if (isOpen) return;
  }
};

/** A web page inside the app. */
export const WebPage = ({
  url,
  html,
  injectedScript,
  onMessage,
  onNavigate,
  onLoadStart,
  onLoadEnd,
  onError,
  renderFailure,
  sharedCookies = false,
  trusted = false,
  usesCamera = false,
  androidHardwareAccelerationDisabled = false,
  androidLayerType = 'none',
  ref,
  ...view
}: WebPageProps) => {
  const page = useRef<WebView<object>>(null);
  const [timesLost, setTimesLost] = useState(0);
  const [crashedUrl, setCrashedUrl] = useState<string>();
  const makeAnew = () => setTimesLost((times) => times + 1);
  useImperativeHandle(ref, () => ({
    goBack: () => page.current?.goBack(),
    reload: () => page.current?.reload(),
    runScript: (script) => page.current?.injectJavaScript(`${script}\n;true;`),
  }));
  if (crashedUrl === url)
    return <View style={styles.crashed}>{renderFailure?.(() => setCrashedUrl(undefined))}</View>;
  return (
    <WebView<object>
      key={timesLost}
      {...view}
      ref={page}
      source={html === undefined ? { uri: url } : { html, baseUrl: url }}
      // Without a last value the phone's web view complains about the script's result.
      injectedJavaScript={injectedScript && `${injectedScript}\n;true;`}
      // The page can only send messages when somebody listens. An iPhone runs no script otherwise either.
      onMessage={
        onMessage || injectedScript
          ? ({ nativeEvent }) => onMessage?.(nativeEvent.data, nativeEvent.url)
          : undefined
      }
      onNavigationStateChange={
        onNavigate &&
        ((state) =>
          onNavigate({
            url: state.url,
            canGoBack: state.canGoBack,
            loading: state.loading,
          }))
      }
      onLoadStart={({ nativeEvent }) => {
        // Android also calls it a start when a script changes the address; no end follows that.
        if (Platform.OS !== 'android' || nativeEvent.loading) onLoadStart?.();
      }}
      onLoadEnd={onLoadEnd}
      // A phone that is short of memory ends a page's process, and the page stays blank.
      onContentProcessDidTerminate={() => {
        // What is drawn from a text would give way to the site at its address.
        if (html === undefined) page.current?.reload();
        else makeAnew();
      }}
      onRenderProcessGone={({ nativeEvent }) => {
        // Android's view is of no more use then. A page that crashed would only crash again.
        if (!nativeEvent.didCrash) return makeAnew();
        setCrashedUrl(url);
        onError?.('The page has crashed.');
        onLoadEnd?.();
      }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
        if (opensInside(address)) return true;
        void openOutside(address);
        // An iPhone may have told of a start that led here, and tells of no end then.
        if (isTopFrame) onLoadEnd?.();
        return false;
      }}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      renderError={() => (
        <View style={[StyleSheet.absoluteFill, styles.failure]}>
          {renderFailure?.(() => page.current?.reload())}
        </View>
      )}
      sharedCookiesEnabled={sharedCookies}
      thirdPartyCookiesEnabled
      cacheEnabled={false}
      setSupportMultipleWindows={false}
      allowsFullscreenVideo
      downloadingMessage={translations.loading}
      lackPermissionToDownloadMessage={translations.file_download_permission}
      javaScriptCanOpenWindowsAutomatically={trusted}
      allowFileAccess={trusted}
      mediaCapturePermissionGrantType={usesCamera ? 'prompt' : 'deny'}
      decelerationRate={DECELERATION}
      androidLayerType={androidHardwareAccelerationDisabled ? 'software' : androidLayerType}
    />
  );
};

const styles = StyleSheet.create({
  failure: { backgroundColor: 'white' },
  crashed: { flex: 1, backgroundColor: 'white' },
});
