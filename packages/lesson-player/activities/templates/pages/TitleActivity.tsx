import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { maxWidthBox, mediaQueryValues, ThemedText2, ThemedView } from '../../../atoms';
import {
  fillsRoom,
  LessonAccentBanner,
  LessonInstructions,
  LessonPlayerFrame,
  PictureAndText,
  TranslatableHTML,
  TranslatableText2,
} from '../../../frame';
import { useActivityContext, useCompleteOnShow } from '../../../state';
import { VocabularyDisplay } from './VocabularyDisplay';

/** The opening page of a lesson: what it is about and the words it brings. */
export const TitleActivity = () => {
  const { t } = useTranslation();
  const isComplete = useCompleteOnShow();
  const { title, image, vocabulary, objective, summary, ...translations } =
    useActivityContext().currentActivity;
  return (
    <LessonPlayerFrame isButtonStuck={false} showContinueButton={isComplete}>
      <LessonAccentBanner>
        <LessonInstructions style={styles.title}>{title}</LessonInstructions>
      </LessonAccentBanner>
      <PictureAndText isText imageUrl={image} style={{ marginTop: mediaQueryValues().small }}>
        <View style={[maxWidthBox, fillsRoom, styles.content]}>
          <TranslatableText2
            translation={translations.objectiveTranslation}
            style={styles.objective}
          >
            {objective}
          </TranslatableText2>
          <TranslatableHTML translation={translations.summaryTranslation} style={styles.summary}>
            {summary}
          </TranslatableHTML>
          {!!vocabulary && (
            <ThemedView type="primaryLight" style={styles.vocabulary}>
              <ThemedText2 fontWeightStyle="bold" fontSize={12} style={styles.label}>
                {t('vocabulary')}
              </ThemedText2>
              <VocabularyDisplay vocabulary={vocabulary} />
            </ThemedView>
          )}
        </View>
      </PictureAndText>
    </LessonPlayerFrame>
  );
};

const styles = StyleSheet.create({
  title: { fontSize: 30 },
  content: { paddingHorizontal: 16 },
  objective: { marginTop: 24, lineHeight: 22 },
  summary: { marginTop: 8 },
  /** With its padding the label stands 24 below the text. */
  vocabulary: { marginTop: 12, padding: 12, borderRadius: 20 },
  label: { marginBottom: 12, marginHorizontal: 8 },
});
