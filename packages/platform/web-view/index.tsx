import { useReducer, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { log } from '../report';
import type { WebViewProps } from './contract';

export type { WebViewProps };
export const WebView = ({ title, renderError, ...props }: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  const [viewNumber, replaceView] = useReducer((count: number) => count + 1, 0);
  const reload = () => view.current?.reload();
  return (
    <NativeWebView
      key={viewNumber}
      ref={view}
      accessibilityLabel={title}
      // Pages may do what the browser's frame lets them.
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      originWhitelist={['http://*', 'https://*', 'about:*']}
      renderError={renderError && (() => renderError(reload))}
      // Left alone, the view writes the page's whole address to the console, tokens included.
      onError={({ nativeEvent: { code, description } }) =>
        log.error(`A page could not be loaded: ${code} ${description}`)
      }
      // The system ends a page's process when memory is short. Android's view is dead then.
      onContentProcessDidTerminate={reload}
      onRenderProcessGone={replaceView}
      {...props}
    />
  );
};
