import { industryItems } from './industry';
import { videoItems } from './practice-videos';

/** A short activity of the home screen. */
export type PracticeItem = {
  id: number;
  type: 'DAILY_NEWS' | 'IDIOMS' | 'INDUSTRY' | 'PRONUNCIATIONS' | 'VIDEOS';
  title: string;
  description: string;
  /** A file of the lessons' pictures, without its ending. */
  picture?: string;
  /** A file of the generated lessons instead. */
  image?: string;
  url?: string;
  mediaData?: string;
  topics?: readonly string[];
  industry?: string;
};

/** Every activity, kind by kind, in the order in which students meet them. */
export const everyPracticeItem: PracticeItem[] = [
  ...videoItems,
  ...industryItems.map(({ content, ...item }) => ({
    ...item,
    type: 'INDUSTRY' as const,
    mediaData: content,
  })),
];
