import { StyleSheet, View } from 'react-native';
import { VTText } from '@talkvane/components';
import { blueTheme, styledTheme, vtChartColors } from '@talkvane/themes';
import { Colors } from '../../src/ui';
import { Sample } from '../Sample';

export const group = 'Base';
export const title = 'Colors';

const tables = {
  'Theme of the kit': styledTheme.color,
  'On the deep blue': blueTheme.color,
  Charts: vtChartColors,
  "The app's palette": Colors,
};

export const Page = () =>
  Object.entries(tables).map(([name, colors]) => (
    <Sample
      key={name}
      name={name}
      style={colors === blueTheme.color && [styles.blue, { backgroundColor: Colors.primaryDark }]}
    >
      {Object.entries(colors)
        .filter(([, color]) => /^(#|rgba)/.test(String(color)))
        .map(([token, color]) => (
          <View key={token} style={styles.cell}>
            <View style={[styles.swatch, { backgroundColor: String(color) }]} />
            <VTText
              fontSize={12}
              color={colors === blueTheme.color ? blueTheme.color.dark1 : undefined}
            >
              {token}
            </VTText>
          </View>
        ))}
    </Sample>
  ));

const styles = StyleSheet.create({
  blue: { padding: 20, borderRadius: 16 },
  cell: { width: 150, gap: 4 },
  swatch: {
    height: 44,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: styledTheme.color.border,
  },
});
