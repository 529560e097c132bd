import type { ComponentType } from 'react';
import { NotImplementedActivity } from './NotImplementedActivity';
import type { ActivityProps } from './types';

/**
 * The activity that plays each type of slide. A new activity needs its line here and nothing else.
 * Types are compared exactly; what isn't listed plays as `NotImplementedActivity`.
 */
export const ActivityComponentByType: ReadonlyMap<string, ComponentType<ActivityProps>> = new Map<
  string,
  ComponentType<ActivityProps>
>([]);

export const activityFor = (type = '') =>
  ActivityComponentByType.get(type) ?? NotImplementedActivity;
