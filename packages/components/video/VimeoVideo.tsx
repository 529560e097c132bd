import { log, settings } from '@talkvane/platform';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { vimeoVideoInjectedJs } from './page-script';
import { useVideoEvents, type VimeoVideoProps } from './player-events';

/** The video host's player page in a web view of exactly this size. */
export const VimeoVideo = ({ src, width, height, ...events }: VimeoVideoProps) => {
  const { pageStarts, tell } = useVideoEvents(events);

  const receive = ({ nativeEvent }: WebViewMessageEvent) => {
    try {
      const message = JSON.parse(nativeEvent.data);
      if (message) tell(message.name, message.data);
    } catch (error) {
      log.error('error', error);
    }
  };

  return (
    <WebView
      source={{ uri: src, headers: { Referer: settings.webOrigin } }}
      style={{ width, height }}
      containerStyle={{ flex: 0, width, height }}
      javaScriptEnabled
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      injectedJavaScript={vimeoVideoInjectedJs}
      onLoadStart={pageStarts}
      onMessage={receive}
      onError={({ nativeEvent }) => tell('error', { message: nativeEvent.description })}
      onHttpError={({ nativeEvent }) => tell('error', { message: `${nativeEvent.statusCode}` })}
    />
  );
};
