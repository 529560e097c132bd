import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Portal } from 'react-native-paper';
import {
  formatActivityData,
  LessonPlayer,
  LessonPlayerProvider,
  PlayerViewerType,
  type ActivitySlide,
} from '@talkvane/lesson-player';
import { ENVIRONMENT, serviceUrl } from '@talkvane/platform';

export const group = 'Lesson player';
export const title = 'Lesson from the school';

/**
 * `?lesson=12/200&bookmark=3&language=es&viewer=ISC` before the "#" choose the lesson, where it
 * starts, the language, and the compact viewer, which phones get anyway.
 */
const options = new URLSearchParams(window.location.search);
const language = options.get('language') ?? 'es';
const content = `${serviceUrl('prod', 'activities')}/content_generator_v2`;

const loadLesson = async (): Promise<ActivitySlide[]> => {
  const [project, lesson] = (options.get('lesson') ?? '12/1').split('/');
  const response = await fetch(`${content}/${project}/lessons/${lesson}/index.json`);
  const { slides } = await response.json();
  return slides.map((record: Record<string, unknown>) =>
    formatActivityData(record, language, `${content}/${record.projectId}/${record.elementId}`),
  );
};

const config = {
  environment: ENVIRONMENT.PROD,
  preferredLang: language,
  isTranslationButtonEnabled: true,
  showTranslationButton: true,
  studentInfo: { id: 1001, name: 'Maria Lopez', contactId: 'contact-1001' },
};

export const Page = () => {
  const { width } = useWindowDimensions();
  const [slides, setSlides] = useState<ActivitySlide[]>();
  const [ending, setEnding] = useState<string>();
  useEffect(() => {
    loadLesson().then(setSlides);
  }, []);
  const isCompact = options.get('viewer') === 'ISC' || (!options.has('viewer') && width < 600);

  return (
    <Portal>
      <View style={styles.window}>
        <LessonPlayerProvider config={config}>
          {ending && <Text style={styles.ending}>The lesson ended with: {ending}</Text>}
          {slides && !ending && (
            <LessonPlayer
              slides={slides}
              bookmark={Number(options.get('bookmark'))}
              viewerType={isCompact ? PlayerViewerType.ISC : PlayerViewerType.LESSON}
              navHeader={{ title: 'Food and drinks', breadcrumbTitle: 'Level 1, unit 4' }}
              finishLesson={setEnding}
            />
          )}
        </LessonPlayerProvider>
      </View>
    </Portal>
  );
};

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
  ending: { margin: 'auto', fontSize: 18 },
});
