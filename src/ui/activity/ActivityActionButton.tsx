import { PillButton } from '@talkvane/components';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  visible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The button below an activity, which checks the answer or continues. */
export const ActivityActionButton = ({
  title,
  onPress,
  disabled = false,
  visible = true,
  containerStyle,
}: Props) =>
  visible ? (
    <View style={[styles.container, containerStyle]}>
      <PillButton title={title} onPress={onPress} disabled={disabled} style={styles.button} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 15, paddingBottom: 25 },
  button: { width: '100%', maxWidth: 350, minHeight: 45 },
});
