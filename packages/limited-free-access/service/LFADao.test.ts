import axios, { AxiosError } from 'axios';
import { LFADao } from './LFADao';

test.each([
  ['account', () => LFADao.saveUserData('prod', {} as never, 'token')],
  ['code', () => LFADao.phoneVerification('prod', 'token', '2025550143', 'us')],
])('a newcomer hears of the %s that the school makes within 25 seconds', async (_what, ask) => {
  axios.defaults.timeout = 20_000;
  axios.defaults.adapter = async (config) => {
    if (config.timeout && config.timeout < 25_000) throw new AxiosError('timeout exceeded');
    return { data: 'made', status: 200, statusText: 'OK', headers: {}, config };
  };
  expect(JSON.stringify(await ask())).toMatch('made');
});
