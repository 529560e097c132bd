import { asListOf } from '@talkvane/services';
import axios, { isAxiosError } from 'axios';
import { useConfigContext } from '../../config';
import { useFetchPromise } from '../../session';
import type { DictionaryWordResult } from './entry';

type DictionaryMatch = { word: string; score: number };

export const useDictionaryApi = () => {
  const { thirdpartyService } = useConfigContext().config;
  /** Resolves to an empty list if the word isn't in the dictionary. */
  const [definitions, fetchDefinitions] = useFetchPromise(async (word: string) => {
    try {
      const { data } = await axios.get<{ results: DictionaryWordResult[] }>(
        `${thirdpartyService}/dictionary/definitions`,
        { params: { word } },
      );
      return asListOf(data, 'results', 'word');
    } catch (error) {
      if (isAxiosError(error) && error.response?.status === 404) return [];
      throw error;
    }
  });
  const [matches, fetchMatches] = useFetchPromise(async (word: string) => {
    const { data } = await axios.get<{ results?: DictionaryMatch[] } | null>(
      `${thirdpartyService}/dictionary/matches`,
      { params: { word } },
    );
    return data;
  });
  return { definitions, fetchDefinitions, matches, fetchMatches };
};
