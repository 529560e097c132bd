import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';

/** The props of a web page that is shown within a screen. */
export type WebViewProps = {
  source: { uri: string };
  style?: ViewStyle;
  /** The page's name for screen readers. */
  title?: string;
  /** Called with the page's URL each time a page starts to load. */
  onLoadStart?: (event: { nativeEvent: { url: string } }) => void;
  onLoadEnd?: () => void;
  /**
   * Called with each text that the page sends by `window.ReactNativeWebView.postMessage(text)`. Check `url`,
   * the sender's site: the view may have left the page that it opened with.
   */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** Rendered over a page that failed to load. Browsers only notice error statuses if `isReadOnly` is set. */
  renderError?: (reload: () => void) => ReactElement;
  /**
   * Browsers only: called when the student goes on to a page that fails to load. Without it, `renderError`
   * offers to reload the first page.
   */
  onNavigationFailed?: () => void;
  /**
   * Set if the page can be requested twice without harm. Browsers don't reveal whether the page in an iframe
   * failed, so the app requests it once more to find out.
   */
  isReadOnly?: boolean;
  /** Called when the page opens a new window. Without it, phones load the new page in the same view. */
  onOpenWindow?: (event: { nativeEvent: { targetUrl: string } }) => void;
  originWhitelist?: string[];
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
  /** Runs in the page after each load; phones only. */
  injectedJavaScript?: string;
};
