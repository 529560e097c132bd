import { answerLate } from '../../../school/testing';
import { LFADao } from './LFADao';

test.each([
  ['an account', () => LFADao.saveUserData('prod', {} as never, 'token')],
  ['a code', () => LFADao.phoneVerification('prod', 'token', '2025550143', 'us')],
  ['a removal', () => LFADao.requestLFAAccountRemoval('prod', 'token', 'contact-1')],
])('%s that the school takes 25 seconds for has not failed', async (_what, ask) => {
  answerLate({});
  await expect(ask()).resolves.not.toThrow();
});

test('a code that an empty answer speaks of was not sent', async () => {
  answerLate('');
  await expect(LFADao.phoneVerification('prod', 'token', '2025550143', 'us')).rejects.toThrow();
});
