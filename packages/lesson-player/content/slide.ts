/**
 * A step of a slide. Content may skip a number, so lists of steps and options can have empty
 * places.
 */
export type ActivityStep = {
  text?: string;
  textTranslation?: string;
  /** A flag where the step asks for true or false. */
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

/** A stretch of a text that is lit while its sound plays. */
export type TextAudioPart = { text?: string; audio?: string; seconds?: number | string };

/** One activity of a lesson, as the player and the activities read it. */
export type ActivitySlide = {
  /** Picks the component that plays it. */
  type?: string;
  templateName?: string;
  projectId?: string;
  elementId?: string;
  /** Its line in the lesson index. */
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
  imagen?: string;
  correctImage?: string;
  audio?: string;
  textAudio?: string;
  textAudioParts?: (TextAudioPart | undefined)[];
};
