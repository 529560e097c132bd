import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { restartApp } from '@talkvane/platform';
import { Text } from 'react-native';
import { createState } from '../../testing/createAppWrapper';
import { screenLayout } from '../ScreenFailed';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock('@talkvane/platform', () => ({
  ...jest.requireActual('@talkvane/platform'),
  restartApp: jest.fn(),
  reportError: jest.fn(),
}));

test('a crashed app offers a restart', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('no list');
  };
  render(
    <ErrorBoundary>
      <Broken />
    </ErrorBoundary>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(restartApp).toHaveBeenCalled();
});

test('a screen that crashes on a bad response leaves the others usable, and refetches on retry', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const responses = [{}, { names: ['All lessons'] }];
  const Lessons = () => {
    const { data } = useQuery<{ names?: string[] }>({
      queryKey: ['lessons'],
      queryFn: () => responses.shift()!,
    });
    return data && <Text>{data.names![0]}</Text>;
  };
  const Tab = createBottomTabNavigator();
  render(
    <QueryClientProvider client={createState().queryClient}>
      <NavigationContainer>
        <Tab.Navigator screenLayout={screenLayout}>
          <Tab.Screen name="Lessons" component={Lessons} />
          <Tab.Screen name="Badges">{() => <Text>All badges</Text>}</Tab.Screen>
        </Tab.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));
  await screen.findByText(/Something went wrong/);
  press(/Badges/);
  await screen.findByText('All badges');
  press(/Lessons/);
  press(/Try again/);
  await screen.findByText('All lessons');
});
