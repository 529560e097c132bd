import { AxiosError, type AxiosResponse } from 'axios';
import { isTurnedAway, isWebPage } from './answers';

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
