import type { StyleProp, ViewStyle } from 'react-native';
import { textStyles } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import type { GlyphName } from '../icons/glyphs';
import { Icon } from '../icons/Icon';
import { VTButton } from './VTButton';

type PillButtonProps = {
  title: string;
  kind?: 'main' | 'outlined' | 'text';
  /** While the action's promise is open, the button spins and takes no further press. */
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
  const [press, isRunning] = useOnce(onPress);
  return (
    <VTButton
      {...rest}
      loading={isRunning}
      mode={kind === 'main' ? 'contained' : kind}
      size="large"
      icon={icon && ((look) => <Icon {...look} name={icon} />)}
      // The button below would wait for the same promise once more.
      onPress={() => void press()}
      labelStyle={textStyles.row}
      style={[{ minHeight: 44 }, style]}
    >
      {title}
    </VTButton>
  );
};
