import { log, settings } from '@talkvane/platform';
import { useCallback, useRef, useState } from 'react';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { useOneVoice } from '../leaving/useOneVoice';
import { FailedState } from '../states/FailedState';
import { PAUSE, vimeoVideoInjectedJs } from './page-script';
import { useVideoEvents, type VimeoVideoProps } from './player-events';

/** The video host's player page in a web view of exactly this size. */
export const VimeoVideo = ({ src, width, height, ...events }: VimeoVideoProps) => {
  const view = useRef<WebView>(null);
  const { pageStarts, tell } = useVideoEvents(events);
  const [hasFailed, setFailed] = useState(false);
  const [wasReplaced, setReplaced] = useState(false);

  useOneVoice(useCallback(() => view.current?.injectJavaScript(PAUSE), []));

  const fail = (message: string) => {
    tell('error', { message });
    setFailed(true);
  };
  // The system ends a page's process when memory is short. A video that needs too much of it would
  // come back without end.
  const replace = () => (wasReplaced ? fail('The page was ended again') : setReplaced(true));

  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    try {
      const message = JSON.parse(nativeEvent.data);
      if (message) tell(message.name, message.data);
    } catch {
      log.error('error', nativeEvent.data);
    }
  };

  if (hasFailed) return <FailedState onRetry={() => setFailed(false)} />;
  return (
    <WebView<object>
      key={`${wasReplaced}`}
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
      onContentProcessDidTerminate={replace}
      onRenderProcessGone={replace}
    />
  );
};
