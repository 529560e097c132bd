import { log, settings } from '@talkvane/platform';
import { useCallback, useRef, useState } from 'react';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { useExclusivePlayback } from '../leaving/useExclusivePlayback';
import { FailedState } from '../states/FailedState';
import { PAUSE, vimeoVideoInjectedJs } from './page-script';
import { useVideoEvents, type VimeoVideoProps } from './player-events';

/** The video host's player page, in a web view of exactly this size. */
export const VimeoVideo = ({ src, width, height, ...events }: VimeoVideoProps) => {
  const view = useRef<WebView>(null);
  const { pageStarts, emit } = useVideoEvents(events);
  const [hasFailed, setFailed] = useState(false);
  const [hasReloaded, setHasReloaded] = useState(false);

  useExclusivePlayback(useCallback(() => view.current?.injectJavaScript(PAUSE), []));

  const fail = (message: string) => {
    emit('error', { message });
    setFailed(true);
  };
  // The system kills a page's process when memory is low. Reloads the page only once, because a video that
  // needs too much memory would fail again and again.
  const reloadOnce = () => (hasReloaded ? fail('The page was ended again') : setHasReloaded(true));

  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    try {
      const message = JSON.parse(nativeEvent.data);
      if (message) emit(message.name, message.data);
    } catch {
      log.error('error', nativeEvent.data);
    }
  };

  if (hasFailed) return <FailedState onRetry={() => setFailed(false)} />;
  return (
    <WebView<object>
      key={`${hasReloaded}`}
      ref={view}
      source={{ uri: src, headers: { Referer: settings.webOrigin } }}
      style={{ width, height }}
      containerStyle={{ flex: 0, width, height }}
      javaScriptEnabled
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      allowsLinkPreview={false}
      injectedJavaScript={vimeoVideoInjectedJs}
      onLoadStart={pageStarts}
      onMessage={receive}
      onError={({ nativeEvent }) => fail(nativeEvent.description)}
      onHttpError={({ nativeEvent }) => fail(`${nativeEvent.statusCode}`)}
      onContentProcessDidTerminate={reloadOnce}
      onRenderProcessGone={reloadOnce}
    />
  );
};
