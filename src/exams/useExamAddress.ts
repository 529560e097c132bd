import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { useConfigContext } from '../config';
import { useLoginContext } from '../session';

type Values = Record<string, string | number | boolean | undefined>;

/**
 * The address that an exam opens with, once `isReady`. From then on it stays: with a renewed token
 * or a new level the page would load again, and the answers would be gone. So the token must last.
 */
export const useExamAddress = (page: string, values: Values, isReady = true) => {
  const { config, preferredLang } = useConfigContext();
  const { getLastingToken } = useLoginContext();
  const [address, setAddress] = useState<string>();
  const { data: token } = useQuery({
    queryKey: ['exam-token'],
    queryFn: getLastingToken,
    staleTime: Infinity,
    gcTime: 0,
  });
  if (!address && isReady && token) {
    const query = Object.entries({ token, lang: preferredLang, ...values });
    setAddress(
      `${config.learnosityServiceUrl}/${page}?${query.map(([name, value]) => `${name}=${value}`).join('&')}`,
    );
  }
  return address;
};
