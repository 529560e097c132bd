import { useLanguageProps } from '@talkvane/components';
import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from 'react-native-paper';
import { FontAwesomeProLight, type GlyphName } from '../look/icons';
import { useColors } from '../look/palette';

type Props = {
  iconName: GlyphName;
  onPress?: () => void;
  /** The size of the icon only. The touch area doesn't change. */
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

export const ModalButton = ({ iconName, size = 25, color, ...props }: Props) => {
  const { onBackground } = useColors();
  const languageProps = useLanguageProps(props.accessibilityLabel);
  return (
    <IconButton
      {...languageProps}
      size={25}
      iconColor={color ?? onBackground}
      containerColor="transparent"
      icon={(icon) => <FontAwesomeProLight name={iconName} size={size} color={icon.color} />}
      {...props}
    />
  );
};
