import { Linking, type TextProps } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { showFailure } from '../toasts/toast';

/** Makes a text a link: a true one in the browser, which the keyboard and its own menu know. */
export const linkTo = (address: string): TextProps =>
  isWebPlatform
    ? ({ href: address, hrefAttrs: { target: '_blank', rel: 'noopener' } } as object)
    : { role: 'link', onPress: () => void Linking.openURL(address).catch(showFailure) };
