import type { StyleProp, ViewStyle } from 'react-native';
import { textStyles } from '@talkvane/themes';
import { useSingleFlight } from '@talkvane/utils';
import type { GlyphName } from '../icons/glyphs';
import { Icon } from '../icons/Icon';
import { VTButton } from './VTButton';

type PillButtonProps = {
  title: string;
  kind?: 'main' | 'outlined' | 'text';
  /** While the returned promise is pending, the button shows a spinner and ignores presses. */
  onPress: () => unknown;
  icon?: GlyphName;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const PillButton = ({
  title,
  kind = 'main',
  onPress,
  icon,
  style,
  ...rest
}: PillButtonProps) => {
  const [press, isRunning] = useSingleFlight(onPress);
  return (
    <VTButton
      {...rest}
      loading={isRunning}
      mode={kind === 'main' ? 'contained' : kind}
      size="large"
      icon={icon && ((iconProps) => <Icon {...iconProps} name={icon} />)}
      // Doesn't return the promise to `VTButton`, because `useSingleFlight` above already waits for it.
      onPress={() => void press()}
      labelStyle={textStyles.row}
      style={[{ minHeight: 44 }, style]}
    >
      {title}
    </VTButton>
  );
};
