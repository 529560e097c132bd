import type { ActivitySlide, ActivityStep } from '../content/slide';

/** A text of a slide or step; true beginners read its translation where there is one. */
export const trueBeginnerStr = (
  record: ActivitySlide | ActivityStep = {},
  field = '',
  isTrueBeginner: boolean | string = false,
) => {
  const fields: Record<string, unknown> = { ...record };
  const text = (isTrueBeginner && fields[`${field}Translation`]) || fields[field];
  return typeof text === 'string' ? text : undefined;
};
