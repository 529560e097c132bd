import { Suspense, type ComponentProps } from 'react';
import type FontAwesome5 from '@expo/vector-icons/FontAwesome5';
import { lazyPart } from '@talkvane/utils';

type FreeIconProps = ComponentProps<typeof FontAwesome5>;

// The family is large and seldom needed.
const Loaded = lazyPart<FreeIconProps>(() =>
  import('@expo/vector-icons/FontAwesome5').then((module) => module.default),
);

export const FreeIcon = (props: FreeIconProps) => (
  <Suspense>
    <Loaded {...props} />
  </Suspense>
);
