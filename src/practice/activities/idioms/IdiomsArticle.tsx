import { LOW_WINDOW, PAGE_WIDTH, space, useReducedMotion } from '@talkvane/themes';
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, useWindowDimensions, type ScrollViewInstance } from 'react-native';
import { useConfigContext } from '../../../config';
import { Colors, PageContent } from '../../../ui';
import { ActivityActionButton } from '../../../ui/activity';
import { ArticleText } from '../ArticleText';
import type { Article } from '../content';
import { IdiomsQuestions } from '../quiz/ArticleQuestions';

type Props = {
  article: Article;
  isStarted: boolean;
  startActivity: () => void;
  onLastAnswer: () => void;
  markAsComplete: () => void;
};

export const IdiomsArticle = ({
  article,
  isStarted,
  startActivity,
  onLastAnswer,
  markAsComplete,
}: Props) => {
  const { config } = useConfigContext();
  const prefersReducedMotion = useReducedMotion();
  const { width, height } = useWindowDimensions();
  const isLow = height < LOW_WINDOW && width > PAGE_WIDTH;
  const scrollViewRef = useRef<ScrollViewInstance>(null);
  const imageHeight = useRef(0);
  // Scrolls to the questions, because they are below the image, and small windows can't show both.
  useEffect(() => {
    if (!isStarted) return;
    const frame = requestAnimationFrame(() =>
      scrollViewRef.current?.scrollTo({
        y: imageHeight.current + space.m,
        animated: !prefersReducedMotion,
      }),
    );
    return () => cancelAnimationFrame(frame);
  }, [isStarted, prefersReducedMotion]);
  return (
    <>
      <PageContent ref={scrollViewRef} tabIndex={0} contentContainerStyle={styles.page}>
        <Image
          source={{ uri: `${config.s3LessonsBucket}/images/${article.image}` }}
          onLayout={({ nativeEvent }) => {
            imageHeight.current = nativeEvent.layout.height;
          }}
          style={[styles.image, isLow && styles.lowImage]}
        />
        <ArticleText article={article} isHidden={isStarted} />
        {isStarted && (
          <IdiomsQuestions
            scrollViewRef={scrollViewRef}
            questions={article.questions}
            onLastAnswer={onLastAnswer}
            complete={markAsComplete}
          />
        )}
      </PageContent>
      <ActivityActionButton title="Start" visible={!isStarted} onPress={startActivity} />
    </>
  );
};

const styles = StyleSheet.create({
  page: { gap: space.m },
  image: {
    margin: -space.m,
    marginBottom: 0,
    aspectRatio: 1.5,
    backgroundColor: Colors.primaryLight,
  },
  /** In the low window of a laptop, a higher image would push the explanation out of view. */
  lowImage: { aspectRatio: 2 },
});
