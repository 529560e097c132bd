import { StyleSheet, View } from 'react-native';
import { VTText } from '@talkvane/components';
import { primaryFontFamily, secondaryFontFamily, type FontType } from '@talkvane/themes';
import { ThemedText, Typography } from '../../src/ui';
import { Sample } from '../Sample';

export const group = 'Base';
export const title = 'Texts';

const weights = Object.keys(primaryFontFamily) as FontType[];
const sizes = [10, 12, 14, 16, 18, 20, 24, 32, 40];
const sentence = 'Öğrenmek güzel — ¿Qué tal? Vamos começar!';
const styleNames = Object.keys(Typography) as (keyof typeof Typography)[];

export const Page = () => (
  <>
    {[primaryFontFamily, secondaryFontFamily].map((family, index) => (
      <Sample
        key={index}
        name={index ? 'Titles, buttons and labels' : 'Reading'}
        style={styles.column}
      >
        {weights.map((weight) => (
          <VTText key={weight} fontFamily={family} fontType={weight} fontSize={18}>
            {weight}: {sentence}
          </VTText>
        ))}
      </Sample>
    ))}
    <Sample name="Sizes" style={styles.column}>
      {sizes.map((size) => (
        <VTText key={size} fontSize={size}>
          {size} Talk your way forward
        </VTText>
      ))}
    </Sample>
    <Sample name="The app's text styles" style={styles.column}>
      {styleNames.map((name) => (
        <View key={name} style={styles.line}>
          <ThemedText style={Typography[name]}>{name}</ThemedText>
        </View>
      ))}
    </Sample>
  </>
);

const styles = StyleSheet.create({
  column: { flexDirection: 'column', alignItems: 'flex-start', gap: 4 },
  line: { width: 300 },
});
