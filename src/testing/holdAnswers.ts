import type { School } from '../../school/school';

/** Keeps back what the school answers on a path, until the test calls what this returns. */
export const holdAnswers = (school: School, path: string) => {
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  const { fetch } = school;
  jest.spyOn(school, 'fetch').mockImplementation(async (request) => {
    const answer = await fetch(request);
    if (new URL(request.url).pathname.startsWith(path)) await released;
    return answer;
  });
  return release;
};
