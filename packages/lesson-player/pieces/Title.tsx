import { useFont } from '../provider';
import { mediumPaddingHorizontalBox, smallPaddingVerticalBox } from './styles';
import { ThemedText, type ThemedTextProps } from './Texts';

/** The question of an activity, on a band of the brand's colour unless told otherwise. */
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
