import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { PCLessonList } from '@talkvane/private-classes';
import { blueTheme, ThemeProvider, VtBlueTheme } from '@talkvane/themes';
import { useOpenFeedback } from '../useOpenFeedback';
import { BodyText, Colors, QueryView } from '../../ui';
import { useLessonsWithFreeTopic } from '../../live-classes/data/useLessonsWithFreeTopic';
import { useLiveClassContext } from '../../live-classes/state/LiveClassProvider';

export const PCLessonSelection = ({ privateClassId }: { privateClassId: number }) => {
  const { t } = useTranslation();
  const openFeedback = useOpenFeedback();
  const { selectedPrivateClassLessonId, selectPrivateClassLesson } = useLiveClassContext();
  const { query } = useLessonsWithFreeTopic();
  return (
    <>
      <BodyText aria-live="polite" size="section" color={Colors.onPrimary} style={styles.title}>
        {t('vtapp.studybundle.pc.selectLesson.button')}:
      </BodyText>
      <ScrollView nestedScrollEnabled style={styles.list}>
        <ThemeProvider theme={VtBlueTheme} styledTheme={blueTheme}>
          <QueryView query={query} skeleton={<PCLessonList />}>
            {(lessons) => (
              <PCLessonList
                lessons={lessons}
                origin="lesson-selector"
                selectedLessonId={selectedPrivateClassLessonId ?? undefined}
                onSelectLesson={(lessonId) => selectPrivateClassLesson(lessonId, privateClassId)}
                onPressFeedback={openFeedback}
              />
            )}
          </QueryView>
        </ThemeProvider>
      </ScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: 15 },
  list: { height: 500 },
});
