import type { ComponentType, ReactNode } from 'react';

type Provider = ComponentType<{ children: ReactNode }>;

/** Wraps a screen in providers. The first in the list is the outermost. */
export const withProviders = <Props extends object>(
  providers: Provider[] | undefined,
  Screen: ComponentType<Props>,
): ComponentType<Props> => {
  if (!providers?.length) return Screen;
  return function ScreenWithProviders(props: Props) {
    return providers.reduceRight<ReactNode>(
      (children, Provider) => <Provider>{children}</Provider>,
      <Screen {...props} />,
    );
  };
};
