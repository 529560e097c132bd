import { StyleSheet, Text, View } from 'react-native';
import { Button, Icon, type ButtonProps } from 'react-native-paper';

/**
 * The toolkit's button cuts its label after one line, which only a browser can be told otherwise.
 * What it takes for an icon may be of any height, so there the label stands on phones.
 */
export const WrappingButton = ({ icon, children, labelStyle, uppercase, ...rest }: ButtonProps) => (
  <Button
    {...rest}
    labelStyle={[labelStyle, styles.none]}
    icon={({ color, size }) => (
      <View style={styles.row}>
        {!!icon && (
          <View style={styles.icon}>
            <Icon source={icon} color={color} size={size} />
          </View>
        )}
        <Text
          style={[
            styles.label,
            { color, paddingLeft: icon ? size + 8 : 0 },
            uppercase && styles.capitals,
            labelStyle,
          ]}
        >
          {children}
        </Text>
      </View>
    )}
  >
    {null}
  </Button>
);

const styles = StyleSheet.create({
  none: { display: 'none' },
  // Takes back the toolkit's margins around an icon.
  row: { flexDirection: 'row', alignItems: 'center', marginLeft: -12, marginRight: 4 },
  // A label beside it would be measured without it, and reach too far.
  icon: { position: 'absolute', left: 12 },
  label: { textAlign: 'center', marginVertical: 9, marginHorizontal: 16 },
  capitals: { textTransform: 'uppercase' },
});
