import { Linking, type TextProps } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { showErrorToast } from '../toasts/toast';

/** Returns the props for a link. Browsers render it as `<a>`, with keyboard support and a context menu. */
export const getLinkProps = (url: string): TextProps =>
  isWebPlatform
    ? ({ href: url, hrefAttrs: { target: '_blank', rel: 'noopener' } } as object)
    : { role: 'link', onPress: () => void Linking.openURL(url).catch(showErrorToast) };
