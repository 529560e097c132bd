/** Whether the field takes a text: a number other than 0, so far as it is typed. */
export const acceptsNumber = (text: string) => {
  if (text === '') return true;
  const isNumber = /^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/.test(text);
  return isNumber && Number(text) !== 0;
};
