import type { StyleProp, ViewStyle } from 'react-native';
import { ActivityFooter, Button, mainAction, useShortcut } from '../atoms';
import { useColors } from '../provider';

type Props = {
  name?: string;
  onPress?: () => void;
  /** The key that presses the button in a browser. */
  optionKey?: string;
  hasSafeArea?: boolean;
  /** Whether there is nothing to check now; the button shows it, and still answers. */
  isQuiet?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const VisibleButton = ({
  name = 'Check',
  onPress,
  optionKey = 'Enter',
  hasSafeArea = true,
  isQuiet = false,
  containerStyle,
}: Props) => {
  const colors = useColors();
  useShortcut(optionKey, () => onPress?.());
  return (
    <ActivityFooter safeArea={hasSafeArea} style={containerStyle}>
      <ActivityFooter.ButtonContainer>
        <Button
          onPress={onPress}
          containerStyle={mainAction}
          backgroundColor={isQuiet ? colors.darkGray : undefined}
          textStyle={isQuiet && { color: colors.gray }}
        >
          {name}
        </Button>
      </ActivityFooter.ButtonContainer>
    </ActivityFooter>
  );
};

/** Has an answer judged. */
export const CheckButton = ({ isVisible = true, ...props }: Props & { isVisible?: boolean }) =>
  isVisible && <VisibleButton {...props} />;
