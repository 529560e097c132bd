import axios from 'axios';
import { keepaliveOptions } from './index.web';

test('a request that outlives its tab only has headers that all servers allow', async () => {
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  await axios.post('http://school.example', {}, keepaliveOptions);
  const { headers } = send.mock.calls[0][0] as Request;
  send.mockRestore();
  expect([...headers.keys()]).toEqual(['accept', 'content-type']);
});
