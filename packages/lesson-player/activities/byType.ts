import type { ComponentType } from 'react';
import { SectionComplete } from '../finish/SectionComplete';
import { DialogActivity } from './dialog/DialogActivity';
import { GenericActivity } from './GenericActivity';
import { NotImplementedActivity } from './NotImplementedActivity';
import { TemplateType, type ActivityProps, type ActivitySlideType } from './types';

/**
 * The activity that plays each type of slide. A new activity needs its line here and nothing else.
 * Types are compared exactly; what isn't listed plays as `NotImplementedActivity`.
 */
export const ActivityComponentByType: ReadonlyMap<string, ComponentType<ActivityProps>> = new Map<
  ActivitySlideType,
  ComponentType<ActivityProps>
>([
  ['generic', GenericActivity],
  ['SectionComplete', SectionComplete],
  [TemplateType.DIALOG, DialogActivity],
  [TemplateType.DIALOG_EXTENDED, DialogActivity],
]);

export const activityFor = (type = '') =>
  ActivityComponentByType.get(type) ?? NotImplementedActivity;
