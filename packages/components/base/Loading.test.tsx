import { render, screen } from '@testing-library/react-native';
import { createInstance } from 'i18next';
import { I18nextProvider } from 'react-i18next';
import { Loading } from './Loading';

test('the spinner has a label even before the translations have loaded', () => {
  render(
    <I18nextProvider i18n={createInstance({ react: { useSuspense: false } })}>
      <Loading />
    </I18nextProvider>,
  );
  screen.getByLabelText('Talkvane');
});
