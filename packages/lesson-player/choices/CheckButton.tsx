import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityFooter, Button, useShortcut } from '../pieces';

type Props = {
  name?: string;
  onPress?: () => void;
  /** The key that presses the button in a browser. */
  optionKey?: string;
  hasSafeArea?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const VisibleButton = ({
  name = 'Check',
  onPress,
  optionKey = 'Enter',
  hasSafeArea = true,
  containerStyle,
}: Props) => {
  useShortcut(optionKey, () => onPress?.());
  return (
    <ActivityFooter safeArea={hasSafeArea} style={containerStyle}>
      <ActivityFooter.ButtonContainer>
        <Button onPress={onPress}>{name}</Button>
      </ActivityFooter.ButtonContainer>
    </ActivityFooter>
  );
};

/** The button that submits an answer. */
export const CheckButton = ({ isVisible = true, ...props }: Props & { isVisible?: boolean }) =>
  isVisible && <VisibleButton {...props} />;
