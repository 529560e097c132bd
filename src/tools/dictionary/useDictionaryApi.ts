import { asList } from '@talkvane/services';
import axios from 'axios';
import { useConfigContext } from '../../config';
import { useFetchPromise } from '../../session';
import type { DictionaryWordResult } from './entry';

type DictionaryMatch = { word: string; score: number };

export const useDictionaryApi = () => {
  const { thirdpartyService } = useConfigContext().config;
  const [definitions, fetchDefinitions] = useFetchPromise(async (word: string) => {
    const { data } = await axios.get<{ results?: DictionaryWordResult[] } | null>(
      `${thirdpartyService}/dictionary/definitions`,
      { params: { word } },
    );
    return data?.results ? asList(data.results) : null;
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
