import type FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import { lazyPart } from '@talkvane/utils';
import type { ComponentProps } from 'react';

// The family is large and seldom needed.
export const FreeIcon = lazyPart<ComponentProps<typeof FontAwesome5>>(() =>
  import('@expo/vector-icons/FontAwesome5').then((module) => module.default),
);
