import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { VTText } from '@talkvane/components';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';

type SampleProps = { name: string; children: ReactNode; style?: StyleProp<ViewStyle> };

/** A row on a gallery page, with a heading and several variants of a component. */
export const Sample = ({ name, children, style }: SampleProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.sample}>
      <VTText fontFamily={secondaryFontFamily} fontType="medium" fontSize={16} color={color.dark3}>
        {name}
      </VTText>
      <View style={[styles.variants, style]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  sample: { marginBottom: 36, gap: 14 },
  variants: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
});
