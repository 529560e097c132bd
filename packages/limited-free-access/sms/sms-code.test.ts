import { enterInBox } from './sms-code';

test.each([
  ['a pasted code', '', 1, '123456', '123456', undefined],
  ['a pasted code in two groups', '', 1, '123 456', '123456', undefined],
  ['a pasted code with a hyphen and a blank', '', 1, ' 123-456', '123456', undefined],
  ['a pasted message', '', 2, '123456 is your Talkvane code.', '123456', undefined],
  ['a code pasted behind a wrong digit', '91', 1, '9123456', '123456', undefined],
  ['a pasted code that is too long', '', 3, '12345678', '123456', undefined],
  ['a code filled into the last box', '', 6, '123456', '123456', undefined],
  ['a code filled into the last box over what was there', '987', 6, '123456', '123456', undefined],
  ['a paste of what is there already', '1234', 5, '23', '1234', undefined],
  ['a digit behind a wrong one', '1234', 2, '25', '1534', 3],
  ['a digit before a wrong one', '1234', 2, '52', '1534', 3],
  ['the same digit once more', '1234', 2, '22', '1234', 3],
  ['a digit past the end', '', 3, '7', '7', 4],
  ['a digit past the end of two', '12', 5, '3', '123', 6],
  ['a zero', '1', 2, '0', '10', 3],
  ['a letter', '12', 2, 'x', '1', undefined],
  ['an emptied box', '1234', 2, '', '134', undefined],
  ['the last digit', '12345', 6, '6', '123456', undefined],
  ['an emptied last box', '12345', 6, '', '12345', 6],
  ['a single change to a full code', '123456', 2, '', '123456', undefined],
  ['a paste over a full code', '123456', 1, '654321', '654321', undefined],
])('%s', (_, code, box, text, expected, focus) => {
  expect(enterInBox(code, box, text)).toEqual({ code: expected, focus });
});

test('the first digit after a refused code begins the next one', () => {
  expect(enterInBox('123456', 4, '47', true)).toEqual({ code: '7', focus: 2 });
});
