import { StyleSheet, View } from 'react-native';
import { Icon, VTText } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { glyphMap, type GlyphName } from '../../packages/components/icons/glyphs';
import { FontAwesomePro, FontAwesomeProLight, FontAwesomeProSolid } from '../../src/ui';
import { Sample } from '../Sample';

export const group = 'Drawings';
export const title = 'Icons';

const names = Object.keys(glyphMap) as GlyphName[];

export const Page = () => {
  const { color } = useStyledTheme();
  return (
    <>
      <Sample name="Light, regular and solid">
        {names.map((name) => (
          <View key={name} style={styles.cell}>
            <View style={styles.weights}>
              <FontAwesomeProLight name={name} size={26} color={color.dark1} />
              <FontAwesomePro name={name} size={26} color={color.dark1} />
              <FontAwesomeProSolid name={name} size={26} color={color.dark1} />
            </View>
            <VTText fontSize={12} color={color.dark3}>
              {name}
            </VTText>
          </View>
        ))}
      </Sample>
      <Sample name="In a line of text">
        <VTText fontSize={16}>
          Call us <FontAwesomePro name="phoneAlt" /> or write <Icon name="paper-plane" /> today.
        </VTText>
      </Sample>
      <Sample name="From the free family">
        <Icon name="hand-sparkles" size={26} color={color.accent} type="solid" />
        <Icon name="facebook-f" size={26} color={color.facebookBlue} type="brand" />
        <Icon name="twitter" size={26} color={color.twitterBlue} type="brand" />
        <Icon name="linkedin-in" size={26} color={color.linkedinBlue} type="brand" />
      </Sample>
    </>
  );
};

const styles = StyleSheet.create({
  cell: { width: 136, alignItems: 'center', gap: 6, marginBottom: 8 },
  weights: { flexDirection: 'row', gap: 10 },
});
