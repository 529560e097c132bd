import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { openExternalPage } from '@talkvane/components';
import type { LiveClassLesson } from '@talkvane/services';
import { FREE_FORM_LESSON_UUID } from '@talkvane/shared-types';
import { BodyText, Colors, FontAwesomePro, useColors } from '../../ui';
import { useLessonsWithFreeTopic } from '../../live-classes/data/useLessonsWithFreeTopic';

/** Props of a sign-up step. The chosen lesson is `null` after a restart of the app. */
export type StepProps = { privateClassId: number; selectedPrivateClassLessonId: number | null };

export const useChosenLesson = (selectedPrivateClassLessonId: number | null) => {
  const { lessonsWithFreeTopic } = useLessonsWithFreeTopic();
  return lessonsWithFreeTopic?.find(({ id }) => id === selectedPrivateClassLessonId);
};

type Props = { lesson?: LiveClassLesson };

/** The lower part of a card: the lesson's name and a link to its slides. */
export const ChosenLesson = ({ lesson }: Props) => (
  <>
    {lesson && (
      <BodyText size="section" color={Colors.onPrimary} centered style={styles.name}>
        {lesson.displayName}
      </BodyText>
    )}
    <DownloadSlidesButton lesson={lesson} />
  </>
);

const DownloadSlidesButton = ({ lesson }: Props) => {
  const { t } = useTranslation();
  const { primary, background } = useColors();
  const url = lesson?.lessonMaterialUrl;
  // Without a link to the slides, adds space below the lesson's name.
  if (!url || lesson.uuid === FREE_FORM_LESSON_UUID) return <View style={styles.end} />;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => openExternalPage(url)}
      style={[styles.slides, { borderTopColor: primary }]}
    >
      <BodyText size="small" color={Colors.background} style={styles.link}>
        {t('vtapp.studybundle.pc.confirmLesson.downloadSlides')}
      </BodyText>
      <FontAwesomePro name="download" size={12} color={background} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  name: { paddingHorizontal: 16 },
  end: { height: 8 },
  slides: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minHeight: 44,
    borderTopWidth: 1,
  },
  link: { fontWeight: 'bold', fontStyle: 'italic', textDecorationLine: 'underline' },
});
