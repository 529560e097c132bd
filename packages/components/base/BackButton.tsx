import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { VTText, type VTTextProps } from './VTText';

type BackButtonProps = Omit<VTTextProps, 'onPress'> & {
  onPress?: () => void;
  text?: string;
  size?: number;
};

export const BackButton = ({ onPress, text, size, ...look }: BackButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text || 'Back'}
    hitSlop={12}
    onPress={onPress}
  >
    <View style={styles.row}>
      <Icon name="arrow-left" type="light" size={size} color={look.color} style={look.style} />
      {!!text && (
        <VTText {...look} style={[styles.text, look.style]}>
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
