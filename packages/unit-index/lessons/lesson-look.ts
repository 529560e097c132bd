import type { StyledColors } from '@talkvane/themes';
import type { LessonCardState } from './lesson-state';

type Color = keyof StyledColors;
type Look = {
  glyph?: string;
  glyphColor?: Color;
  title: Color;
  tag: Color;
  /** Translation key of the button's label. Without it, the lesson has no button. */
  button?: string;
  buttonColor?: Color;
};

const open: Look = { title: 'dark1', tag: 'lightPrimary', buttonColor: 'primary' };
const current: Look = { ...open, glyph: 'circle', glyphColor: 'primary', title: 'primary' };
const blocked: Look = { glyph: 'lock', glyphColor: 'dark3', title: 'dark3', tag: 'light1' };

export const lessonLooks: Record<LessonCardState, Look> = {
  loading: { title: 'dark1', tag: 'transparent' },
  current: { ...current, button: 'unitIndex.lessonCardButton.start' },
  current_continue: { ...current, button: 'button.continue' },
  available: { ...open, button: 'unitIndex.lessonCardButton.takeIt' },
  done: {
    ...open,
    glyph: 'check',
    glyphColor: 'success',
    button: 'unitIndex.lessonCardButton.repeat',
    buttonColor: 'success',
  },
  blocked,
  blocked_progress: {
    ...blocked,
    button: 'unitIndex.lessonCardButton.isProgress',
    buttonColor: 'primary',
  },
};

export const isBlocked = (state: LessonCardState) =>
  state === 'blocked' || state === 'blocked_progress';
