import { asList, asRecord } from '@talkvane/services';
import axios from 'axios';
import { useConfigContext } from '../../config';
import { useFetchPromise } from '../../session';
import type { DictionaryWordResult } from './entry';

type DictionaryMatch = { word: string; score: number };

export const useDictionaryApi = () => {
  const { thirdpartyService } = useConfigContext().config;
  const [definitions, fetchDefinitions] = useFetchPromise(async (word: string) => {
    const { data } = await axios.get<{ results: DictionaryWordResult[] }>(
      `${thirdpartyService}/dictionary/definitions`,
      { params: { word } },
    );
    return asList(asRecord(data).results);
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
