import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';

/** What the app asks of a web page that it shows within a screen. */
export type WebViewProps = {
  source: { uri: string };
  style?: ViewStyle;
  /** For screen readers, which have nothing else to call the page by. */
  title?: string;
  /** Each time a page begins to load, with its address. */
  onLoadStart?: (event: { nativeEvent: { url: string } }) => void;
  onLoadEnd?: () => void;
  /**
   * What the page sends with `window.ReactNativeWebView.postMessage(text)`. `url` tells the site it
   * comes from: the view may have gone elsewhere since it opened.
   */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** Lies over a page that could not be had; in browsers, only over one that `isReadOnly`. */
  renderError?: (reload: () => void) => ReactElement;
  /**
   * Browsers only: the page went to one that can't be had without a connection. Left out, `renderError`
   * offers the first one again.
   */
  onLost?: () => void;
  /**
   * Opening the page twice does no harm. Browsers keep to themselves how a frame's page was answered,
   * so it is asked for once more to learn that.
   */
  isReadOnly?: boolean;
  /** Takes what the page opens in a new window; without it, phones load that in the page's place. */
  onOpenWindow?: (event: { nativeEvent: { targetUrl: string } }) => void;
  originWhitelist?: string[];
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
  /** Runs in the page after each load; phones only. */
  injectedJavaScript?: string;
};
