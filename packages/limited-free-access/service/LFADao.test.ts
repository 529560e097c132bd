import { respondLate } from '../../../school/testing';
import { LFADao } from './LFADao';

test.each([
  ['an account', () => LFADao.saveUserData('prod', {} as never, 'token')],
  ['a code', () => LFADao.phoneVerification('prod', 'token', '2025550143', 'us')],
  ['an account deletion', () => LFADao.requestLFAAccountRemoval('prod', 'token', 'contact-1')],
])('a request for %s succeeds even if the server takes 25 seconds', async (_what, sendRequest) => {
  respondLate({});
  await expect(sendRequest()).resolves.not.toThrow();
});
