import { HtmlView } from '@talkvane/components';
import { BodyText, Colors, Heading } from '../../ui';
import type { Article } from './content';

/** An article's title, description and text. `isHidden` hides only the text. */
export const ArticleText = ({ article, isHidden }: { article: Article; isHidden?: boolean }) => (
  <>
    <Heading level="title">{article.title}</Heading>
    {!!article.shortDescription && (
      <BodyText color={Colors.onBackgroundAltSecondary}>{article.shortDescription}</BodyText>
    )}
    {!isHidden &&
      (article.article.trim() ? (
        <HtmlView html={article.article} />
      ) : (
        <BodyText>There is no text here yet.</BodyText>
      ))}
  </>
);
