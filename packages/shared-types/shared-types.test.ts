import * as types from '@talkvane/shared-types';

test('constants have the values that the services expect', () => {
  expect(types.LevelTestType.MID_LEVEL).toBe('MID_LEVEL');
  expect(types.LFA_LEVEL_MAP.LEVEL_TEST).toBeUndefined();
  expect(types.NotificationType[25]).toBe('GamificationNotification');
  expect(types.NotificationType.GamificationNotification).toBe(25);
  expect(['en', 'vi', 'EN', 'pt-BR', '', undefined].filter(types.isLanguageInEnum)).toEqual([
    'en',
    'vi',
  ]);
});
