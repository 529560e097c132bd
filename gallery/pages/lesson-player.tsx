import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import {
  formatActivityData,
  LessonPlayer,
  LessonPlayerProvider,
  NextLessonButtonType,
  PlayerViewerType,
  type ActivitySlide,
} from '@talkvane/lesson-player';
import { ENVIRONMENT, serviceUrl } from '@talkvane/platform';

export const group = 'Lesson player';
export const title = 'Lesson from the school';
export const isFullScreen = true;

/**
 * Set these options in the URL before the "#", such as `?lesson=12/200&bookmark=3`:
 * - `lesson`: the lesson's project and number.
 * - `bookmark`: the index of the first slide.
 * - `language`: the language of the translations.
 * - `viewer=ISC`: the compact viewer, which is the default in narrow windows.
 * - `info=none`: no lesson details.
 * - `next`: the type of the button on the finish slide, such as `unit_index`.
 * - `bonus`: the referral bonus on the finish slide, such as `$25`.
 */
const options = new URLSearchParams(window.location.search);
const language = options.get('language') ?? 'es';
const content = `${serviceUrl('prod', 'activities')}/content_generator_v2`;

const loadLesson = async (): Promise<ActivitySlide[]> => {
  const [project, lesson] = (options.get('lesson') ?? '12/1').split('/');
  const response = await fetch(`${content}/${project}/lessons/${lesson}/index.json`);
  if (!response.ok) throw new Error(`The school responded with ${response.status}`);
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
  referralMessageElligible: options.has('bonus'),
  referralBonusAmount: options.get('bonus') ?? undefined,
  studentInfo: {
    id: 1001,
    name: 'Maria Lopez',
    contactId: 'contact-1001',
    image: `${serviceUrl('prod', 'lessons')}/commons/resources/images/people.jpg`,
  },
};

const queryClient = new QueryClient();

const lessonInfo = {
  id: 501,
  title: 'Food and drinks',
  subtitle: 'Unit 4',
  titleType: 'Lesson',
  description: 'Order a drink and something to eat, and ask for the price.',
  nextLessonButtonType: Object.values(NextLessonButtonType).find(
    (type) => type === options.get('next'),
  ),
};

export const Page = () => {
  const { width } = useWindowDimensions();
  const [slides, setSlides] = useState<ActivitySlide[]>();
  const [ending, setEnding] = useState<string>();
  const [failure, setFailure] = useState<string>();
  useEffect(() => {
    loadLesson().then(setSlides, ({ message }: Error) => setFailure(message));
  }, []);
  const isCompact = options.get('viewer') === 'ISC' || (!options.has('viewer') && width < 600);

  return (
    <View style={styles.window}>
      <QueryClientProvider client={queryClient}>
        <LessonPlayerProvider config={config}>
          {failure && <Text style={styles.ending}>{failure}</Text>}
          {ending && <Text style={styles.ending}>The lesson ended with: {ending}</Text>}
          {slides && !ending && (
            <LessonPlayer
              slides={slides}
              bookmark={Number(options.get('bookmark'))}
              viewerType={isCompact ? PlayerViewerType.ISC : PlayerViewerType.LESSON}
              navHeader={{ title: 'Food and drinks', breadcrumbTitle: 'Level 1, unit 4' }}
              lessonInfo={options.has('info') ? undefined : lessonInfo}
              finishLesson={setEnding}
            />
          )}
        </LessonPlayerProvider>
      </QueryClientProvider>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: 'white' },
  ending: { margin: 'auto', fontSize: 18 },
});
