import type { ActivitySlide, ActivityStep } from '../content/slide';
import { numberAsText } from './numberAsText';

const isText = (option: unknown) => typeof option === 'string' && option !== '';

/**
 * What a step offers and which of it is right. Both come in the same language, so that there is
 * always a right one: true beginners get the translations where answer and options have them.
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
