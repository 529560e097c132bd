/** A lesson of the older format: a flat list of slides of different types. */
export type SlideLesson = {
  id: string;
  /** The lesson's number, or "A" for the unit's assessment. */
  lesson: string;
  /** File name of the image on the title slides. */
  background?: string;
  slides: LessonSlide[];
};

/** A slide has only the fields that its type needs. Images and sounds are file names. */
export type LessonSlide = {
  /** Position in the lesson, starting at 1. */
  slide: number;
  type: string;
  title?: string;
  objective?: string;
  /** The summary as HTML. */
  summary?: string;
  vocab?: string;
  instructions?: string;
  /** HTML text. Underlined parts are the answers of blanks, or the words of a sentence to put in order. */
  text?: string;
  audio?: string;
  image?: string;
  question?: string;
  word?: string;
  answers?: SlideAnswer[];
  images?: SlideImage[];
  dialog?: DialogLine[];
  tabs?: WordCard[];
};

/** A multiple-choice answer (`answer`, `correct`), or an image with its word (`image`, `word`). */
export type SlideAnswer = { answer?: string; correct?: string; word?: string; image?: string };
export type SlideImage = { image: string; correct?: string };
export type DialogLine = { speaker: string; line: string };
export type WordCard = { word: string; definition: string; image?: string; wordaudio?: string };

export enum LessonSlideType {
  Title = 'title',
  ReviewTitle = 'reviewtitle',
  Tab = 'tab',
  Dialog = 'dialog',
  DragAndDrop = 'dnd',
  Learning = 'learning',
  DragInBlank = 'dib',
  TypeInBlank = 'tib',
  MultipleChoice = 'mc',
  SentenceUnscramble = 'unscramble',
  FourSquare = '4sq',
  Writing = 'writing',
}

export const LessonSlideTypeTitle: Record<string, string | undefined> = {
  [LessonSlideType.Title]: 'Title',
  [LessonSlideType.ReviewTitle]: 'Review Title',
  [LessonSlideType.Tab]: 'Tab',
  [LessonSlideType.Dialog]: 'Dialog',
  [LessonSlideType.DragAndDrop]: 'Drag and Drop',
  [LessonSlideType.Learning]: 'Learning',
  [LessonSlideType.DragInBlank]: 'Drag in Blank',
  [LessonSlideType.TypeInBlank]: 'Type in Blank',
  [LessonSlideType.MultipleChoice]: 'Multiple Choice',
  [LessonSlideType.SentenceUnscramble]: 'Sentence Unscramble',
  [LessonSlideType.FourSquare]: 'Four Square',
  [LessonSlideType.Writing]: 'Writing',
};

/**
 * A slide calls this function when the student may continue. `simple` means that the slide has no question.
 * `skip` shows the next slide at once.
 */
export type CompleteSlide = (simple?: boolean, skip?: boolean) => void;

export type SlideProps = { slide: LessonSlide; completeSlide: CompleteSlide };
