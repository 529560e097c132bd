import axios, { type AxiosResponse } from 'axios';
import './httpClient';

const ask = (data: string) =>
  axios.get('http://school.example', {
    adapter: async (config) =>
      ({ data, status: 200, statusText: 'OK', headers: {}, config, request: {} }) as AxiosResponse,
  });

test.each(['<html>Accept our terms</html>', '\n<!DOCTYPE html>\n<html lang="en">'])(
  'a page in place of an answer means that the school was not reached: %j',
  async (page) => {
    await expect(ask(page)).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  },
);

test("what a record doesn't have isn't there, also if a service writes null for it", async () => {
  const { data } = await ask('{"title":null,"rows":[{"id":1,"name":null},null]}');
  expect(data).toStrictEqual({ rows: [{ id: 1 }, null] });
  expect((await ask('null')).data).toBeNull();
});

test.each(['', 'OK', '<p>A text of the school</p>'])('%j is an answer', async (text) => {
  expect((await ask(text)).data).toBe(text);
});
