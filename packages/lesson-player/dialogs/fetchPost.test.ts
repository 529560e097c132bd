import { fetchPost } from './fetchPost';

test('a question that the server accepts after 25 seconds counts as sent', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_address, init) =>
      new Promise((done, fail) => {
        init?.signal?.addEventListener('abort', () => fail(new Error('Aborted')));
        setTimeout(() => done(new Response('{}')), 25_000);
      }),
  );
  const sent = expect(fetchPost('http://school.localhost', '{}')).resolves.toMatchObject({
    ok: true,
  });
  await jest.advanceTimersByTimeAsync(25_000);
  await sent;
});
