import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { pageBridge } from './pageBridge';
import { isRecord } from '../shared/records';
import type * as Phone from './WebPage';

const FILLED = { border: 0, width: '100%', height: '100%', display: 'block' } as const;

/** A file of the app's own site, which fills itself with the text that its frame holds. */
const OWN_PAGE = '/frame.html';

const originOf = (url: string) => new URL(url, location.href).origin;

type PageState = {
  visited: readonly string[];
  isLoading: boolean;
  /** The page holds the bridge, whose messages come in order, unlike the frame's load event. */
  tellsItself: boolean;
};

/** The addresses to go back through, after the page went to one of them or to a new one. */
const withVisit = (visited: readonly string[], url: string) => {
  if (visited.at(-1) === url) return visited;
  return visited.at(-2) === url ? visited.slice(0, -1) : [...visited, url];
};

const Frame: typeof Phone.WebPage = ({
  url,
  html,
  injectedScript,
  onMessage,
  onNavigate,
  onLoadStart,
  onLoadEnd,
  usesCamera = false,
  accessibilityLabel,
  style,
  ref,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<PageState>({ visited: [url], isLoading: true, tellsItself: false });
  const [firstUrl] = useState(url);
  const lastUrl = useRef(url);

  const document =
    html === undefined ? undefined : `<script>${pageBridge(location.origin)}</script>${html}`;
  const currentUrl = () => page.current.visited.at(-1) ?? url;

  const currentOrigin = () => (html === undefined ? originOf(currentUrl()) : location.origin);

  const runScript = (script: string) =>
    frame.current?.contentWindow?.postMessage({ runScript: script }, currentOrigin());

  useImperativeHandle(ref, () => ({
    goBack: () => {
      // The browser keeps one history for the page and the frames in it.
      if (page.current.visited.length > 1) window.history.back();
    },
    reload: () => {
      if (frame.current) frame.current.src = html === undefined ? currentUrl() : OWN_PAGE;
    },
    runScript,
  }));

  const tellNavigation = () => {
    const { visited, isLoading } = page.current;
    onNavigate?.({ url: visited.at(-1) ?? '', canGoBack: visited.length > 1, loading: isLoading });
  };

  const finishLoad = () => {
    page.current = { ...page.current, isLoading: false };
    if (injectedScript) runScript(injectedScript);
    tellNavigation();
    onLoadEnd?.();
  };

  const start = useEffectEvent(() => {
    // Another `src` would be a step in the browser's history, and its Back would lead to the page before.
    if (html === undefined && lastUrl.current !== url)
      frame.current?.contentWindow?.location.replace(url);
    lastUrl.current = url;
    page.current = { visited: [url], isLoading: true, tellsItself: false };
    onLoadStart?.();
  });
  useEffect(() => start(), [url]);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    if (source !== frame.current?.contentWindow) return;
    const { visited, isLoading, tellsItself } = page.current;
    if (typeof data === 'string') {
      // A page drawn from text counts as the one it stands for.
      onMessage?.(data, origin === currentOrigin() ? currentUrl() : origin);
      return;
    }
    if (html !== undefined || !isRecord(data) || typeof data.navigatedTo !== 'string') return;
    if (origin === 'null' || originOf(data.navigatedTo) !== origin) return;
    page.current = {
      visited: tellsItself ? withVisit(visited, data.navigatedTo) : [data.navigatedTo],
      isLoading: true,
      tellsItself: true,
    };
    if (!isLoading) onLoadStart?.();
    if (data.isLoaded === true) finishLoad();
    else tellNavigation();
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title={accessibilityLabel ?? url}
        style={FILLED}
        allow={`${usesCamera ? 'camera; ' : ''}fullscreen; payment; clipboard-write`}
        src={html === undefined ? firstUrl : OWN_PAGE}
        data-html={document}
        onLoad={() => page.current.tellsItself || finishLoad()}
      />
    </View>
  );
};

/**
 * A page in a frame. Pages that hold the `pageBridge` can do here what they do on a phone; of others
 * the browser only tells that they have loaded.
 */
export const WebPage: typeof Phone.WebPage = (props) => (
  // The browser reads what a frame may do, and the frame its text, only once.
  <Frame key={props.html ?? (props.usesCamera ? 'camera' : 'site')} {...props} />
);
