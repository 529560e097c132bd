import { View } from 'react-native';
import { useFont } from '../provider';
import { maxWidthBox, mediumPaddingHorizontalBox, smallPaddingVerticalBox } from './styles';
import { ThemedText } from './Texts';

/** What the student is to do, at the head of an activity. */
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
