import type { ActivitySlide, ActivityStep } from '../content/slide';
import { numberAsText } from './numberAsText';

const isText = (option: unknown) => typeof option === 'string' && option !== '';

/**
 * Returns a step's right answer, and its options, which include the right answer. True beginners see both
 * translated, unless one of the translations is missing.
 */
export const stepChoices = (
  { answer, answerTranslation, options, optionsTranslation }: ActivityStep = {},
  isTrueBeginner: ActivitySlide['trueBeginner'] = false,
) => {
  const isTranslated = !!isTrueBeginner && !!answerTranslation && !!optionsTranslation;
  const right = `${(isTranslated ? answerTranslation : answer) ?? ''}`;
  const wrong = (isTranslated ? optionsTranslation : options) ?? [];
  return { answer: right, options: [right, ...wrong].map(numberAsText).filter(isText) as string[] };
};
