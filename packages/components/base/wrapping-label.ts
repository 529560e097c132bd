import type { TextStyle } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';

/** The toolkit cuts its buttons' labels after one line; a browser can be told otherwise. */
export const wrappingLabel: TextStyle = {
  flexShrink: 1,
  ...(isWebPlatform && { whiteSpace: 'normal' }),
};
