import { Dimensions, StyleSheet, View } from 'react-native';
import { ThemedText2 } from '../../../pieces';
import { useColors } from '../../../provider';

/** Lists a lesson's words, which the content separates with commas. */
export const VocabularyDisplay = ({ vocabulary }: { vocabulary?: string }) => {
  const colors = useColors();
  const width = Dimensions.get('window').width < 600 ? '50%' : '33%';
  return (
    <View style={styles.words}>
      {vocabulary?.split(',').map((word, index) => (
        <View key={index} style={[styles.item, { width }]}>
          <View style={[styles.dot, { backgroundColor: colors.borderColor }]} />
          <ThemedText2 fontWeightStyle="bold" fontSize={20} style={styles.word}>
            {word.trim()}
          </ThemedText2>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  words: { flexDirection: 'row', flexWrap: 'wrap' },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 6,
  },
  dot: { width: 4, height: 4, borderRadius: 2, marginRight: 8 },
  word: { flexGrow: 1, flexShrink: 1, maxWidth: '95%' },
});
