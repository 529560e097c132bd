import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { VTText, type VTTextProps } from './VTText';

type BackButtonProps = Omit<VTTextProps, 'onPress'> & {
  onPress?: () => void;
  text?: string;
  size?: number;
};

export const BackButton = ({ onPress, text, size, ...textProps }: BackButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text || 'Back'}
    hitSlop={12}
    onPress={onPress}
  >
    <View style={styles.row}>
      <Icon
        name="arrow-left"
        type="light"
        size={size}
        color={textProps.color}
        style={textProps.style}
      />
      {!!text && (
        <VTText {...textProps} style={[styles.text, textProps.style]}>
          {text}
        </VTText>
      )}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: 8 },
});
