import { prepareCertificatesListData } from './certificates';

test.each([
  ['2024-06-21', new Date(2024, 5, 21)],
  [[2024, 6, 21], new Date(2024, 5, 21)],
  ['June', undefined],
  [undefined, undefined],
])('the day %j of a certificate is that day everywhere', (completedDate, date) => {
  const levels = [{ levelNum: 1, completed: true, completedDate }];
  expect(prepareCertificatesListData({ levels })).toEqual([{ levelNum: 1, completed: true, date }]);
});
