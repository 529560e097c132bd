import { reportOnce } from '@talkvane/platform';
import { asList } from '@talkvane/services';
import type { CourseStatusType } from '../../lessons/course-status';

/** A short activity of the home screen, as far as the screens that play it read it. */
export type PracticeItem = {
  id: number | string;
  title?: string;
  status?: CourseStatusType;
  url?: string;
  mediaData?: string;
};

export type ArticleQuestion = {
  questionText: string;
  /** A passage in HTML that belongs to this question alone. */
  additionalArticleText?: string;
  answers: { answer: string; isCorrect: boolean }[];
};

export type Article = {
  title: string;
  shortDescription: string;
  /** The picture's file among those of the lessons. */
  image: string;
  /** HTML. */
  article: string;
  questions: ArticleQuestion[];
};

type ServedSlide = {
  type: string;
  title?: string;
  shortdesc?: string;
  image?: string;
  article?: string;
  question?: string;
  text?: string;
  answers?: { answer: string; correct: string }[];
};

type ServedEntry = { type?: string; slides: ServedSlide[] };

const readArticle = (slides: ServedSlide[], articleType: string, questionType: string): Article => {
  const slide = slides.find(({ type }) => type === articleType);
  if (!slide) throw new Error('The activity came without its article');
  return {
    title: slide.title ?? '',
    shortDescription: slide.shortdesc ?? '',
    image: slide.image ?? '',
    article: slide.article ?? '',
    questions: slides
      .filter(({ type }) => type === questionType)
      .map(({ question = '', text, answers }) => ({
        questionText: question,
        additionalArticleText: text,
        answers: (answers ?? []).map(({ answer, correct }) => ({
          answer,
          isCorrect: correct === 'yes',
        })),
      }))
      // Without a right answer nobody could ever get past it.
      .filter((question) => question.answers.some(({ isCorrect }) => isCorrect)),
  };
};

const newsTypes = ['dailynews', 'dailynews2'];

/** An article that can't be read costs none of the others; it fails when that leaves none. */
export const readNews = (entries: ServedEntry[]) => {
  const news = asList(entries).filter(({ type = '' }) => newsTypes.includes(type));
  const articles = news.flatMap(({ slides }) => {
    try {
      return readArticle(slides, 'dailynewsarticle', 'dailynewsmc');
    } catch (error) {
      reportOnce(error as Error);
      return [];
    }
  });
  if (news.length && !articles.length) throw new Error('The news came without an article');
  return articles;
};

export const readIdioms = ({ slides }: ServedEntry) =>
  readArticle(slides, 'idiomsarticle', 'idiomsmc');

/** What the item's address names as its content. */
export const contentNameOf = ({ url = '' }: PracticeItem) => {
  const name = new URL(url).searchParams.get('q');
  if (!name) throw new Error('No query found');
  return name;
};

/**
 * The end of a content address. Names come from outside and go along with the student's token, so
 * they may lead deeper but nowhere else.
 */
export const contentPath = (name: string) => {
  if (name.split('/').some((part) => /^\.\.?$/.test(part))) {
    throw new Error('That is no name of an activity');
  }
  // Browsers drop tabs and line ends from addresses, and take a backslash for a slash.
  return name.replace(/[?#%\\\t\r\n]/g, encodeURIComponent);
};
