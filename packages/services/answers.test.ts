import { AxiosError, type AxiosResponse } from 'axios';
import { isTurnedAway } from './answers';

test.each([
  [401, true],
  [403, true],
  // A gateway's, while the service behind it restarts.
  [404, false],
  [503, false],
])('an answer of %d ends a sign-in: %s', (status, isOver) => {
  const response = { status } as AxiosResponse;
  expect(isTurnedAway(new AxiosError('', '', undefined, undefined, response))).toBe(isOver);
});
