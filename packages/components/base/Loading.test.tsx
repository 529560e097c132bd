import { render, screen } from '@testing-library/react-native';
import { createInstance } from 'i18next';
import { I18nextProvider } from 'react-i18next';
import { Loading } from './Loading';

test('a start that has no texts yet can show that it waits for them', () => {
  render(
    <I18nextProvider i18n={createInstance({ react: { useSuspense: false } })}>
      <Loading />
    </I18nextProvider>,
  );
  screen.getByLabelText('Talkvane');
});
