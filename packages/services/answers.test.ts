import { AxiosError, type AxiosResponse } from 'axios';
import {
  asList,
  asListOf,
  asPlaces,
  asRecord,
  isTurnedAway,
  isWebPage,
  servedCount,
} from './answers';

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

test.each([
  ['<!DOCTYPE html>', true],
  ['\n<!-- Guests --><html>', true],
  ['<?xml version="1.0"?><html>', true],
  ['<script>location = "/terms"</script>', true],
  ['<p>A text of the school</p>', false],
  ['', false],
  [{ text: '<p>' }, false],
])('%j is a page: %s', (answer, isPage) => expect(isWebPage(answer)).toBe(isPage));

test('an odd record costs its list nothing but itself', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const [one, two] = [{ id: 1 }, { id: 2 }];
  const served = [null, one, {}, { id: '1' }, two] as (typeof one)[];
  const list = asList(served, 'id');
  expect(list).toEqual([one, two]);
  expect(servedCount(list)).toBe(5);
  expect(asPlaces(served, 'id')).toEqual([undefined, one, undefined, two]);
});

test('a list is as good as any when it is empty, and a failure when all in it is odd', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(asList([], 'id')).toEqual([]);
  expect(() => asList([null, {}] as { id: number }[], 'id')).toThrow('without a sound entry');
});

type Board = { name?: string; rows?: { id: number }[] };

test.each<[Board, boolean]>([
  [{ rows: [] }, true],
  [{ name: 'Drivers' }, true],
  [{}, false],
  [{ unexpected: true } as Board, false],
  [[] as Board, false],
])('%j is a board with a name or rows: %s', (answer, isOne) => {
  const read = () => asRecord(answer, 'name', 'rows');
  if (isOne) expect(read()).toBe(answer);
  else expect(read).toThrow('without its');
});

test('a list that a service wrote as null, for there is nothing in it, is empty', () => {
  expect(asListOf({ rows: [{ id: 1 }] }, 'rows', 'id')).toEqual([{ id: 1 }]);
  expect(asListOf({} as Board, 'rows', 'id')).toEqual([]);
  expect(() => asListOf({ unexpected: true } as Board, 'rows')).toThrow('without its list');
  expect(() => asListOf('' as Board, 'rows')).toThrow('without its record');
});
