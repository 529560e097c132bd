import { answerLate } from '../../../school/testing';
import { LFADao } from './LFADao';

test.each([
  ['an account', () => LFADao.saveUserData('prod', {} as never, 'token')],
  ['a code', () => LFADao.phoneVerification('prod', 'token', '2025550143', 'us')],
  ['a removal', () => LFADao.requestLFAAccountRemoval('prod', 'token', 'contact-1')],
])('%s that the school takes 25 seconds for has not failed', async (_what, ask) => {
  answerLate('made');
  await expect(ask()).resolves.not.toThrow();
});
