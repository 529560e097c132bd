import { readAdAttribution } from '.';

jest.mock('expo', () => ({
  requireNativeModule: () => ({ getToken: async () => 'token' }),
}));

test('the ad behind an install is requested again until Apple knows the token', async () => {
  jest.useFakeTimers();
  const fetchMock = jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(new Response('', { status: 404 }))
    .mockResolvedValueOnce(new Response('{"attribution":true,"campaignId":7}'));
  const ad = readAdAttribution();
  await jest.advanceTimersByTimeAsync(4900);
  expect(fetchMock).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(100);
  expect(await ad).toMatchObject({ campaignId: 7 });
  expect(fetchMock.mock.calls[1][1]).toMatchObject({
    body: 'token',
    headers: { 'Content-Type': 'text/plain' },
  });
});
