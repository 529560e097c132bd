import { isWebPage } from '@talkvane/services';
import axios, { AxiosError } from 'axios';

// Whoever asks for the HTTP client gets it from here, see metro.config.js. A start without a sign-in
// doesn't: a browser would show the log-in later.
export * from 'axios';
export default axios;

// No screen waits for good for an answer that got lost. An upload sets a longer time of its own.
axios.defaults.timeout = 20_000;

// Some services write null for what a record doesn't have. Types and defaults know only what isn't there.
axios.defaults.parseReviver = function (key, value) {
  const isField = key !== '' && !Array.isArray(this);
  return value === null && isField ? undefined : value;
};

axios.interceptors.response.use((answer) => {
  const { data, config, request } = answer;
  if (!isWebPage(data)) return answer;
  throw new AxiosError(
    'A page came in place of an answer',
    AxiosError.ERR_NETWORK,
    config,
    request,
  );
});
