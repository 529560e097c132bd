import { useFont } from '../provider';
import { mediumPaddingHorizontalBox, smallPaddingVerticalBox } from './styles';
import { ThemedText, type ThemedTextProps } from './Texts';

/** An activity's question. White by default, because it is usually on the brand color. */
export const Title = ({ style, ...props }: ThemedTextProps) => {
  const { primary } = useFont();
  return (
    <ThemedText
      type="onPrimary"
      fontSize="medium"
      {...props}
      style={[smallPaddingVerticalBox, mediumPaddingHorizontalBox, style, primary.bold]}
    />
  );
};
