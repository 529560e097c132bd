import { renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type PropsWithChildren } from 'react';
import { environmentAtom } from '../config';
import { useLFAEnabled } from './useLFAEnabled';

const mockValues: Record<string, unknown> = {};
const mockSwitches = { lfaActivationMobileUIEnabled: true };
let mockExcluded = false;

jest.mock('../config/version', () => ({ version: '3.40.0' }));
jest.mock('../config', () => ({
  ...jest.requireActual('../config'),
  useRemoteConfig: () => ({ getRemoteValue: (key: string) => mockValues[key] }),
  useLFAExcludedCountries: () => ({ isExcludedCountry: mockExcluded }),
}));
jest.mock('../session', () => ({
  ...jest.requireActual('../session'),
  useKravelConfigContext: () => mockSwitches,
}));

const offered = { environment: 'prod', minimum: '3.40.0', product: 'free-day' } as const;

test.each([
  ['this version', offered, true],
  ['a later version', { ...offered, minimum: '3.41.0' }, false],
  ['no version', { ...offered, minimum: undefined }, false],
  ['no version, in staging', { ...offered, environment: 'stg', minimum: undefined }, true],
  ['a product that reads as a number', { ...offered, product: 123 }, false],
  ['several products', { ...offered, product: ['free-day', 'free-week'] }, true],
  ['a list without any', { ...offered, product: [] }, false],
  ['the switch off', { ...offered, isOn: false }, false],
  ['an excluded country', { ...offered, isExcluded: true }, false],
])('free access with %s: %#', (_name, given, enabled) => {
  const { environment, minimum, product, isOn, isExcluded } = {
    isOn: true,
    isExcluded: false,
    ...given,
  };
  Object.assign(mockValues, { lfaMinSupportedVersion: minimum, lfaProductId: product });
  mockSwitches.lfaActivationMobileUIEnabled = isOn;
  mockExcluded = isExcluded;
  const store = createStore();
  store.set(environmentAtom, environment as 'prod' | 'stg');
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store }, children);
  expect(renderHook(useLFAEnabled, { wrapper }).result.current.lfaEnabled).toBe(enabled);
});
