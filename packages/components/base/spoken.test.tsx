import { render, screen } from '@testing-library/react-native';
import { i18n, noteOwnWords } from '@talkvane/platform';
import { HtmlView } from '../html/HtmlView';
import { PillButton } from './PillButton';
import { BodyText } from './BodyText';
import { AmongEnglish } from './spoken';

test('iPhones read a lesson in English, and what the app says or translates in its own language', async () => {
  i18n.addResource('tr', 'translation', 'hello', 'Merhaba ${name}');
  await i18n.changeLanguage('tr');
  noteOwnWords('<p>elma</p>', 'tr');
  const words = (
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
  const { rerender } = render(<AmongEnglish value>{words}</AmongEnglish>);
  expect(languages()).toEqual(['tr', 'en', 'tr', 'en', 'en']);
  rerender(words);
  expect(languages()).toEqual(Array(5).fill(undefined));
});
