import { arrayShuffle } from '../../../choices';
import { decodeBlank, extractBlanks } from './text';

const WORDS_PER_MENU = 4;

/** Creates a menu for each answer: the answer and up to three other words, shuffled. */
export const createMenus = (answers: string[], distractor?: string) => {
  const pool = [...answers, ...extractBlanks(distractor).map(decodeBlank)];
  return answers.map((answer) => {
    const others = arrayShuffle(pool.filter((word) => word !== answer));
    return arrayShuffle([answer, ...others.slice(0, WORDS_PER_MENU - 1)]);
  });
};
