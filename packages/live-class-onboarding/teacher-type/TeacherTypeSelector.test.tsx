import { fireEvent, render, screen } from '@testing-library/react-native';
import { ComponentsProvider } from '@talkvane/components';
import type { ComponentProps } from 'react';
import { TeacherTypeSelector } from './TeacherTypeSelector';

const show = (props: Partial<ComponentProps<typeof TeacherTypeSelector>> = {}) => {
  const onSave = jest.fn();
  const emit = jest.fn();
  render(<TeacherTypeSelector onSave={onSave} emit={emit} {...props} />, {
    wrapper: ComponentsProvider,
  });
  return { onSave, emit };
};
const press = (id: string) => fireEvent.press(screen.getByTestId(id));
const save = () => fireEvent.press(screen.getByText('Save'));

test('a bilingual teacher requires a fallback, and choosing a native teacher clears it', () => {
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

test('defaults are preselected, and changing them emits no events', () => {
  const { onSave, emit } = show({
    defaultTeacherType: 'BILINGUAL',
    defaultBilingualFallback: 'BILINGUAL',
  });
  save();
  expect(onSave).toHaveBeenCalledWith('BILINGUAL', 'BILINGUAL');
  press('native-teacher-card');
  expect(emit).not.toHaveBeenCalled();
});

test('in the onboarding, choices emit no events, and the save button is disabled while loading', () => {
  const { onSave, emit } = show({ lcOnboarding: true, loading: true });
  press('native-teacher-card');
  save();
  expect(emit).not.toHaveBeenCalled();
  expect(onSave).not.toHaveBeenCalled();
});
