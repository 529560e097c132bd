import { useLanguageProps } from '@talkvane/components';
import { hoverEffects, shadow, space, useDimension } from '@talkvane/themes';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useConfigContext } from '../../../config';
import { BodyText, Colors, FontAwesomePro, Heading, LoadingScreen, PageContent } from '../../../ui';
import { Progress } from '../../../ui/activity';
import { Grid } from '../../../ui/Grid';
import type { Article } from '../content';

const ArticleCard = ({
  article,
  isFinished,
  onPress,
}: {
  article: Article;
  isFinished: boolean;
  onPress: () => void;
}) => {
  const { config } = useConfigContext();
  const { isLargeScreen } = useDimension();
  const languageProps = useLanguageProps(article.title);
  return (
    <Pressable
      {...languageProps}
      {...hoverEffects.card}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.card}
    >
      <View style={[styles.cover, isLargeScreen && styles.tall]}>
        <Image
          source={{ uri: `${config.s3LessonsBucket}/images/${article.image}` }}
          style={styles.image}
        />
        {isFinished && (
          <View style={styles.overlay}>
            <FontAwesomePro
              role="img"
              accessibilityLabel="finished"
              name="check"
              size={35}
              color={Colors.success}
            />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Heading level="section">{article.title}</Heading>
        <BodyText size="small" color={Colors.onBackgroundAltSecondary}>
          {article.shortDescription}
        </BodyText>
      </View>
    </Pressable>
  );
};

type Props = {
  title: string;
  articles?: Article[];
  /** Indexes of the articles whose questions are answered. */
  finished: readonly number[];
  openArticle: (article: Article, index: number) => void;
};

export const DailyNewsContent = ({ title, articles, finished, openArticle }: Props) => {
  if (!articles) return <LoadingScreen />;
  return (
    <PageContent>
      <Heading level="title">{title}</Heading>
      <Progress current={finished.length} total={articles.length} style={styles.progress} />
      <Grid itemWidth={300}>
        {articles.map((article, index) => (
          <ArticleCard
            key={index}
            article={article}
            isFinished={finished.includes(index)}
            onPress={() => openArticle(article, index)}
          />
        ))}
      </Grid>
    </PageContent>
  );
};

const styles = StyleSheet.create({
  progress: { marginTop: space.s, marginBottom: space.l },
  card: { flex: 1, borderRadius: 14, backgroundColor: 'white', ...shadow.card },
  cover: {
    aspectRatio: 1.9,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    overflow: 'hidden',
    backgroundColor: Colors.primaryLight,
  },
  tall: { aspectRatio: 1.5 },
  image: { width: '100%', height: '100%' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  texts: { gap: space.xs, padding: space.m },
});
