import { fireEvent, screen } from '@testing-library/react-native';
import { RootRoute } from '../../navigation/routes';
import { openApp } from '../../testing';
import { ActivitiesRoute } from '../routes';

const fill = (fields: Record<string, string>) =>
  Object.entries(fields).forEach(([label, text]) =>
    fireEvent.changeText(screen.getByLabelText(label), text),
  );
const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit' }));

test('after an error, "Submit" loads the slide lesson again and plays it from the chosen slide', async () => {
  const { school } = await openApp({
    as: 'tessa',
    at: [RootRoute.ACTIVITIES, ActivitiesRoute.LESSON_HELPER],
  });
  const requests = () => school.requests.filter(({ path }) => path.includes('/lesson/slides/'));
  fill({ Lesson: '3', Unit: '2', Level: '2', 'Slide Number': '2' });
  school.plan({ service: 'slides', path: '/lp2-content-services-webapp/*', status: 500 });
  submit();
  await screen.findByText(/^That didn't work/);
  submit();
  await screen.findByText('3 / 12');
  expect(requests()).toHaveLength(2);
});

test('staff can play a lesson by its id, and changing the mode clears the lesson’s id', async () => {
  await openApp({
    as: 'tessa',
    at: [RootRoute.ACTIVITIES, ActivitiesRoute.ACTIVITY_PLAYER_HELPER],
    params: { viewerType: 'ISC' },
  });
  fill({ 'Lesson Id': '12/9001', 'Slide Number': '1' });
  fireEvent.press(screen.getByText('Generator Preview'));
  expect(screen.getByLabelText('Activity Id')).toHaveProp('value', '');
  fireEvent.press(screen.getByText('Lesson'));
  expect(screen.getByLabelText('Slide Number')).toHaveProp('value', '0');
  fill({ 'Lesson Id': '12/9001', 'Slide Number': '1', Language: 'ES' });
  expect(screen.getByLabelText('Language')).toHaveProp('value', 'es');
  submit();
  await screen.findByText('ISC Activity');
  await screen.findByText('Is it true? Decide.');
});
