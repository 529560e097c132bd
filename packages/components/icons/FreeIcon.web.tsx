import type FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import { lazyWithPreload } from '@talkvane/utils';
import type { ComponentProps } from 'react';

// Lazy-loaded, because this icon font is large and rarely needed.
export const FreeIcon = lazyWithPreload<ComponentProps<typeof FontAwesome5>>(() =>
  import('@expo/vector-icons/FontAwesome5').then((module) => module.default),
);
