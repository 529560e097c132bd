/**
 * A step of a slide. The content numbers its steps and options. If it skips a number, the list has `undefined`
 * in that place.
 */
export type ActivityStep = {
  text?: string;
  textTranslation?: string;
  /** A boolean for true-or-false questions. */
  answer?: string | boolean;
  answerTranslation?: string;
  options?: (string | undefined)[];
  optionsTranslation?: (string | undefined)[];
  question?: string;
  feedback?: string;
  feedbackTitle?: string;
  hint?: string;
  maxHints?: number | string;
  chunks?: string;
  title?: string;
  titleAudio?: string;
  audio?: string;
  textAudio?: string;
  textAudioParts?: (TextAudioPart | undefined)[];
  image?: string;
  word?: string;
  wordAudio?: string;
  definition?: string;
  definitionAudio?: string;
  incorrectImage?: string;
  incorrectAnswer?: string;
  speaker?: string;
  line?: string;
  lineTranslation?: string;
};

/** A part of a text that is highlighted while its sound plays. */
export type TextAudioPart = { text?: string; audio?: string; seconds?: number | string };

/** A slide of a lesson. `formatActivityData` creates it from a record of the content service. */
export type ActivitySlide = {
  /** Determines the component that plays the slide. */
  type?: string;
  templateName?: string;
  projectId?: string;
  elementId?: string;
  /** The title in the lesson index. */
  name?: string;
  steps?: (ActivityStep | undefined)[];
  trueBeginner?: boolean | string;
  instructions?: string;
  instructionsTranslation?: string;
  text?: string;
  textTranslation?: string;
  title?: string;
  question?: string;
  word?: string;
  objective?: string;
  objectiveTranslation?: string;
  summary?: string;
  summaryTranslation?: string;
  vocabulary?: string;
  transcription?: string;
  transcriptionTranslation?: string;
  correctAnswer?: string;
  correctFeedback?: string;
  distractor?: string;
  url?: string;
  image?: string;
  /** The image of `ReadingListening` slides, which don't use `image`. */
  imagen?: string;
  correctImage?: string;
  audio?: string;
  textAudio?: string;
  textAudioParts?: (TextAudioPart | undefined)[];
};
