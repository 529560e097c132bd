import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ActivitySlide } from '../content/slide';
import Player from '../Player';
import { LessonPlayerProvider } from '../provider';

/** Renders a lesson with this slide and another one after it. */
export const play = (slide: ActivitySlide, next: ActivitySlide = { type: 'X' }) =>
  render(
    <LessonPlayerProvider config={{}}>
      <Player slides={[slide, next]} viewerType="LESSON" />
    </LessonPlayerProvider>,
  );
export const button = (name: string) => screen.getByRole('button', { name });
export const has = (name: string) => !!screen.queryByRole('button', { name });
export const press = (...names: string[]) => names.forEach((name) => fireEvent.press(button(name)));
export const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
