import { useFont } from '../provider';
import { mediumPaddingHorizontalBox, smallPaddingVerticalBox } from './styles';
import { ThemedText, type ThemedTextProps } from './Texts';

/** An activity's question, by default in white for a band in the brand color. */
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
