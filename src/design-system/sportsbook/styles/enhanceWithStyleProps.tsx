import type { ComponentType } from 'react';

/** A component with style props of its own; the caller's take their place. */
export function enhanceWithStyleProps<Props extends object>(Component: ComponentType<Props>, defaults: Partial<Props>) {
  return function WithStyleProps(props: Props) {
    return <Component {...defaults} {...props} />;
  };
}
