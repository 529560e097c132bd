import { prepareCertificatesListData } from './certificates';

test.each([
  ['2024-06-21', new Date(2024, 5, 21)],
  [[2024, 6, 21], new Date(2024, 5, 21)],
  ['June', undefined],
  [undefined, undefined],
])('the completion date %j is read in local time, or ignored if invalid', (completedDate, date) => {
  const levels = [{ levelNum: 1, completed: true, completedDate }];
  expect(prepareCertificatesListData({ levels })).toEqual([{ levelNum: 1, completed: true, date }]);
});
