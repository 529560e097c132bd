import axios, { AxiosError } from 'axios';

// No screen waits for good for an answer that got lost. An upload sets a longer time of its own.
axios.defaults.timeout = 20_000;

/**
 * Some networks answer everything with the page on which one accepts their terms, and call it a
 * success. Then the school was not reached.
 */
axios.interceptors.response.use((answer) => {
  const { data, config, request } = answer;
  if (typeof data !== 'string' || !/^\s*<(!doctype html|html)\b/i.test(data)) return answer;
  throw new AxiosError(
    'A page came in place of an answer',
    AxiosError.ERR_NETWORK,
    config,
    request,
  );
});
