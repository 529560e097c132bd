import type { StyledColors } from '@talkvane/themes';
import type { LessonCardState } from './lesson-state';

type Color = keyof StyledColors;
type Variant = {
  icon?: string;
  iconColor?: Color;
  title: Color;
  tag: Color;
  /** Translation key of the button's label. Without it, the lesson has no button. */
  button?: string;
  buttonColor?: Color;
};

const open: Variant = { title: 'dark1', tag: 'lightPrimary', buttonColor: 'primary' };
const current: Variant = { ...open, icon: 'circle', iconColor: 'primary', title: 'primary' };
const blocked: Variant = { icon: 'lock', iconColor: 'dark3', title: 'dark3', tag: 'light1' };

export const lessonVariants: Record<LessonCardState, Variant> = {
  loading: { title: 'dark1', tag: 'transparent' },
  current: { ...current, button: 'unitIndex.lessonCardButton.start' },
  current_continue: { ...current, button: 'button.continue' },
  available: { ...open, button: 'unitIndex.lessonCardButton.takeIt' },
  done: {
    ...open,
    icon: 'check',
    iconColor: 'success',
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
