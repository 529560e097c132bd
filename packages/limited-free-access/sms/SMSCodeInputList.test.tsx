import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { SMSCodeInputList } from './SMSCodeInputList';

const Row = () => {
  const [code, setCode] = useState('1050');
  return <SMSCodeInputList loading={false} SMSCode={code} setSMSCode={setCode} />;
};

test('on phones each Backspace takes one digit, also from an empty box', () => {
  render(<Row />);
  const boxes = () => screen.getAllByLabelText(/^Digit/);
  const code = () => boxes().map(({ props }) => props.value);
  const change = (box: number, text: string) =>
    fireEvent(boxes()[box], 'change', { nativeEvent: { text } });
  const press = (box: number) => {
    const isFilled = !!code()[box];
    const preventDefault = () => {};
    fireEvent(boxes()[box], 'keyPress', { nativeEvent: { key: 'Backspace' }, preventDefault });
    if (isFilled) change(box, '');
  };
  press(4);
  expect(code().join('')).toBe('105');
  press(2);
  expect(code().join('')).toBe('10');
  change(1, '09');
  change(3, '8');
  expect(code().join('')).toBe('1098');
});
