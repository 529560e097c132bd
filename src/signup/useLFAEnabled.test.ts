import { renderHook } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { createElement, type PropsWithChildren } from 'react';
import { environmentAtom } from '../config';
import { useLFAEnabled } from './useLFAEnabled';

const mockValues: Record<string, unknown> = {};
const mockKravelConfig = { lfaActivationMobileUIEnabled: true };
let mockExcluded = false;

jest.mock('../config/version', () => ({ version: '3.40.0' }));
jest.mock('../config', () => ({
  ...jest.requireActual('../config'),
  useRemoteConfig: () => ({ getRemoteValue: (key: string) => mockValues[key] }),
  useLFAExcludedCountries: () => ({ isExcludedCountry: mockExcluded }),
}));
jest.mock('../session', () => ({
  ...jest.requireActual('../session'),
  useKravelConfigContext: () => mockKravelConfig,
}));

const offered = { environment: 'prod', minimum: '3.40.0', product: 'free-day' } as const;

test.each([
  ['this version as the minimum', offered, true],
  ['a later minimum version', { ...offered, minimum: '3.41.0' }, false],
  ['no minimum version', { ...offered, minimum: undefined }, false],
  ['no minimum version in staging', { ...offered, environment: 'stg', minimum: undefined }, true],
  ['a number as the product', { ...offered, product: 123 }, false],
  ['several products', { ...offered, product: ['free-day', 'free-week'] }, true],
  ['an empty list of products', { ...offered, product: [] }, false],
  ['the feature flag off', { ...offered, isOn: false }, false],
  ['an excluded country', { ...offered, isExcluded: true }, false],
])('the app decides whether to offer free access with %s', (_name, settings, enabled) => {
  const { environment, minimum, product, isOn, isExcluded } = {
    isOn: true,
    isExcluded: false,
    ...settings,
  };
  Object.assign(mockValues, { lfaMinSupportedVersion: minimum, lfaProductId: product });
  mockKravelConfig.lfaActivationMobileUIEnabled = isOn;
  mockExcluded = isExcluded;
  const store = createStore();
  store.set(environmentAtom, environment as 'prod' | 'stg');
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store }, children);
  expect(renderHook(useLFAEnabled, { wrapper }).result.current.lfaEnabled).toBe(enabled);
});
