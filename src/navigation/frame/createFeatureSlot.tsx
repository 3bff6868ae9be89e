import type { ComponentType } from 'react';

/**
 * A place for a component that belongs to a feature. The feature lies above navigation and hands it in at start; until
 * then the place is empty. Gives the place and the function that fills it.
 */
export function createFeatureSlot<Props extends object>() {
  let Content: ComponentType<Props> | undefined;
  function FeatureSlot(props: Props) {
    return Content ? <Content {...props} /> : null;
  }
  function provide(component: ComponentType<Props>) {
    Content = component;
  }
  return [FeatureSlot, provide] as const;
}
