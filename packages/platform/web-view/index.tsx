import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './contract';

export type { WebViewProps };
export const WebView = ({ title, ...props }: WebViewProps) => (
  <NativeWebView accessibilityLabel={title} {...props} />
);
