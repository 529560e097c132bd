import type { School } from '../../school/school';

/**
 * Delays the school's responses to requests whose path begins with `path`, until the returned function is
 * called.
 */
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
