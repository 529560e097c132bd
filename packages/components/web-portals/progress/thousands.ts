import { Language } from '@talkvane/shared-types';

const pointLanguages: unknown[] = [Language.ES, Language.VI, Language.PT];

/** Adds thousands separators to a number, in the format of a language. */
export const addThousandSeparator = (value: number | string, language?: string) => {
  const [separator, decimalMark] = pointLanguages.includes(language) ? ['.', ','] : [',', '.'];
  const [whole, ...decimals] = `${value}`.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, separator), ...decimals].join(decimalMark);
};
