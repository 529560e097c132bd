import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { fetchWithTimeout } from '../fetch-with-timeout';
import type { WebViewProps } from './contract';

export type { WebViewProps };

const getFrameUrl = (frame: HTMLIFrameElement) => {
  try {
    return frame.contentWindow?.location.href;
  } catch {
    // Browsers don't reveal the URL of another site's page.
    return undefined;
  }
};

/** Whether a page can be loaded. False if its server doesn't respond or reports an error of its own. */
const canLoad = async (url: string) => {
  try {
    return (await fetchWithTimeout(url)).status < 500;
  } catch {
    // Some sites don't let others read their responses. With `no-cors`, the app still sees that there is one.
    return fetch(url, { mode: 'no-cors' }).then(
      () => true,
      () => false,
    );
  }
};

/**
 * Hosts that didn't respond to the check. They are only checked once, because some block such requests
 * although their pages load.
 */
const unreachableHosts = new Set<string>();

/**
 * Whether the host of a single-use URL can be reached. Wi-Fi networks may block it, or respond with a log-in
 * page that lacks the host's certificate. The next try loads the page in any case.
 */
const isHostReachable = async (url: string) => {
  const { origin } = new URL(url);
  if (unreachableHosts.has(origin)) return true;
  try {
    await fetch(origin, { method: 'HEAD', mode: 'no-cors', credentials: 'omit' });
    return true;
  } catch {
    unreachableHosts.add(origin);
    return false;
  }
};

/** Limits the wait for the host's check, so that a slow host doesn't delay a page that has loaded. */
const afterOneSecond = () => new Promise<undefined>((done) => setTimeout(done, 1000));

/**
 * An iframe. Pages post their messages to `window.parent`. Pages of other sites also post `{ address }`
 * whenever they navigate, because the app can't read it from the iframe.
 */
export const WebView = ({
  source,
  style,
  title,
  onLoadStart,
  onLoadEnd,
  onMessage,
  renderError,
  onNavigationFailed,
  isReadOnly,
}: WebViewProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const currentUrl = useRef('');
  const loadCheck = useRef<Promise<boolean>>(undefined);
  const hasLoaded = useRef(false);
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  const handleLoadStart = (url: string | undefined) => {
    if (!url || url === 'about:blank' || url === currentUrl.current) return;
    currentUrl.current = url;
    onLoadStart?.({ nativeEvent: { url } });
  };
  const handleFirstLoadStart = useEffectEvent(handleLoadStart);
  useEffect(() => handleFirstLoadStart(source.uri), [source.uri]);

  useEffect(() => {
    if (!/^https?:/i.test(source.uri)) return;
    // Pages that aren't read-only may only load once, so only their host is checked.
    loadCheck.current = isReadOnly ? canLoad(source.uri) : isHostReachable(source.uri);
  }, [source.uri, isReadOnly, attempt]);

  const receive = useEffectEvent(({ source: sender, data, origin: url }: MessageEvent) => {
    if (!frame.current || sender !== frame.current.contentWindow) return;
    hasLoaded.current = true;
    if (typeof data === 'string') onMessage?.({ nativeEvent: { data, url } });
    else if (typeof data?.address === 'string') handleLoadStart(data.address);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  if (!/^https?:/i.test(source.uri)) return null;
  if (failedAttempt === attempt && renderError) return renderError(retry);
  return (
    <iframe
      ref={frame}
      src={source.uri}
      title={title}
      // Prevents selection. Otherwise, a double click whose second click lands here would select the iframe
      // and color it blue.
      style={
        StyleSheet.flatten([
          { flex: 1, borderWidth: 0, userSelect: 'none' },
          style,
        ]) as React.CSSProperties
      }
      // Pages may do everything except navigate the app's own window.
      sandbox="allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts"
      allow="autoplay; camera; clipboard-write; fullscreen; microphone"
      onLoad={async () => {
        if (frame.current) handleLoadStart(getFrameUrl(frame.current));
        // An iframe also fires `load` for the browser's own error page. A page that has loaded before isn't
        // checked again, because it may contain the student's answers.
        const check = isReadOnly
          ? loadCheck.current
          : hasLoaded.current || Promise.race([loadCheck.current, afterOneSecond()]);
        const isLoaded = navigator.onLine && (await check) !== false;
        if (isLoaded) hasLoaded.current = true;
        else if (hasLoaded.current && onNavigationFailed) onNavigationFailed();
        else setFailedAttempt(attempt);
        onLoadEnd?.();
      }}
    />
  );
};
