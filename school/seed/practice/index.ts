import { industryItems } from '../industry';
import { shortNews } from './short-news';
import { videoItems } from './videos';

/** A short activity on the home screen. */
export type PracticeItem = {
  id: number;
  type: 'DAILY_NEWS' | 'IDIOMS' | 'INDUSTRY' | 'PRONUNCIATIONS' | 'VIDEOS';
  title: string;
  description: string;
  /** The name of an image in `school/media/lessons/commons/resources/images`, without its extension. */
  picture?: string;
  /** The path of an image from the content generator. Items have either this image or a `picture`. */
  image?: string;
  /** The app only reads the `q` parameter of this URL, which is the id of a news article or idiom. */
  url?: string;
  /** The id of the activity at its provider. */
  mediaData?: string;
  topics?: string[];
  industry?: string;
};

const page = (type: string, q: string) =>
  `http://learn.school.localhost:4700/practice/${type}?q=${q}`;

/** Items of the same type are in the order in which students see them. */
export const practiceItems: PracticeItem[] = [
  {
    id: 9101,
    type: 'DAILY_NEWS',
    title: 'Small libraries, big ideas',
    description: 'Books in a telephone box, and books that come by boat.',
    picture: 'library',
    url: page('news', 'small-libraries'),
  },
  {
    id: 9102,
    type: 'DAILY_NEWS',
    title: 'Sleep well',
    description: 'An office that sleeps after lunch, and a class without phones.',
    picture: 'home',
    url: page('news', 'good-sleep'),
  },
  {
    id: 9103,
    type: 'DAILY_NEWS',
    title: 'Good food, good stories',
    description: "A soup with a history, and yesterday's bread.",
    picture: 'food',
    url: page('news', 'street-food'),
  },
  {
    id: 9104,
    type: 'DAILY_NEWS',
    title: 'Wild neighbors',
    description: 'Who is under the seat on the last train?',
    picture: 'nature',
    url: page('news', 'wild-neighbors'),
  },
  {
    id: 9201,
    type: 'IDIOMS',
    title: 'A piece of cake',
    description: 'When something is really easy.',
    picture: 'meal-cake',
    url: page('idioms', 'piece-of-cake'),
  },
  {
    id: 9202,
    type: 'IDIOMS',
    title: 'Under the weather',
    description: "When you don't feel so well.",
    picture: 'rain',
    url: page('idioms', 'under-the-weather'),
  },
  {
    id: 9203,
    type: 'IDIOMS',
    title: 'Break the ice',
    description: 'When people meet for the first time.',
    picture: 'hello',
    url: page('idioms', 'break-the-ice'),
  },
  {
    id: 9204,
    type: 'IDIOMS',
    title: 'Cost an arm and a leg',
    description: 'When the price is much too high.',
    picture: 'shopping',
    url: page('idioms', 'cost-an-arm-and-a-leg'),
  },
  {
    id: 9205,
    type: 'IDIOMS',
    title: 'Once in a blue moon',
    description: 'When something almost never happens.',
    picture: 'stars',
    url: page('idioms', 'once-in-a-blue-moon'),
  },
  {
    id: 9301,
    type: 'PRONUNCIATIONS',
    title: 'Think and this',
    description: 'Two sounds, one spelling: put your tongue between your teeth.',
    picture: 'people',
    mediaData: 'sounds/th-sounds',
  },
  {
    id: 9302,
    type: 'PRONUNCIATIONS',
    title: 'Ship or sheep?',
    description: 'A short sound and a long one.',
    picture: 'ship-sheep',
    mediaData: 'short-long-i',
  },
  {
    id: 9303,
    type: 'PRONUNCIATIONS',
    title: 'Worked, played, wanted',
    description: 'Three ways to say the end of a word.',
    picture: 'work',
    mediaData: 'endings/past-ed',
  },
  {
    id: 9304,
    type: 'PRONUNCIATIONS',
    title: 'Questions that rise and fall',
    description: 'Let your voice show that you are asking.',
    picture: 'media',
    mediaData: 'questions',
  },
  ...Object.entries(shortNews).map(([name, { title, shortdesc, picture }], index) => ({
    id: 9110 + index,
    type: 'DAILY_NEWS' as const,
    title,
    description: shortdesc,
    picture,
    url: page('news', name),
  })),
  ...videoItems,
  ...industryItems,
];
