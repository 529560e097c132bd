import type { ActivitySlide, ActivityStep } from '../content/slide';
import { numberAsText } from './numberAsText';

/** A text of a slide or step. True beginners, who know no English yet, get its translation, if any. */
export const trueBeginnerStr = (
  record: ActivitySlide | ActivityStep = {},
  field = '',
  isTrueBeginner: boolean | string = false,
) => {
  const fields: Record<string, unknown> = { ...record };
  const text = numberAsText((isTrueBeginner && fields[`${field}Translation`]) || fields[field]);
  return typeof text === 'string' ? text : undefined;
};
