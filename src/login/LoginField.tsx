import { VTTextInput } from '@talkvane/components';
import { isWebPlatform, space, useToolkitTheme } from '@talkvane/themes';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../ui';

/** The toolkit's labels begin where these fields' round ends still bend. */
const INDENT = '\u2002\u2009\u2005';

type Props = Omit<ComponentProps<typeof VTTextInput>, 'label'> & { label: string };

/** A field as round as the buttons below it. */
export const LoginField = ({ label, ...rest }: Props) => (
  <VTTextInput
    label={INDENT + label}
    accessibilityLabel={label}
    outlineColor={useToolkitTheme().colors.placeholder}
    // Phones put their keyboard away; in a browser the student would lose the place.
    blurOnSubmit={!isWebPlatform}
    style={styles.field}
    outlineStyle={styles.outline}
    contentStyle={styles.text}
    {...rest}
  />
);

const styles = StyleSheet.create({
  field: { marginBottom: space.s, backgroundColor: Colors.background },
  outline: { borderRadius: 51 },
  text: { paddingHorizontal: 29 },
});
