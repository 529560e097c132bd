import { BodyText, type BodyTextProps } from '@talkvane/components';
import { useColors, type ColorName } from './palette';

type Props = Omit<BodyTextProps, 'color'> & { type?: ColorName };

/** `BodyText` in a colour that the palette names. */
export const ThemedText = ({ type = 'onBackground', ...rest }: Props) => (
  <BodyText size="small" color={useColors()[type]} {...rest} />
);
