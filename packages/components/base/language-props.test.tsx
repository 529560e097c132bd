import { render, screen } from '@testing-library/react-native';
import { i18n, markTranslated } from '@talkvane/platform';
import { HtmlView } from '../html/HtmlView';
import { PillButton } from './PillButton';
import { BodyText } from './BodyText';
import { EnglishContentContext } from './language-props';

test('on iOS, screen readers pronounce each text of a lesson in its own language', async () => {
  i18n.addResource('tr', 'translation', 'hello', 'Merhaba ${name}');
  await i18n.changeLanguage('tr');
  markTranslated('<p>elma</p>', 'tr');
  const content = (
    <>
      <BodyText>{i18n.t('hello', { name: 'Ana' })}</BodyText>
      <BodyText>apple</BodyText>
      <HtmlView html="<p>elma</p>" />
      <HtmlView html="<p>an <b>apple</b></p>" />
      <PillButton title="Check" onPress={() => {}} />
    </>
  );
  const languages = () =>
    [/Merhaba/, 'apple', 'elma', 'an apple']
      .map((text) => screen.getAllByText(text)[0])
      .concat(screen.getByRole('button'))
      .map(({ props }) => props.accessibilityLanguage);
  const { rerender } = render(<EnglishContentContext value>{content}</EnglishContentContext>);
  expect(languages()).toEqual(['tr', 'en', 'tr', 'en', 'en']);
  rerender(content);
  expect(languages()).toEqual(Array(5).fill(undefined));
});
