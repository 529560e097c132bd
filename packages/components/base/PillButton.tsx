import type { StyleProp, ViewStyle } from 'react-native';
import { textStyles } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import type { GlyphName } from '../icons/glyphs';
import { Icon } from '../icons/Icon';
import { VTButton } from './VTButton';

export type PillButtonProps = {
  title: string;
  kind?: 'main' | 'outlined' | 'text';
  /** Orange: the one next step of a screen. */
  nextStep?: boolean;
  /** While the action's promise is open, the button spins and takes no further press. */
  onPress: () => unknown;
  icon?: GlyphName;
  disabled?: boolean;
  loading?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const PillButton = ({
  title,
  kind = 'main',
  nextStep = false,
  onPress,
  icon,
  loading,
  style,
  ...rest
}: PillButtonProps) => {
  const [press, isRunning] = useOnce(onPress);
  return (
    <VTButton
      {...rest}
      loading={loading || isRunning}
      mode={kind === 'main' ? 'contained' : kind}
      type={nextStep ? 'accent' : 'primary'}
      size={nextStep ? 'huge' : 'large'}
      icon={icon && ((look) => <Icon {...look} name={icon} />)}
      // The button below would wait for the same promise once more.
      onPress={() => void press()}
      labelStyle={!nextStep && textStyles.row}
      style={[{ minHeight: 44 }, style]}
    >
      {title}
    </VTButton>
  );
};
