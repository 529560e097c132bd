import { renderHook } from '@testing-library/react-native';
import i18next from 'i18next';
import type { PropsWithChildren } from 'react';
import { I18nextProvider } from 'react-i18next';
import { useLocalTranslation } from './useLocalTranslation';

test.each([
  ['pt', {}, 'Ajuda'],
  ['tr', {}, 'Help'],
  ['pt', { 'mobile.help.title': 'Socorro' }, 'Socorro'],
  ['pt', { 'mobile.help.title': '' }, 'mobile.help.title'],
])('in %s, with the school’s texts %j, help is titled "%s"', async (language, texts, title) => {
  const i18n = i18next.createInstance();
  await i18n.init({
    lng: language,
    keySeparator: false,
    resources: { [language]: { translation: texts } },
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <I18nextProvider i18n={i18n}>{children}</I18nextProvider>
  );
  const { result } = renderHook(useLocalTranslation, { wrapper });
  expect(result.current('mobile.help.title')).toBe(title);
  expect(result.current('unknown.key')).toBe('unknown.key');
});
