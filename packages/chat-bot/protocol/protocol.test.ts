import axios, { AxiosError } from 'axios';
import { connectToSchool } from '../../../school/testing';
import { makeToken } from '../../../school/tokens';
import { ChatBotAccountService } from './account';
import { ChatBotAudioService } from './audio';
import { ChatBotService } from './conversation';
import * as files from './recording-file';

const connect = () => {
  const school = connectToSchool();
  const token = makeToken(1001, 'contact-1001', school.now());
  axios.defaults.headers.common.Authorization = token;
  return school;
};
afterAll(() => delete axios.defaults.headers.common.Authorization);

test('a question gets an answer, and the history has both, the answer first', async () => {
  const school = connect();
  const question = 'My brother work in a bank & <b>he</b> likes it';
  const answer = await ChatBotService.postMessage('prod', question);
  expect(answer).toMatchObject({ role: 'bot', renderId: `bot_chat_${answer.id}` });
  expect(answer.message).toContain('My brother works');
  expect(answer).not.toHaveProperty('question');
  const { chats, next_page } = await ChatBotService.getConversation('prod', 1);
  expect(chats.slice(0, 2).map(({ message }) => message)).toEqual([answer.message, question]);
  expect(next_page).toBe(2);

  await ChatBotAccountService.putChatBotAccount(
    'prod',
    { firstName: 'Maria', preferredLang: 'en', levelId: 'x' },
    'contact-1001',
  );
  expect(school.requests.at(-1)?.body).toMatchObject({ full_name: 'Maria' });
});

test.each([
  [429, undefined, 'quota'],
  [503, undefined, 'server'],
  [404, undefined, 'bad_request'],
  // An HTML page comes from a proxy, not from the AI tutor. Its status therefore counts as a server error.
  [429, '<html><title>Too many requests</title></html>', 'server'],
  [404, '<!-- proxy -->', 'server'],
  [401, undefined, 'server'],
  [408, undefined, 'server'],
  [200, null, 'server'],
  [200, { answer: '' }, 'server'],
])('a response with status %i and body %j is an error of type %s', async (status, body, type) => {
  connect().plan({ service: 'ai', path: '/chat/text', status, body });
  await expect(ChatBotService.postMessage('prod', 'Hi', 'https://x/1')).rejects.toMatchObject({
    name: 'RequestError',
    type,
    metadata: { question: 'Hi', privateAudioUrl: 'https://x/1' },
  });
});

test('a network error has the type "connection", and an empty question is not sent', async () => {
  const school = connect();
  axios.defaults.adapter = async (config) => {
    throw new AxiosError('Network Error', 'ERR_NETWORK', config, {});
  };
  await expect(ChatBotService.postMessage('prod', 'Hi')).rejects.toMatchObject({
    type: 'connection',
    message: 'Offline error',
  });
  await expect(ChatBotService.postMessage('prod', '')).rejects.toThrow(
    'environment or question is missing',
  );
  expect(school.requests).toEqual([]);
});

test('a recording that cannot be read is an error of type "unknown"', async () => {
  jest.spyOn(files, 'recordingFile').mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(ChatBotAudioService.sendAudio('prod', 'blob:gone')).rejects.toMatchObject({
    name: 'RequestError',
    type: 'unknown',
    metadata: { recordingUri: 'blob:gone' },
  });
});

test('a recording with an empty transcript is a bad request', async () => {
  jest.spyOn(files, 'recordingFile').mockResolvedValue(new Blob(['x']) as never);
  connect().plan({
    service: 'ai',
    path: '/chat/audio/transcript',
    status: 200,
    body: { text: ' ' },
  });
  await expect(ChatBotAudioService.sendAudio('prod', 'blob:silence')).rejects.toMatchObject({
    name: 'RequestError',
    type: 'bad_request',
  });
});
