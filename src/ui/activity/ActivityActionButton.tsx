import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ActionButton } from '../ActionButton';

type Props = {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  visible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Checks an answer or leads on, at the end of an activity's page. */
export const ActivityActionButton = ({ visible = true, ...button }: Props) =>
  visible ? <ActionButton {...button} style={styles.button} /> : null;

const styles = StyleSheet.create({ button: { maxWidth: 350 } });
