import type { ComponentType } from 'react';
import { requireNativeComponent } from 'react-native';

/** A view that the shell draws. The platform knows each name once: ask at the top of the module that wraps the view. */
export function nativeView<Props extends object>(name: string): ComponentType<Props> {
  return requireNativeComponent<Props>(name) as ComponentType<Props>;
}
