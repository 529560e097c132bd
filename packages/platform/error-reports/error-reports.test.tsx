import * as provider from '@sentry/react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import type { ErrorReports } from './contract';

process.env.EXPO_PUBLIC_ERROR_REPORTS_DSN = 'https://key@reports.example/1';
const { errorReports } = require('./index') as { errorReports: ErrorReports };

const breadcrumbs = () => JSON.stringify(provider.getIsolationScope().getScopeData().breadcrumbs);

beforeAll(() => {
  // Mocks `console.warn` before the provider starts, because the provider then wraps it.
  jest.spyOn(console, 'warn').mockImplementation();
  errorReports.start({ release: 'app@1', ignoredMessage: 'nothing', traceSampleRate: 0 });
});
afterAll(() => provider.close());

test('console messages become breadcrumbs, without the queries of their URLs', () => {
  const url = 'https://exams.example/mid?token=secret';
  console.warn(`No page at ${url}`, { nativeEvent: { url } });
  expect(breadcrumbs()).toContain('No page at https://exams.example/mid');
  expect(breadcrumbs()).not.toContain('secret');
});

test('touches become breadcrumbs with the names of components, not with their texts', () => {
  render(
    <errorReports.TouchBoundary>
      <Pressable accessibilityLabel="Born on May 5">
        <Text>Hi Maria</Text>
      </Pressable>
    </errorReports.TouchBoundary>,
  );
  const touched = screen.getByText('Hi Maria') as unknown as { _fiber: object };
  // Repeated quick taps on one element are reported as `ui.multiClick`.
  const touch = () => fireEvent(screen.root, 'touchStart', { _targetInst: touched._fiber });
  [touch, touch, touch].forEach((act) => act());
  expect(breadcrumbs()).toContain('ui.multiClick');
  expect(breadcrumbs()).toContain('"Text","View","Pressable"');
  expect(breadcrumbs()).not.toMatch(/Maria|May/);
});
