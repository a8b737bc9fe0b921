import { useEffect, useState } from 'react';
import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CustomHeader } from '@/components/layout/CustomHeader';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { FailedState } from '@/components/loading/FailedState';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { translations } from '@/localization/translations';
import { onAppStateChange } from '@/platform/device/appState';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { WebPage } from '@/platform/webPages/WebPage';
import type { WebPageProps, WebPageRef } from '@/platform/webPages/WebPage';

import { Loader } from './Loader';
import { useSignedInUrl } from './sessionCookie';

/** The kinds of page on which people take photos of their teeth. */
const takesPhotos: readonly string[] = [WEBVIEW_TYPES.OBT, WEBVIEW_TYPES.SkyTrail];

type Props = Pick<
  WebPageProps,
  | 'onMessage'
  | 'allowsInlineMediaPlayback'
  | 'mediaPlaybackRequiresUserAction'
  | 'androidHardwareAccelerationDisabled'
  | 'androidLayerType'
> & {
  url?: string;
  /** The kind of page, which the loader names. */
  toWebsite?: string;
  /** Signs the page in to the back-end. */
  authenticated?: boolean;
  backButtonHandler?: () => void;
  handleNavigationFromWebView?: WebPageProps['onNavigate'];
  injectedJavaScript?: string;
  webViewRef?: Ref<WebPageRef>;
  /** A chat: it has a way to close it in place of the header, and scrolls by itself. */
  isChatWebView?: boolean;
};

/** A page of the website inside the app, with the way back above it. */
export const WebViewComponent = ({
  url = '',
  toWebsite = '',
  authenticated = false,
  backButtonHandler = () => {},
  handleNavigationFromWebView,
  injectedJavaScript = '',
  onMessage,
  webViewRef,
  allowsInlineMediaPlayback = false,
  mediaPlaybackRequiresUserAction = false,
  androidHardwareAccelerationDisabled = false,
  androidLayerType = 'none',
  isChatWebView = false,
}: Props) => {
  /**
   * The address whose load has ended; null once a link on it loads. Inside the treatment pages only the first one is
   * waited for.
   */
  const [loadedUrl, setLoadedUrl] = useState<string | null>();
  const isLoading = loadedUrl !== url;
  const showsFirstLoadOnly = toWebsite === WEBVIEW_TYPES.SkyTrail;
  const pageUrl = useSignedInUrl(url, authenticated);

  // An iPhone says that a link loads, and then opens the app that it belongs to: the page stays as it was.
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (state === 'background') setLoadedUrl((loaded) => (loaded === null ? pageUrl : loaded));
      }),
    [pageUrl],
  );

  return (
    <View style={styles.view}>
      {isChatWebView ? (
        <View style={styles.chatStrip}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translations.close}
            hitSlop={12}
            onPress={backButtonHandler}
          >
            <CloseIcon />
          </Pressable>
        </View>
      ) : (
        <GradientSurface
          colors={[Colors.DARK_SKY_BLUE, Colors.LIGHT_SKY_BLUE]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
        >
          <CustomHeader
            title={translations.back_to_app}
            textStyle={styles.title}
            handleButtonClick={backButtonHandler}
          />
        </GradientSurface>
      )}
      <View style={[styles.view, isChatWebView && styles.chat]}>
        {pageUrl ? (
          <WebPage
            ref={webViewRef}
            url={pageUrl}
            injectedScript={injectedJavaScript}
            onMessage={onMessage}
            onNavigate={handleNavigationFromWebView}
            onLoadStart={() => {
              if (!showsFirstLoadOnly) setLoadedUrl((loaded) => loaded && null);
            }}
            onLoadEnd={() => setLoadedUrl(pageUrl)}
            renderFailure={(tryAgain) => <FailedState onTryAgain={tryAgain} />}
            sharedCookies={authenticated}
            scrollEnabled={!isChatWebView}
            trusted={isChatWebView}
            usesCamera={takesPhotos.includes(toWebsite)}
            allowsInlineMediaPlayback={allowsInlineMediaPlayback}
            mediaPlaybackRequiresUserAction={mediaPlaybackRequiresUserAction}
            androidHardwareAccelerationDisabled={androidHardwareAccelerationDisabled}
            androidLayerType={androidLayerType}
          />
        ) : null}
        {isLoading && (
          <View style={StyleSheet.absoluteFill}>
            <Loader toWebsite={toWebsite} />
          </View>
        )}
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  view: { flex: 1 },
  title: { fontFamily: fonts.PRIMARY_FONT_BOLD, fontSize: 18, lineHeight: 30 },
  chatStrip: {
    height: '40@vs',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: Colors.CYAN,
  },
  chat: { marginBottom: 10 },
});
