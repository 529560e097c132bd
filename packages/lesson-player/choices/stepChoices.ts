import type { ActivitySlide, ActivityStep } from '../content/slide';
import { numberAsText } from './numberAsText';

const isText = (option: unknown) => typeof option === 'string' && option !== '';

/**
 * A step's options and its right answer, both in the same language, so that one option always matches. True
 * beginners get the translations if both are translated.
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
