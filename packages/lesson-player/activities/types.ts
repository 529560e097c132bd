import type { ActivitySlide } from '../content/slide';

/**
 * Slide types of the template activities. DIB: blanks filled from menus. TIB: typed blanks. DND: words for
 * images. FOURSQ: one of four images. MC: multiple choice. TAB: word cards.
 */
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

export const VIDEO_RATIO_16_9 = 1.77777777;

/** The props of every activity. Everything else comes from `useActivityContext`. */
export type ActivityProps = {
  activity: ActivitySlide;
  /** "Finish" on the finish slide, else "Next". */
  completionButtonText: string;
  /** Whether this is the finish slide. */
  isLast: boolean;
};
