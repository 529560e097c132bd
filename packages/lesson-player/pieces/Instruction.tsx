import { View } from 'react-native';
import { useFont } from '../provider';
import { maxWidthBox, mediumPaddingHorizontalBox, smallPaddingVerticalBox } from './styles';
import { ThemedText } from './Texts';

/** The instructions at the top of an activity. */
export const Instruction = ({ text }: { text?: string }) => {
  const { primary } = useFont();
  return (
    <View style={[smallPaddingVerticalBox, mediumPaddingHorizontalBox, maxWidthBox]}>
      <ThemedText type="grayDark" style={primary.bold}>
        {text}
      </ThemedText>
    </View>
  );
};
