import { fireEvent, render, screen } from '@testing-library/react-native';
import { School } from '../../../school/school';
import Player from '../Player';
import { LessonPlayerProvider } from './LessonPlayerProvider';
import i18n from './translation';

jest.useFakeTimers();

const school = new School('secret');
beforeAll(() => {
  // Removes the texts of the test setup, which would be used instead of the server's.
  delete i18n.options.resources;
  jest.spyOn(global, 'fetch').mockImplementation(async (url) => {
    return school.fetch(new Request(url as string));
  });
});

test('a change of language keeps the student on the current slide', async () => {
  const slides = [{ type: 'X' }, { type: 'DIALOG', steps: [{ line: 'Hello!' }] }];
  const lessonIn = (preferredLang: string) => (
    <LessonPlayerProvider config={{ environment: 'prod', preferredLang }}>
      <Player slides={slides} />
    </LessonPlayerProvider>
  );
  const { rerender } = render(lessonIn('en'));
  fireEvent.press(await screen.findByText('Next'));
  await screen.findByText('Continue');
  rerender(lessonIn('es'));
  await screen.findByText('Continuar');
  screen.getByText('Hello!');
});
