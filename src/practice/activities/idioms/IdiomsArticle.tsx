import { space } from '@talkvane/themes';
import { Image, StyleSheet } from 'react-native';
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
  onLastRight: () => void;
  markAsComplete: () => void;
};

export const IdiomsArticle = ({
  article,
  isStarted,
  startActivity,
  onLastRight,
  markAsComplete,
}: Props) => {
  const { config } = useConfigContext();
  return (
    <>
      <PageContent contentContainerStyle={styles.page}>
        <Image
          source={{ uri: `${config.s3LessonsBucket}/images/${article.image}` }}
          style={styles.picture}
        />
        <ArticleText article={article} isHidden={isStarted} />
        {isStarted && (
          <IdiomsQuestions
            questions={article.questions}
            onLastRight={onLastRight}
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
  picture: {
    width: '100%',
    maxHeight: 400,
    aspectRatio: 1.5,
    borderRadius: 14,
    backgroundColor: Colors.primaryLight,
  },
});
