import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../school/testing';
import { navigationRef } from '../navigation/links/navigationRef';
import { TabRoute } from '../navigation/routes';
import { holdResponses, openApp } from '../testing';

const commonSections = ['Account', 'Talk to us', 'Sound effects'];

test.each([
  ['a student with the game', 'maria', ['Student information', ...commonSections], true],
  ['a student without the game', 'linh', commonSections, true],
  ['a student with free access', 'ana', ['Student information', ...commonSections], false],
  ['a member of the staff', 'tessa', ['Student information', ...commonSections, 'Tools'], true],
])('the profile of %s shows the right sections', async (_, as, sections, hasTour) => {
  await openApp({ as, at: [TabRoute.PROFILE_STACK] });
  const shownSections = () =>
    ['Student information', ...commonSections, 'Tools'].filter((name) =>
      screen.queryByRole('header', { name }),
    );
  await waitFor(() => expect(shownSections()).toEqual(sections));
  expect(!!screen.queryByRole('button', { name: 'Platform tour' })).toBe(hasTour);
});

test('app feedback is sent once, and its text returns if sending fails', async () => {
  const school = connectToSchool();
  const path = '/v3/collectors/215973798/responses';
  school.plan({ service: 'surveys', path, status: 500 });
  const release = holdResponses(school, path);
  await openApp({ as: 'maria', at: [TabRoute.PROFILE_STACK], school });
  const openForm = async () => {
    fireEvent.press(await screen.findByRole('button', { name: 'Feedback on the app' }));
    return screen.findByLabelText('Tell us more');
  };
  fireEvent.changeText(await openForm(), 'More films');
  fireEvent.press(screen.getByRole('button', { name: /send/i }));
  await waitFor(() =>
    expect(screen.getByLabelText('Tell us more')).toMatchObject({
      props: { value: 'More films', editable: false },
    }),
  );
  await act(async () => navigationRef.goBack());
  expect(await openForm()).toHaveProp('value', '');
  await act(async () => release());
  await waitFor(() =>
    expect(screen.getByLabelText('Tell us more')).toHaveProp('value', 'More films'),
  );
  await screen.findByText(/^That didn't work/);
});
