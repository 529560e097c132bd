import { hoverEffects, radii, space } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { BodyText, Colors, FontAwesomeProLight, Heading, useCardLayout, useColors } from '../../ui';
import type { WritingSuggestion } from './corrections';

type SuggestionProps = Pick<WritingSuggestion, 'mistakeText' | 'suggestionText'> & {
  correctWithSuggestion: () => void;
};

const Suggestion = ({ mistakeText, suggestionText, correctWithSuggestion }: SuggestionProps) => (
  <Pressable
    {...hoverEffects.row}
    accessibilityRole="button"
    accessibilityLabel={`${mistakeText} → ${suggestionText}`}
    onPress={correctWithSuggestion}
    style={styles.suggestion}
  >
    <BodyText color={Colors.error} style={styles.mistake}>
      {mistakeText}
    </BodyText>
    <FontAwesomeProLight name="arrowRight" size={14} color={Colors.onBackground} />
    <BodyText bold>{suggestionText}</BodyText>
  </Pressable>
);

type Props = {
  suggestions: WritingSuggestion[];
  correctWithSuggestion: (suggestion: WritingSuggestion) => void;
};

export const SuggestionList = ({ suggestions, correctWithSuggestion }: Props) => {
  const { t } = useTranslation();
  const { surface } = useColors();
  const { card } = useCardLayout();
  if (!suggestions.length) return null;
  return (
    <View style={[card, styles.panel, { backgroundColor: surface }]}>
      <Heading level="small" bold style={styles.title}>
        {t('footer.tools.suggestions')}
      </Heading>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.suggestions}
      >
        {suggestions.map((suggestion) => (
          <Suggestion
            key={suggestion.key}
            mistakeText={suggestion.mistakeText}
            suggestionText={suggestion.suggestionText}
            correctWithSuggestion={() => correctWithSuggestion(suggestion)}
          />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { marginTop: 0, paddingVertical: 10 },
  title: { marginLeft: 8, marginBottom: 10 },
  suggestions: { paddingLeft: 8 },
  suggestion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 44,
    paddingHorizontal: space.s,
    marginRight: 8,
    borderRadius: radii.field,
    backgroundColor: 'white',
  },
  mistake: { textDecorationLine: 'line-through' },
});
