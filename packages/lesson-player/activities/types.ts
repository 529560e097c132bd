import type { ActivitySlide } from '../content/slide';

/** Slide types of the template activities. */
export const TemplateType = {
  DIB: 'DIB',
  DIB_EXTENDED: 'DIB - EXTENDED',
  TIB: 'TIB',
  TIB_EXTENDED: 'TIB - EXTENDED',
  TITLE: 'TITLE',
  TITLE_EXTENDED: 'TITLE - EXTENDED',
  FOURSQ: '4SQ',
  FOURSQ_EXTENDED: '4SQ - EXTENDED',
  LEARNING: 'LEARNING',
  LEARNING_EXTENDED: 'LEARNING - EXTENDED',
  DIALOG: 'DIALOG',
  DIALOG_EXTENDED: 'DIALOG - EXTENDED',
  MC: 'MC',
  MC_EXTENDED: 'MC - EXTENDED',
  UNSCRAMBLE: 'UNSCRAMBLE',
  UNSCRAMBLE_EXTENDED: 'UNSCRAMBLE - EXTENDED',
  DND: 'DND',
  DND_EXTENDED: 'DND - EXTENDED',
  TAB: 'TAB',
  TAB_EXTENDED: 'TAB - EXTENDED',
} as const;
export type TemplateType = (typeof TemplateType)[keyof typeof TemplateType];

/** Width to height of the activities' videos. */
export const VIDEO_RATIO_16_9 = 1.77777777;

/** What every activity is given; the rest it reads from the lesson's context. */
export type ActivityProps = {
  activity: ActivitySlide;
  /** "Finish" on the finish slide, else "Next". */
  completionButtonText: string;
  /** Whether this is the finish slide. */
  isLast: boolean;
};
