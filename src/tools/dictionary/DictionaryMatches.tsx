import { getLanguageProps } from '@talkvane/components';
import { space } from '@talkvane/themes';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, Heading, theme } from '../../ui';
import { useDictionaryApi } from './useDictionaryApi';

/**
 * The similarity, out of 100, above which a word is suggested. The student probably didn't mean less similar
 * words.
 */
const MIN_SCORE = 25;

type Props = { /** The word that wasn't found. */ word: string; search: (word: string) => void };

export const DictionaryMatches = ({ word, search }: Props) => {
  const { t } = useTranslation();
  const { matches, fetchMatches } = useDictionaryApi();
  useEffect(() => {
    if (word) fetchMatches(word);
  }, [word, fetchMatches]);

  const suggestions = (matches.data?.results ?? []).filter(({ score }) => score > MIN_SCORE);
  if (matches.loading || !suggestions.length) return null;
  return (
    <View style={styles.area}>
      <Heading level="section">{t('footer.tools.dictionarySuggestions')}:</Heading>
      <View style={styles.chips}>
        {suggestions.map((match) => (
          <Pressable
            key={match.word}
            {...getLanguageProps('en')}
            accessibilityRole="button"
            onPress={() => search(match.word)}
            hitSlop={5}
            style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
          >
            {({ pressed }) => (
              <BodyText color={pressed ? 'white' : undefined}>{match.word}</BodyText>
            )}
          </Pressable>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { marginTop: space.l },
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -space.xs },
  chip: {
    margin: 5,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: theme.roundness,
    backgroundColor: MD2Colors.grey200,
  },
  pressed: { backgroundColor: 'black' },
});
