import { useReducer, useRef, useState } from 'react';
import { Linking } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { log } from '../report';
import type { WebViewProps } from './contract';

export type { WebViewProps };

/** Links that open other apps. Checking whether such an app exists fails on Android, so there is no check. */
const FOR_OTHER_APPS = /^(mailto|tel|sms|whatsapp):/i;

/** Whether the view may load an address. Links for other apps open there, and all others are refused. */
const isOpenedHere = ({ url }: { url: string }) => {
  if (FOR_OTHER_APPS.test(url)) {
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
  // The `viewNumber` of a view whose page is only a server error.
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
        // Passes all addresses to `isOpenedHere`. With a shorter list, the view itself would open any app for
        // the other addresses.
        originWhitelist={['*']}
        // The app can crash on iOS if the page closes while the menu of a pressed link is open.
        allowsLinkPreview={false}
        onShouldStartLoadWithRequest={isOpenedHere}
        // On Android, a new window stays empty and invisible if nothing handles it.
        setSupportMultipleWindows={!!props.onOpenWindow}
        // The app has already asked for the microphone, so the page needn't ask again.
        mediaCapturePermissionGrantType="grantIfSameHostElsePrompt"
        renderError={renderError && (() => renderError(reload))}
        // By default, the view logs the page's whole address, including tokens.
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
