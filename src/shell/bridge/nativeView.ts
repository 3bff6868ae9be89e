import { type ComponentType, createElement } from 'react';
import { requireNativeComponent, UIManager } from 'react-native';

const NoView = () => null;

function findView<Props extends object>(name: string): ComponentType<Props> {
  if (UIManager.getViewManagerConfig(name)) return requireNativeComponent<Props>(name) as ComponentType<Props>;
  console.error(`The shell has no view ${name}`);
  return NoView;
}

/**
 * A view that the shell draws; an older shell may not have it, and what lies around it stays whole. The platform knows each
 * name once: ask at the top of the module that wraps the view.
 */
export function nativeView<Props extends object>(name: string): ComponentType<Props> {
  let View: ComponentType<Props> | undefined;
  return function NativeView(props: Props) {
    View ??= findView<Props>(name);
    return createElement(View, props);
  };
}
