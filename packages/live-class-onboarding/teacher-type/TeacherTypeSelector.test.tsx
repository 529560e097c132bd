import { fireEvent, render, screen } from '@testing-library/react-native';
import { ToolkitProvider } from '@talkvane/components';
import type { ComponentProps } from 'react';
import { TeacherTypeSelector } from './TeacherTypeSelector';

const show = (props: Partial<ComponentProps<typeof TeacherTypeSelector>> = {}) => {
  const onSave = jest.fn();
  const emit = jest.fn();
  render(<TeacherTypeSelector onSave={onSave} emit={emit} {...props} />, {
    wrapper: ToolkitProvider,
  });
  return { onSave, emit };
};
const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const save = () => fireEvent.press(screen.getByText('Save'));

test('a bilingual teacher needs a fallback, which a native one forgets', () => {
  const { onSave, emit } = show();
  save();
  press('bilingual-teacher-card');
  save();
  expect(onSave).not.toHaveBeenCalled();

  press('"NATIVE"');
  save();
  expect(onSave).toHaveBeenLastCalledWith('BILINGUAL', 'NATIVE');

  press('native-teacher-card');
  save();
  expect(onSave.mock.lastCall).toEqual(['NATIVE']);

  press('bilingual-teacher-card');
  save();
  expect(onSave).toHaveBeenCalledTimes(2);
  expect(emit.mock.calls).toEqual([
    ['TEACHER_TYPE', 'BILINGUAL'],
    ['BILINGUAL_FALLBACK', 'NATIVE'],
    ['TEACHER_TYPE', 'NATIVE'],
    ['TEACHER_TYPE', 'BILINGUAL'],
  ]);
});

test('what was chosen before is kept and not told again', () => {
  const { onSave, emit } = show({
    defaultTeacherType: 'BILINGUAL',
    defaultBilingualFallback: 'BILINGUAL',
  });
  save();
  expect(onSave).toHaveBeenCalledWith('BILINGUAL', 'BILINGUAL');
  press('native-teacher-card');
  expect(emit).not.toHaveBeenCalled();
});

test('the onboarding hears of nothing but the save, and of none while one runs', () => {
  const { onSave, emit } = show({ lcOnboarding: true, loading: true });
  press('native-teacher-card');
  save();
  expect(emit).not.toHaveBeenCalled();
  expect(onSave).not.toHaveBeenCalled();
});
