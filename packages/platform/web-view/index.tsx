import { useReducer, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { log } from '../report';
import type { WebViewProps } from './contract';

export type { WebViewProps };

/** Links that open other apps. Checking whether such an app exists fails on Android, so there is no check. */
const OTHER_APP_LINK = /^(mailto|tel|sms|whatsapp):/i;

/** Whether the view may load a URL. Links for other apps open there, and all others are refused. */
const shouldStartLoad = ({ url }: { url: string }) => {
  if (OTHER_APP_LINK.test(url)) {
    Linking.openURL(url).catch(() => log.error('There is no app for a link of a web page'));
  }
  return /^(https?|about|blob|data):/i.test(url);
};

export const WebView = ({
  title,
  renderError,
  isReadOnly: _,
  onNavigationFailed: __,
  ...props
}: WebViewProps) => {
  const view = useRef<NativeWebView>(null);
  const [viewNumber, replaceView] = useReducer((count: number) => count + 1, 0);
  // The `viewNumber` of the last view in which the server responded with an error.
  const [failedViewNumber, setFailedViewNumber] = useState<number>();
  const reload = () => view.current?.reload();
  return (
    <>
      <NativeWebView<object>
        key={viewNumber}
        ref={view}
        accessibilityLabel={title}
        // Pages have the same permissions as in the browsers' iframe.
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        // The default of iOS. Without it, a page stops scrolling as soon as the finger lifts.
        decelerationRate={0.998}
        // Passes all URLs to `shouldStartLoad`. If a URL weren't in this list, the view itself would open any
        // app for it.
        originWhitelist={['*']}
        // The app can crash on iOS if the page closes while the menu of a pressed link is open.
        allowsLinkPreview={false}
        onShouldStartLoadWithRequest={shouldStartLoad}
        // On Android, a new window stays empty and invisible if nothing handles it.
        setSupportMultipleWindows={!!props.onOpenWindow}
        // Grants the microphone without another question, because the app has already asked for it.
        mediaCapturePermissionGrantType="grantIfSameHostElsePrompt"
        renderError={renderError && (() => renderError(reload))}
        // By default, the view logs the page's whole URL, including tokens.
        onError={({ nativeEvent: { code, description } }) =>
          log.error(`A page could not be loaded: ${code} ${description}`)
        }
        onHttpError={({ nativeEvent }) => {
          if (nativeEvent.statusCode >= 500) setFailedViewNumber(viewNumber);
        }}
        // The system kills a page's process when memory is short. On Android, the view must then be replaced.
        onContentProcessDidTerminate={reload}
        onRenderProcessGone={replaceView}
        {...props}
      />
      {failedViewNumber === viewNumber && renderError?.(replaceView)}
    </>
  );
};
