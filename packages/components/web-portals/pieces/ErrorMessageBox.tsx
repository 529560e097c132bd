import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { TestId } from '../../base/test-ids';
import { Icon } from '../../icons/Icon';
import { MDText } from '../../pieces/MDText';

type ErrorMessageBoxProps = {
  /** The error message in Markdown. */
  text?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const ErrorMessageBox = ({
  text,
  style,
  testID = TestId.ERROR_MESSAGE_BOX,
}: ErrorMessageBoxProps) => {
  const { color } = useStyledTheme();
  if (!text) return null;
  return (
    <View
      testID={testID}
      role="alert"
      style={[
        styles.box,
        { borderColor: color.borderAccent, backgroundColor: color.background },
        style,
      ]}
    >
      <Icon
        name="exclamation-circle"
        type="solid"
        size={16}
        color={color.danger}
        style={styles.glyph}
      />
      <MDText size={12} fontFamily={secondaryFontFamily} color={color.danger} style={styles.text}>
        {text}
      </MDText>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 5,
  },
  glyph: { width: 16, height: 16, marginTop: 3 },
  text: { flex: 1, marginLeft: 5 },
});
