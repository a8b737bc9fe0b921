import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { PAGE_BRIDGE } from './pageBridge';
import { isRecord } from '../outside/shared/records';
import type * as Phone from './WebPage';

const FILLED = { border: 0, width: '100%', height: '100%', display: 'block' } as const;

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

/**
 * A page in a frame. Pages that hold `PAGE_BRIDGE` can do here what they do on a phone; of others
 * the browser only tells that they have loaded.
 */
export const WebPage: typeof Phone.WebPage = ({
  url,
  html,
  injectedScript,
  onMessage,
  onNavigate,
  onLoadStart,
  onLoadEnd,
  accessibilityLabel,
  style,
  ref,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = useRef<PageState>({ visited: [url], isLoading: true, tellsItself: false });

  const document = html === undefined ? undefined : `<script>${PAGE_BRIDGE}</script>${html}`;
  const currentUrl = () => page.current.visited.at(-1) ?? url;

  const runScript = (script: string) => {
    // A page drawn from text has no site of its own.
    const target = document === undefined ? originOf(currentUrl()) : '*';
    frame.current?.contentWindow?.postMessage({ runScript: script }, target);
  };

  useImperativeHandle(ref, () => ({
    goBack: () => {
      // The browser keeps one history for the page and the frames in it.
      if (page.current.visited.length > 1) window.history.back();
    },
    reload: () => {
      if (!frame.current) return;
      if (document === undefined) frame.current.src = currentUrl();
      else frame.current.srcdoc = document;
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

  const start = useEffectEvent(() => onLoadStart?.());
  useEffect(() => {
    page.current = { visited: [url], isLoading: true, tellsItself: false };
    start();
  }, [url, document]);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    if (source !== frame.current?.contentWindow) return;
    const { visited, isLoading, tellsItself } = page.current;
    if (typeof data === 'string') {
      // A page drawn from text has no origin, and counts as the one it stands for.
      const isShown = origin === (html === undefined ? originOf(currentUrl()) : 'null');
      onMessage?.(data, isShown ? currentUrl() : origin);
      return;
    }
    if (!isRecord(data) || typeof data.navigatedTo !== 'string' || origin === 'null') return;
    if (originOf(data.navigatedTo) !== origin) return;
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
        // The browser reads what a frame may do when it makes the frame.
        key={document === undefined ? 'site' : 'text'}
        ref={frame}
        title={accessibilityLabel ?? url}
        style={FILLED}
        allow="camera; microphone; fullscreen; payment; clipboard-write"
        sandbox={document === undefined ? undefined : 'allow-scripts allow-forms allow-popups'}
        src={document === undefined ? url : undefined}
        srcDoc={document}
        onLoad={() => page.current.tellsItself || finishLoad()}
      />
    </View>
  );
};
