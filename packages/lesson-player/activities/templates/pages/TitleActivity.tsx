import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { maxWidthBox, mediaQueryValues, ThemedText2 } from '../../../pieces';
import {
  LessonAccentBanner,
  LessonImage,
  LessonInstructions,
  LessonPlayerFrame,
  TranslatableHTML,
  TranslatableText2,
} from '../../../frame';
import { useActivityContext, useCompleteOnShow } from '../../../state';
import { VocabularyDisplay } from './VocabularyDisplay';

/** The title page of a lesson, with its objective and its new words. */
export const TitleActivity = () => {
  const { t } = useTranslation();
  const isComplete = useCompleteOnShow();
  const { title, image, vocabulary, objective, summary, ...translations } =
    useActivityContext().currentActivity;
  return (
    <LessonPlayerFrame showContinueButton={isComplete}>
      <LessonAccentBanner>
        <LessonInstructions style={styles.title}>{title}</LessonInstructions>
      </LessonAccentBanner>
      <LessonImage imageUrl={image} style={{ marginTop: mediaQueryValues().small }} />
      <View style={[maxWidthBox, styles.content]}>
        <TranslatableText2 translation={translations.objectiveTranslation} style={styles.objective}>
          {objective}
        </TranslatableText2>
        <TranslatableHTML translation={translations.summaryTranslation} style={styles.summary}>
          {summary}
        </TranslatableHTML>
        {!!vocabulary && (
          <>
            <ThemedText2 fontWeightStyle="bold" fontSize={12} style={styles.label}>
              {t('vocabulary')}
            </ThemedText2>
            <VocabularyDisplay vocabulary={vocabulary} />
          </>
        )}
      </View>
    </LessonPlayerFrame>
  );
};

const styles = StyleSheet.create({
  title: { fontSize: 30 },
  content: { paddingHorizontal: 16 },
  objective: { marginTop: 24, lineHeight: 22 },
  summary: { marginTop: 8 },
  label: { marginTop: 24, marginBottom: 12 },
});
