import { View } from 'react-native';
import { useFont } from '../provider';
import { centeredBox, extraSmallPaddingBottomBox } from './styles';
import { ThemedText } from './Texts';

/** What the lesson says to a right answer. */
export const Feedback = ({ title = '', message = '' }: { title?: string; message?: string }) => {
  const { primary } = useFont();
  if (!title && !message) return null;
  return (
    <View style={[centeredBox, extraSmallPaddingBottomBox]} accessibilityLiveRegion="polite">
      {!!title && (
        <ThemedText type="success" style={primary.bold}>
          {title}
        </ThemedText>
      )}
      {!!message && <ThemedText fontSize="extraSmall">{message}</ThemedText>}
    </View>
  );
};
