import { useReducer, useRef, useState } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { log } from '../report';
import type { WebViewProps } from './contract';

export type { WebViewProps };
export const WebView = ({ title, renderError, isReadOnly: _, ...props }: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  const [viewNumber, replaceView] = useReducer((count: number) => count + 1, 0);
  // The number of the view whose page only says that its server is out of order.
  const [outOfOrder, setOutOfOrder] = useState<number>();
  const reload = () => view.current?.reload();
  return (
    <>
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
        onHttpError={({ nativeEvent }) => {
          if (nativeEvent.statusCode >= 500) setOutOfOrder(viewNumber);
        }}
        // The system ends a page's process when memory is short. Android's view is dead then.
        onContentProcessDidTerminate={reload}
        onRenderProcessGone={replaceView}
        {...props}
      />
      {outOfOrder === viewNumber && renderError?.(replaceView)}
    </>
  );
};
