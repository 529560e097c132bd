import {
  addLoadingBot,
  addLoadingBotAndUserMessage,
  addLoadingUserMessage,
  filterDuplicatedMessages,
  answerTo,
  mapConversationIntoSectionList,
  removeLoadingMessages,
  replaceLoadingBot,
} from './list';
import { addDateAndRenderIdToMessage, type ChatBotMessage } from './message';
import { recogniseMessages } from './recognise';

const served = (
  role: 'bot' | 'user',
  id: number,
  message: string,
  created_at = '2026-03-02T12:00:00Z',
): ChatBotMessage => addDateAndRenderIdToMessage({ id, role, type: 'chat', message, created_at });
const texts = (messages: ChatBotMessage[]) =>
  messages.map(({ role, loading, message }) => `${role}: ${loading ? '…' : message}`);

test('a spoken question, its text and its answer stand in the same two bubbles', () => {
  const old = served('bot', 1, 'Hi');
  const waiting = addLoadingUserMessage([old]);
  const asked = addLoadingBotAndUserMessage(waiting, 'How are you?', 'https://x/1');
  expect(texts(asked)).toEqual(['bot: …', 'user: How are you?', 'bot: Hi']);
  expect(asked[1]).toMatchObject({ renderId: waiting[0].renderId, audio_url: 'https://x/1' });
  const answered = replaceLoadingBot(asked, served('bot', 2, 'Fine!'));
  expect(texts(answered)).toEqual(['bot: Fine!', 'user: How are you?', 'bot: Hi']);
  expect(answered.map(({ animated }) => animated)).toEqual([true, false, false]);
  expect(answered[0]).toMatchObject({ id: 2, renderId: asked[0].renderId });
});

test('a failed question stays, and asking again adds only the dots', () => {
  const failed = removeLoadingMessages(addLoadingBotAndUserMessage([], 'Hello'));
  expect(texts(failed)).toEqual(['user: Hello']);
  expect(texts(addLoadingBot(failed))).toEqual(['bot: …', 'user: Hello']);
});

test('an earlier answer to the same words is none to the newest question', () => {
  const asked = addLoadingBotAndUserMessage([], 'Hello');
  const answered = replaceLoadingBot(asked, served('bot', 7, 'Hello you'));
  const again = addLoadingBotAndUserMessage(answered, 'Hello');
  const lists = [answered, again, removeLoadingMessages(again)];
  expect(lists.map((list) => answerTo(list, 'Hello')?.message)).toEqual([
    'Hello you',
    undefined,
    undefined,
  ]);
});

test('days stand behind their messages, also where those are scattered', () => {
  const now = new Date(2026, 2, 2, 18);
  const at = (day: number, id: number) =>
    served('bot', id, `${id}`, new Date(2026, 2, day, 9).toISOString());
  const sections = mapConversationIntoSectionList([at(2, 4), at(1, 3), at(2, 2)], now);
  expect(sections.map((one) => (typeof one === 'string' ? one : one.id))).toEqual([
    4,
    2,
    'progress.currentDay',
    3,
    new Date(2026, 2, 1).toLocaleDateString(),
  ]);
});

test('an answer stays with its question where the clocks are on either side of midnight', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 2, 0, 20) });
  const schoolTime = new Date(2026, 2, 1, 23, 20).toISOString();
  const asked = addLoadingBotAndUserMessage([served('bot', 1, 'Hi', schoolTime)], 'Hello');
  const answered = replaceLoadingBot(asked, served('bot', 7, 'Hello you', schoolTime));
  expect(mapConversationIntoSectionList(answered).slice(0, 3)).toEqual(answered);
  jest.useRealTimers();
});

describe('a history that comes after the talk', () => {
  const merge = (held: ChatBotMessage[], history: ChatBotMessage[]) => {
    const found = recogniseMessages(held, history);
    return filterDuplicatedMessages(found.held, found.fetched);
  };
  const now = () => new Date().toISOString();
  const older = served('bot', 1, 'Hi');

  test('shows nothing twice, and the same history again changes nothing', () => {
    const asked = addLoadingBotAndUserMessage([older], 'Hello');
    const held = replaceLoadingBot(asked, served('bot', 7, 'Hello you', now()));
    const history = [
      served('bot', 7, 'Hello you', now()),
      served('user', 7, 'Hello', now()),
      older,
      older,
      served('user', 0, 'Hello'),
    ];
    const merged = merge(held, history);
    expect(texts(merged)).toEqual(['bot: Hello you', 'user: Hello', 'bot: Hi', 'user: Hello']);
    expect(merged[1]).toMatchObject({ id: 7, renderId: held[1].renderId });
    const again = recogniseMessages(merged, history);
    expect(again).toEqual({ held: merged, fetched: [] });
  });

  test('brings the answer that got lost on the way to its question', () => {
    const held = removeLoadingMessages(addLoadingBotAndUserMessage([older], 'Hello'));
    const history = [
      served('bot', 7, 'Hello you', now()),
      served('user', 7, 'Hello', now()),
      older,
    ];
    expect(texts(merge(held, history))).toEqual(['bot: Hello you', 'user: Hello', 'bot: Hi']);
  });

  test('that was read before the answer was there shows the question once', () => {
    const asked = addLoadingBotAndUserMessage([older], 'Hello');
    const held = replaceLoadingBot(asked, served('bot', 7, 'Hello you', now()));
    const question = served('user', 7, 'Hello', now());
    const merged = merge(held, [question, older]);
    expect(texts(merged)).toEqual(['bot: Hello you', 'user: Hello', 'bot: Hi']);
    expect(merge(merged, [held[0], question, older])).toEqual(merged);
  });

  test('keeps apart what was only said in the same words', () => {
    const held = removeLoadingMessages(addLoadingBotAndUserMessage([], 'Hello'));
    const history = [served('bot', 7, 'Hello you'), served('user', 7, 'Hello')];
    expect(texts(merge(held, history))).toEqual(['user: Hello', 'bot: Hello you', 'user: Hello']);
  });
});
