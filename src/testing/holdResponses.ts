import type { School } from '../../school/school';

/** Holds back the school's responses on a path until the test calls the returned function. */
export const holdResponses = (school: School, path: string) => {
  let release = () => {};
  const released = new Promise<void>((done) => {
    release = done;
  });
  const { fetch } = school;
  jest.spyOn(school, 'fetch').mockImplementation(async (request) => {
    const response = await fetch(request);
    if (new URL(request.url).pathname.startsWith(path)) await released;
    return response;
  });
  return release;
};
